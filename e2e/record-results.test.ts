/*
 * Goes through the record of results in two journeys. One filters last year's results down to
 * images and checks that a report and the whole list end up as PDF files on the phone; the other
 * measures where the four values of a lipid profile end on the screen.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

journey(
  'the results of last year are cut to the images, read and kept as documents',
  async ({ choose, press, sees, phone, page }) => {
    const year = new Date().getFullYear() - 1;
    await sees('Olá Marina');
    await phone((phone) => phone.open('Res'));
    await choose('Ano', String(year));
    await press('Filtrar por');
    await press('Exames de imagem');
    await press('filtrar resultados');
    await press(/^Mamografia/);
    await press('Baixar laudo');
    // Within the string the pattern takes its literal form, such as `/^r\d+\.pdf$/.test(name)`,
    // which the page evaluates again and again until a file matches.
    const keeps = (name: RegExp) =>
      page.waitForFunction(`phone.files().some(({ name }) => ${name}.test(name))`);
    await keeps(/^r\d+\.pdf$/);
    await press('Voltar');
    await press('Baixar resultados em PDF');
    await keeps(new RegExp(`^Exames e atendimentos ${year}.pdf$`));
  },
  { as: 'marina' },
);

journey(
  'the values of a result end beneath one another, however short their names are',
  async ({ press, sees, phone, page }) => {
    await sees('Olá Marina');
    await phone((phone) => phone.open('Res'));
    await press(/^Perfil lipídico/);
    await sees('HDL');
    const values = await page
      .getByText(/^\d+ mg\/dL$/)
      .filter({ visible: true })
      .all();
    const boxes = await Promise.all(values.map((value) => value.boundingBox()));
    // Left edge plus width gives the right edge, rounded to whole pixels: a box at 300.4 that is
    // 40.2 wide ends at 341.
    const ends = boxes.map((box) => Math.round((box?.x ?? 0) + (box?.width ?? 0)));
    assert.equal(ends.length, 4);
    assert.equal(new Set(ends).size, 1, `they end at ${ends}`);
  },
  { as: 'marina' },
);
