/*
 * Fills in a reimbursement, attaches three pictures and sends it over a connection that fails on
 * the way, then finds it in the list as 'Em análise' with its three photos. The log has to hold
 * one request and one upload for each file, so nothing that arrived may be sent again.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

const FILES = ['guia.png', 'check-up.png', 'vacina.png'];

journey(
  'a reimbursement reaches its team with three files over a line that drops, and is found again',
  async ({ choose, backend, page, press, sees, type }) => {
    let picked = 0;
    page.on('filechooser', (picker) => picker.setFiles(`backend/pictures/${FILES[picked++]}`));
    await press('Ver Mais');
    await press('Reembolso');
    await press('SOLICITAR REEMBOLSO');
    await press('Estou ciente');
    // The digits are taken as cents: '25050' shows up as 250,50 in the list.
    await type('Valor', '25050');
    for (const field of ['Motivo', 'Instituição', 'Tipo de conta']) {
      await choose(field);
    }
    await type('Agência', '1234');
    await type('Conta', '567890');
    await press('CONTINUAR');
    for (const place of FILES.keys()) {
      await press('Adicionar anexo');
      await press('Anexar arquivo');
      await page
        .getByLabel(/^Remover/)
        .nth(place)
        .waitFor();
    }

    // The answer to the request is lost, and the second file doesn't get through at first.
    let calls = 0;
    await page.route(/\/reembolsos(\/R-\d+)?$/, async (call) => {
      if (call.request().method() !== 'POST') return call.continue();
      const place = ++calls;
      if (place === 1) await call.fetch();
      // Call 1 is the request, which `fetch` has already delivered when its answer is dropped.
      // Call 2, the first file, passes, and call 3, the second file, is dropped before it leaves.
      // From call 4 on everything passes, so the second round can finish.
      return [1, 3].includes(place) ? call.abort() : call.continue();
    });
    for (const isDropped of [true, false]) {
      await press('SOLICITAR');
      await press('Confirmar');
      await sees(isDropped ? 'Oops' : 'Recebemos o seu pedido de reembolso!');
      await press(isDropped ? 'Voltar' : 'Ok');
    }
    const sent = backend.log.filter(
      ({ method, path }) => method === 'POST' && path.includes('/reembolsos'),
    );
    assert.equal(sent.length, 1 + FILES.length);

    await press(/250,50.*Em análise/);
    await sees('Protocolo:');
    assert.equal(await page.getByLabel('Foto anexada').filter({ visible: true }).count(), 3);
  },
  { as: 'marina' },
);
