import assert from 'node:assert/strict';
import { journey } from './journey';

/** Two unforeseeable actions and a countdown take their time. */
const FACE_CHECK = { timeout: 60_000 };

journey(
  'a member shows a document and their face, and is let in',
  async ({ backend, page, press, sees }) => {
    await press('Continuar');
    await press('Eu li e aceito os termos acima');
    await press('Aceitar');
    await press(/^RG/);
    for (const side of ['Frente do documento', 'Verso do documento']) {
      await sees(side);
      await press('Tirar foto');
      await press('Sim, continuar');
    }
    await press('Próximo');
    await sees(/^Para finalizar a confirmação de identidade/);
    await press('Continuar');
    await page.getByText('Você pode continuar utilizando o app').waitFor(FACE_CHECK);
    await press('Fechar');
    await sees('Olá Carla');

    const sent = backend.log.filter(
      ({ method, path }) => method === 'POST' && /positiv/.test(path),
    );
    assert.deepEqual(
      sent.map(({ path }) => path.split('/').at(-1)),
      ['cadastro', 'beneficiario'],
    );
  },
  { as: 'carla' },
);

journey(
  'a member checks in at a place of care by face, and may extend it near its end',
  async ({ page, phone, press, sees }) => {
    await press('Check-in para atendimento');
    await press('Continuar');
    await press(/^Clínica Batel/);
    await sees(/^Para manter a sua segurança/);
    await press('Continuar');
    await page.getByText(/expira em \d+ minutos/).waitFor(FACE_CHECK);
    await press('Fechar');
    await sees('Olá Fábio');
    await sees('Clínica Batel');

    await press('Check-in para atendimento');
    await phone((phone) => phone.clock.advance(20 * 60_000));
    await sees('Estender');
  },
  { as: 'fabio' },
);
