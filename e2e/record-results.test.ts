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
    const keeps = (name: RegExp) =>
      page.waitForFunction(`phone.files().some(({ name }) => ${name}.test(name))`);
    await keeps(/^r\d+\.pdf$/);
    await press('Voltar');
    await press('Baixar resultados em PDF');
    await keeps(new RegExp(`^Exames e atendimentos ${year}.pdf$`));
  },
  { as: 'marina' },
);
