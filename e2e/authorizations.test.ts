import assert from 'node:assert/strict';
import { journey } from './journey';

const ITEM = '/autorizacao/app/v1/pendencias/900002/7';

journey(
  'a pending item is answered over a line that drops twice, and the home counts anew',
  async ({ backend, page, press, sees }) => {
    page.on('filechooser', (camera) => camera.setFiles('backend/pictures/guia.png'));
    await press('Autorizações');
    await press(/5002/);
    await press(/Laudo médico/);
    for (const photo of [0, 1]) {
      await press('ADICIONAR FOTO');
      await press('Tirar foto');
      await press('Ok, entendi');
      await page
        .getByLabel(/^Remover/)
        .nth(photo)
        .waitFor();
    }

    let calls = 0;
    await page.route(`**${ITEM}`, (call) =>
      [2, 3].includes(++calls) ? call.abort() : call.continue(),
    );
    for (const isDropped of [true, true, false]) {
      await press('ENVIAR');
      await press('Confirmar');
      await sees(isDropped ? 'Oops' : 'As fotos foram enviadas com sucesso!');
      await press(isDropped ? 'Voltar' : 'Ok');
    }
    assert.equal(backend.log.filter(({ path }) => path.endsWith(ITEM)).length, 2);

    await page.getByRole('button', { name: /Em análise.*5002/i }).waitFor();
    await press('Voltar');
    await page.getByRole('button', { name: /^02\s*Em análise/ }).waitFor();
  },
  { as: 'marina' },
);
