import assert from 'node:assert/strict';
import { journey } from './journey';

journey(
  'a member opens the record of their card, and closes it; that of a dependant stays open, and shows a result',
  async ({ page, phone, press, sees, seesNo }) => {
    // A count may follow the name.
    await press(/^Guias e Exames/);
    await press('Resultado de Exames (RES)');
    await press('Autorizar acesso');
    await press('Eu li e aceito os termos acima');
    await press('Aceitar');
    await sees('Consentimento realizado com sucesso!');
    await press('Ok');
    await sees(/^Médico: /);

    await press('Mais opções');
    await press('Acesso autorizado');
    await sees('Desconsentimento realizado com sucesso!');
    await press('Ok');
    await seesNo(/^Médico: /);

    await press(/^Marina/);
    await press('Rui Prado');
    await page
      .getByRole('button', { name: /^Raio X/ })
      .first()
      .tap();
    await page.waitForFunction('phone.calls("files.open").length');
    const names = await phone((phone) => phone.files().map(({ name }) => name));
    assert.match(names.join(), /Raio X - tórax\.\w+$/);
  },
  { as: 'marina' },
);
