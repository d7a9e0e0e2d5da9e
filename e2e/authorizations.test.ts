import assert from 'node:assert/strict';
import { journey } from './journey';

const ITEM = '/autorizacao/app/v1/pendencias/900002/7';
const CANCELLATION = '/autorizacao/app/v1/autorizacoes/cancelar';

/** Milliseconds: much less than a toast stays. */
const SOON = 1500;

journey(
  'a pending item is answered over a line that drops twice, and the home counts anew',
  async ({ backend, page, press, sees }) => {
    await press('Autorizações');
    await press(/5002/);
    await press(/Laudo médico/);
    for (const photo of [0, 1]) {
      await press('ADICIONAR FOTO');
      await press('Tirar foto');
      await press('Ok, entendi');
      await press('Tirar foto');
      await press('CONFIRMAR');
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

journey(
  'a refusal leaves the button free that the member needs next, also in a sheet',
  async ({ backend, page, press, type }) => {
    await press('Autorizações');
    await press(/5010/);
    await press('Cancelar Guia');
    await type('Motivo do cancelamento', 'Já fiz o exame');
    backend.answer({ method: 'POST', path: CANCELLATION, status: 400, body: {} });
    await press('Sim, Cancelar');
    await page.getByRole('dialog').getByRole('status').waitFor();
    await page.getByRole('button', { name: 'Sim, Cancelar' }).tap({ timeout: SOON });
  },
  { as: 'marina' },
);
