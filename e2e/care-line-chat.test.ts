import assert from 'node:assert/strict';
import type { FileChooser } from 'playwright-core';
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

    async function attach(file: Parameters<FileChooser['setFiles']>[0]) {
      page.once('filechooser', (chooser) => chooser.setFiles(file));
      await press('Anexar arquivo');
      await press(/^Anexar arquivo$/);
      await press('Enviar');
      await seesNo('Remover anexo');
    }

    await say('Bom dia, posso mandar a minha guia?');
    await sees(/Pode me contar um pouco mais/);
    await attach('backend/pictures/guia.png');
    await sees(/^Recebi, obrigada/);

    // One is lost with the line; the other arrives, and nobody hears of it.
    backend.sockets.command({ socket: LINE, silence: true });
    await say('Chegou bem?');
    backend.sockets.command({ socket: LINE, cut: true });
    await sees('Não enviada');
    await press('Tentar novamente');
    await seesNo('Não enviada');
    await attach({ name: 'voz.mp3', mimeType: 'audio/mpeg', buffer: Buffer.from('voz') });

    await phone((phone) => phone.emit('appEvents.onBack'));
    await press('Diabetes sob controle');
    await sees('Foto anexada');
    for (const once of [/^Bom dia, posso/, 'Chegou bem?', 'Visualizar anexo', 'Foto anexada']) {
      const shown = page.getByText(once).or(page.getByLabel(once)).filter({ visible: true });
      assert.equal(await shown.count(), 1, `${once}`);
    }
  },
  { as: 'marina' },
);
