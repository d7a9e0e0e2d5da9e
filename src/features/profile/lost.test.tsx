import { TRY_AGAIN_MESSAGE } from '@/core/http';
import type { Routes } from '@/core/navigation';
import { getState } from '@/core/store';
import {
  advance,
  backend,
  isAt,
  loseAnswer,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { rests } from './testSwitches';

const MARINA = 501;
const RUI = 'Rui Prado';
const PILOT = 'Positivação facial';

async function changePassword() {
  await type('Senha atual', 'abc12345');
  await type('Nova senha', 'novinha1');
  await type('Repita nova senha', 'novinha1');
  await press('Alterar');
}

async function changeEmail() {
  await type('Novo email', 'Nova@example.com');
  await type('Repita seu novo email', 'Nova@example.com');
  await press('Alterar');
}

async function letInAndShutOut() {
  await press(RUI);
  await press('Aceitar');
  await rests(RUI, true);
  loseAnswer(/permissao$/);
  await press(RUI);
  await rests(RUI, false);
}

async function joinPilot() {
  await press(PILOT);
  await rests(PILOT, true);
}

async function linkAccount() {
  await press('Google');
  await waitFor(() => screen.getByRole('checkbox', { name: 'Google', checked: true }));
}

async function removeContract() {
  await press('Remover contrato 222');
  await press('Sim, quero remover');
}

async function deleteAccount() {
  await press('Estou ciente, quero continuar');
  await press('Continuar');
  await type('Número do cartão Corvia', '01000000000123458');
  await press('Remover');
  await isAt('ExclusaoLogout');
}

interface Change {
  page: keyof Routes;
  change: () => Promise<void>;
  address: RegExp;
  told?: string[];
  times?: number;
}

it.each<Change>([
  {
    page: 'AlterarSenha',
    change: changePassword,
    address: /alterar-senha$/,
    told: ['Sua senha foi alterada com sucesso!'],
  },
  {
    page: 'AlterarEmail',
    change: changeEmail,
    address: /alterar-email$/,
    told: ['Seu email foi alterado com sucesso!'],
  },
  {
    page: 'PermitirAcesso',
    change: letInAndShutOut,
    address: /permissao$/,
    told: ['Alterado com sucesso.', 'Permissão de acesso revogada!'],
    times: 2,
  },
  {
    page: 'Perfil',
    change: joinPilot,
    address: /adesao-piloto$/,
    told: ['Configuração salva com sucesso.'],
  },
  { page: 'RedeSocial', change: linkAccount, address: /adicionar-rede-social$/ },
  {
    page: 'Multicontrato',
    change: removeContract,
    address: /contratos\/\d+$/,
    told: ['Contrato removido com sucesso'],
  },
  { page: 'ExclusaoConta', change: deleteAccount, address: /users\/delete$/ },
])('$change.name is sent once, and known to be done', async (row) => {
  const { page, change, address, told = [], times = 1 } = row;
  const singular = { permitirBeneficiarioPilotoPositivacao: true };
  backend.change(MARINA, { record: { singular } });
  await renderApp(page, { as: 'marina' });
  loseAnswer(address);
  await change();
  await waitFor(() => expect(toasts()).toEqual(told));
  expect(backend.log.filter(({ path }) => address.test(path))).toHaveLength(times);
});

it('changes the e-mail once, though the new one is known before the next press', async () => {
  await renderApp('AlterarEmail', { as: 'marina' });
  loseAnswer(/alterar-email$/);
  const record = '/jwt/app/v1/configuracao/BENEFICIARIO';
  backend.answer({ method: 'GET', path: record, drop: true });
  await changeEmail();
  await waitFor(() => expect(toasts()).toEqual([TRY_AGAIN_MESSAGE]));
  await advance(3000);
  await waitFor(() => expect(getState().beneficiario.usuario?.email).toBe('nova@example.com'));
  await press('Alterar');
  await waitFor(() => expect(toasts()).toEqual(['Seu email foi alterado com sucesso!']));
  expect(backend.log.filter(({ path }) => path.endsWith('alterar-email'))).toHaveLength(1);
});
