import assert from 'node:assert/strict';
import { journey } from './journey';

journey(
  'a member opens the record of their card, reads a result, and closes it; that of a dependant stays open',
  async ({ page, phone, press, sees, seesNo, backend }) => {
    await press('Guias e Exames');
    await press('Resultado de Exames (RES)');
    await press('Autorizar acesso');
    await press('Eu li e aceito os termos acima');
    await press('Aceitar');
    await sees('Consentimento realizado com sucesso!');
    await press('Ok');

    await page
      .getByRole('button', { name: /^Raio X/ })
      .first()
      .tap();
    await page.waitForFunction('phone.calls("files.open").length');
    const names = await phone((phone) => phone.files().map(({ name }) => name));
    assert.match(names.join(), /Raio X - tórax\.\w+$/);

    await press('Mais opções');
    await press('Acesso autorizado');
    await sees('Desconsentimento realizado com sucesso!');
    await press('Ok');
    await seesNo(/^Médico: /);

    await press(/^Marina/);
    await press('Rui Prado');
    await sees(/^Médico: /);
    const denied = backend.log.filter(({ path }) => path.endsWith('/desautorizar'));
    assert.equal(denied.length, 1);
  },
  { as: 'marina' },
);
