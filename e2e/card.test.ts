import assert from 'node:assert/strict';
import { journey } from './journey';
import { scan } from './scanner';

const TOKEN = 'QR Code do token';

journey(
  'a member shows the card and a token that a scanner reads, after a restart without signal too',
  async ({ page, press, reopen, sees }) => {
    await press('Ver cartão');
    await sees('Nome do Beneficiário');
    await press('VERSO');
    await sees('Cód Produto ANS');
    await press('QRCode/Token');
    await sees('Token gerado com sucesso!');
    const code = await scan(page, TOKEN);
    assert.match(code ?? '', /^2QRMARINA01\w{1,10} *$/);

    await page.waitForLoadState('networkidle');
    await page.route('**/api/**', () => {});
    await reopen();
    await press('Gerar token');
    await sees('Token gerado com sucesso!');
    assert.equal(await scan(page, TOKEN), code);
  },
  { as: 'marina' },
);

journey(
  'a member opens the card as a PDF',
  async ({ page, phone, press }) => {
    await press('Ver cartão');
    await press('Exportar cartão');
    const viewer = page.context().waitForEvent('page');
    await press('Baixar PDF');
    await viewer;
    const names = await phone((phone) => phone.files().map(({ name }) => name));
    assert(names.includes('marina-01000000000123458.pdf'));
  },
  { as: 'marina' },
);

journey(
  'somebody with an access code sees the card, and no more once the phone wakes too late',
  async ({ phone, press, sees, seesNo, type }) => {
    await press('Entrar');
    await press('Ver cartão virtual com código de acesso');
    await type('CPF', '11144477735');
    await type('Código de acesso', 'AB12CD');
    await press('Ver cartão virtual');
    await sees('Visualização expira em 2 horas');
    await sees('Nome do Beneficiário');

    await phone((phone) => {
      phone.emit('appEvents.onState', 'background');
      phone.clock.set(Date.now() + 2 * 3_600_000);
      phone.emit('appEvents.onState', 'active');
    });
    await sees('Visualização do cartão expirou, solicite um novo compartilhamento.');
    await seesNo('Nome do Beneficiário');
    await sees('Seu e-mail ou CPF');
  },
);
