import assert from 'node:assert/strict';
import { journey } from './journey';

const LINE = '/sockets/zelora';

journey(
  'a talk with the care team goes on over a line that drops, and is found again with every message once',
  async ({ backend, page, phone, press, sees, seesNo, type }) => {
    await press(/^Chat/);
    await press('Diabetes sob controle');
    await press('Dúvidas');

    async function say(text: string) {
      await type('Envie sua mensagem', text);
      await press('Enviar');
      await sees(text);
    }

    async function attach(name: string, mimeType: string) {
      page.once('filechooser', (chooser) =>
        chooser.setFiles({ name, mimeType, buffer: Buffer.from(name) }),
      );
      await press('Anexar arquivo');
      await press(/^Anexar arquivo$/);
      await press('Enviar');
      await seesNo('Remover anexo');
    }

    await say('Bom dia, posso mandar o meu exame?');
    await sees(/Pode me contar um pouco mais/);
    await attach('exame.pdf', 'application/pdf');
    await sees(/^Recebi, obrigada/);

    // One is lost with the line; the other arrives, and nobody hears of it.
    backend.sockets.command({ socket: LINE, silence: true });
    await say('Chegou bem?');
    backend.sockets.command({ socket: LINE, cut: true });
    await sees('Não enviada');
    await press('Tentar novamente');
    await seesNo('Não enviada');
    await attach('voz.mp3', 'audio/mpeg');

    await phone((phone) => phone.emit('appEvents.onBack'));
    await press('Diabetes sob controle');
    await sees('Chegou bem?');
    for (const text of ['Bom dia, posso mandar o meu exame?', 'Chegou bem?'])
      assert.equal(await page.getByText(text).filter({ visible: true }).count(), 1);
    assert.equal(await page.getByText('Visualizar anexo').filter({ visible: true }).count(), 2);
  },
  { as: 'marina' },
);
