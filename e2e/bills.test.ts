import assert from 'node:assert/strict';
import { billsOf } from '../backend/areas/bills';
import { enrolled } from '../backend/seeds/register';
import { journey } from './journey';
import { scan } from './scanner';

const MARINA = '01000000000123458';

journey(
  "an overdue bill is one press from the home; what is pasted or scanned is the bank's code",
  async ({ backend: { world }, page, press, sees }) => {
    const payer = enrolled(MARINA);
    const year = world.now().getFullYear();
    const overdue = [year - 1, year]
      .flatMap((each) => billsOf(world, payer, each))
      .find(({ situacao }) => situacao === '1');
    assert(overdue && 'codigoBarra' in overdue);
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    const pasted = () => page.evaluate(() => navigator.clipboard.readText());

    await press(/^Pagar R\$/);
    await press('Copiar código de barras');
    await sees('Código copiado!');
    assert.equal(await pasted(), overdue.codigoBarra);

    await press('Copiar código PIX');
    await page.getByLabel('Copiar código PIX').waitFor({ state: 'detached' });
    assert.equal(await pasted(), overdue.codigoPixQrcode);

    await press('Gerar QR Code');
    await sees(`Vencido em ${overdue.vencimento}`);
    assert.equal(await scan(page, 'QR Code PIX'), overdue.codigoPixQrcode);

    await press('Voltar');
    await press('Voltar');
    await press('VER MINHAS FATURAS');
    await sees(`Documento: ${overdue.doc}`);
  },
  { as: 'marina' },
);
