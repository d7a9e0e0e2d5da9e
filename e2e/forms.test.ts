import assert from 'node:assert/strict';
import { journey } from './journey';

journey(
  'the cursor stays where a telephone is being corrected, also as its first zero goes',
  async ({ page, press, type }) => {
    await press('Ver Mais');
    await press('Entre em contato');
    await type('Telefone', '0273334444');
    const field = page.getByLabel('Telefone');
    await field.evaluate((input: HTMLInputElement) => input.setSelectionRange(5, 5));
    for (const key of ['3', 'Backspace', '5', '6', 'Backspace']) await field.press(key);
    assert.equal(await field.inputValue(), '(27) 3353-4444');
  },
  { as: 'marina' },
);

journey(
  'a slow press counts on the pain scale',
  async ({ page, press, sees }) => {
    await press('Ocorrências');
    await press('Adicionar');
    await press('Crise de dor');
    await sees('DOR LEVE');
    await page.getByRole('slider', { name: 'Intensidade da dor' }).click({ delay: 800 });
    await sees('DOR MODERADA');
  },
  { as: 'marina' },
);
