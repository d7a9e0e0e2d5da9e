/*
 * Passes a concluded protocol on to the ombudsman with a comment and a photo while the connection
 * fails twice, then searches for it and sees that it was already handed over. The photo and the
 * words go in separate calls, the photo first, and each has to arrive once.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

const PROTOCOL = '31020240107';

journey(
  'a concluded protocol reaches the ombudsman with a photo over a line that drops, and is found again',
  async ({ backend, page, press, sees, type }) => {
    page.on('filechooser', (camera) => camera.setFiles('backend/pictures/guia.png'));
    await press('Ver Mais');
    await press('Protocolos');
    await press(new RegExp(PROTOCOL));
    await press('Encaminhar protocolo para ouvidoria');
    await press('CONTINUAR');
    await press('WhatsApp');
    await type('Complemento do assunto', 'Ninguém me ligou.');
    await press('ADICIONAR FOTO');
    await press('Escolher foto da galeria');
    await sees(/^Remover/);

    // The line drops once under the photo, and once under the words that follow it.
    const dropped = new Set<string>();
    await page.route(`**/manifestacoes/${PROTOCOL}**`, (call) => {
      const address = call.request().url();
      // Failures are counted by address, so each address fails on its first call alone.
      if (dropped.has(address)) return call.continue();
      dropped.add(address);
      return call.abort();
    });
    // The first sending loses the photo, the second delivers the photo and loses the words, the
    // third delivers the words. A photo sent again on the third would show up as an extra entry in
    // the log below.
    for (const isDropped of [true, true, false]) {
      await press('ENVIAR');
      await sees(isDropped ? 'Oops' : 'Sua solicitação foi registrada com sucesso!');
      await press(isDropped ? 'Voltar' : 'Ok');
    }
    const arrived = backend.log.filter(
      ({ method, path }) => method === 'POST' && path.includes(PROTOCOL),
    );
    assert.deepEqual(
      arrived.map(({ path }) => path.split('/').at(-1)),
      ['anexar-foto', PROTOCOL],
    );

    await press('PESQUISAR PROTOCOLOS');
    await type('Protocolo', PROTOCOL);
    await press('Pesquisar');
    await press(new RegExp(`${PROTOCOL}.*Concluído`, 'i'));
    await sees('Esse protocolo SAC já foi submetido a Ouvidoria');
  },
  { as: 'marina' },
);
