/*
 * Checks three groups of settings reached from the profile: access granted to relatives, biometric
 * sign-in under another contract, and the card and notification switches. Each journey makes its
 * changes, reopens the app and looks at the settings again, so what counts is what outlived the
 * restart. `openInProfile` is the shared way in: it presses 'Perfil' and then the wanted entry.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';
import type { Journey } from './member';

const RUI = 777;
const BIOMETRY = 'Habilitar login com biometria';

async function openInProfile({ press }: Journey, entry: RegExp) {
  await press('Perfil');
  await press(entry);
}

journey(
  'a holder grants and withdraws access by age band, and it lasts',
  async (member) => {
    const { press, reopen, sees, seesChecked } = member;
    const openAccess = () => openInProfile(member, /^Permitir acesso às informações/);

    await openAccess();
    await sees('Beneficiário menor 18 anos');
    await sees('Beneficiário acima de 18 anos');
    for (const name of ['João Prado', 'Rui Prado']) {
      await press(name);
      await press('Aceitar');
      await sees(`Termo de aceite: ${name}`);
    }

    await reopen();
    await openAccess();
    await seesChecked('João Prado');
    await seesChecked('Rui Prado');
    // Rui is already checked, so the press that granted access before now withdraws it. João is
    // left alone, to show that just one grant goes.
    await press('Rui Prado');
    await sees('Permissão de acesso revogada!');

    await reopen();
    await openAccess();
    await seesChecked('João Prado');
    await seesChecked('Rui Prado', false);
  },
  { as: 'marina' },
);

journey(
  'biometrics turned on under another contract leave that one in use, and sign the holder in',
  async (member) => {
    const { backend, phone, press, reopen, sees, seesChecked, type } = member;
    await sees('Olá Marina');
    await phone((phone) => phone.set({ biometrics: true }));
    await openInProfile(member, /^Trocar$/);
    await press(/Contrato 222/);
    await sees('Rui Prado');
    await press(/^Configuração de conta/);
    await press(BIOMETRY);
    await type('Sua senha', 'abc12345');
    await press('ENVIAR');
    await seesChecked(BIOMETRY);

    await reopen();
    await sees('Olá Rui');
    await phone((phone) => phone.set({ biometrics: true }));
    await openInProfile(member, /^Permitir acesso às informações/);
    await sees('Não há mais ninguém no seu grupo familiar');
    // `findLast` takes the latest call for permissions, and its credential has to be Rui's: the
    // reopened app still acts under the contract in which biometrics were turned on.
    assert.equal(backend.log.findLast(({ path }) => path.endsWith('/permissoes'))?.credential, RUI);
    await press('Voltar');
    await press(/^Configuração de conta/);
    await seesChecked(BIOMETRY);

    await press('Voltar');
    await press('Sair do aplicativo');
    await press('Sair');
    await press('Entrar');
    // The app was last in use as Rui, yet the e-mail is Marina's and no password is typed after
    // it: the sign-in has to come from the biometrics, and the greeting has to be hers.
    await type('Seu e-mail ou CPF', 'marina@example.com');
    await press(/^Entrar/);
    await sees('Olá Marina');
  },
  { as: 'marina' },
);

journey(
  'settings and notification topics stand as they were left',
  async ({ press, reopen, sees, seesChecked }) => {
    const DEPENDANTS = 'Dependentes podem ver os cartões dos outros dependentes';
    await press('Perfil');
    await press(DEPENDANTS);
    await press('Aceitar');
    await sees('Alterado com sucesso.');
    await press(/^Notificações Configure/);
    await press('Notícias');
    // One press turns the topic off, so it was on before. 'Cartão' is not touched and has to stay
    // on after the reopening.
    await seesChecked('Notícias', false);

    await reopen();
    await press('Perfil');
    await seesChecked(DEPENDANTS);
    await press(/^Notificações Configure/);
    await seesChecked('Notícias', false);
    await seesChecked('Cartão');
  },
  { as: 'marina' },
);
