import assert from 'node:assert/strict';
import { journey } from './journey';

journey(
  'a statement of 2,000 entries draws only what is near, and its PDF has the same total',
  async ({ page, phone, press, sees }) => {
    await press('Ver Mais');
    await press('Extrato Utilização');
    await sees('Total');
    await press(/Marina Souza Prado/);
    await press(/Helena Souza/i);
    await sees(/\d+ Internações/);
    const totals = await page.getByText('Total', { exact: true }).locator('..').innerText();
    const [total] = /[\d.]+,\d\d/.exec(totals) ?? [];

    const entries = page.getByRole('button', { name: /Quantidade:/ });
    assert((await entries.count()) < 40);
    await entries.first().tap();
    await sees('Extrato de utilização de: Helena Souza');
    await press('Voltar');

    await page.getByRole('button', { name: 'Baixar PDF' }).press('Enter');
    await page.waitForFunction("phone.calls('files.open').length");
    const pdf = await phone((phone) =>
      new TextDecoder('latin1').decode(
        phone.files().find(({ name }) => name.startsWith('extrato-utilizacao-'))?.bytes,
      ),
    );
    assert.match(pdf, /HELENA SOUZA/);
    assert(pdf.includes(`Total dos procedimentos: R$ ${total}`));
    assert.equal(pdf.match(/\(Quantidade /g)?.length, 2000);
  },
  { as: 'marina' },
);
