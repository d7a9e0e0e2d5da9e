import assert from 'node:assert/strict';
import { journey } from './journey';

const CANCELLATION = '/autorizacao/app/v1/autorizacoes/cancelar';

/** Milliseconds: much less than a toast stays. */
const SOON = 1500;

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

journey(
  'the home stays where it is once it can be pressed',
  async ({ page, sees }) => {
    const shortcuts = page.getByText('Acesso rápido');
    await shortcuts.waitFor();
    const before = await shortcuts.boundingBox();
    await sees('VER MINHAS FATURAS');
    await page.waitForTimeout(SOON);
    assert.deepEqual(await shortcuts.boundingBox(), before);
  },
  { as: 'marina' },
);
