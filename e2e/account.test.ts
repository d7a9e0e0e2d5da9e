import assert from 'node:assert/strict';
import { journey } from './journey';
import type { Journey } from './member';

async function openContracts({ press }: Journey) {
  await press('Perfil');
  await press('Editar contratos');
}

async function openAccount({ press }: Journey) {
  await press('Perfil');
  await press(/^Configuração de conta/);
}

async function enter({ press, type }: Journey, login: string, password: string) {
  await press('Entrar');
  await type('Seu e-mail ou CPF', login);
  await type('Sua senha', password);
  await press('Entrar');
}

const typeCode = ({ backend, type }: Journey) =>
  type('Código de validação', backend.world.outbox.at(-1)?.code ?? '');

journey(
  'a holder adds a contract, acts for it and removes it; a restart changes nothing',
  async (member) => {
    const { choose, page, press, reopen, sees, seesNo } = member;
    const actsFor = (contract: string) =>
      page.getByRole('radio', { checked: true }).filter({ hasText: contract }).waitFor();

    await openContracts(member);
    await press('Adicionar contrato');
    await press('CORVIA ODONTO');
    await choose('Data de nascimento');
    await press('Continuar');
    await press('Sim, quero selecionar');
    await actsFor('Contrato 333');

    await reopen();
    await openContracts(member);
    await actsFor('Contrato 333');
    await press('Remover contrato 333');
    await press('Sim, quero remover');
    await sees('Contrato removido com sucesso');
    await actsFor('Contrato 111');

    await reopen();
    await openContracts(member);
    await actsFor('Contrato 111');
    await sees('Contrato 222');
    await seesNo('Contrato 333');
  },
  // The wheels of a date open at today: on a birthday none has to be turned.
  { as: 'marina', phone: (phone) => phone.clock.set('1985-02-01T12:00:00') },
);

journey(
  'password and e-mail change behind a code, which a restart asks for anew',
  async (member) => {
    const { press, reopen, sees, type } = member;
    await openAccount(member);
    await press('Alterar senha');
    await type('Senha atual', 'abc12345');
    await type('Nova senha', 'Segredo#1');
    await type('Repita nova senha', 'Segredo#1');
    await press('Alterar');
    await press('Receber código por SMS');
    await type('Código de validação', '000000');
    await sees('Código inválido');
    await typeCode(member);
    await sees('Sua senha foi alterada com sucesso!');
    await sees('Configurações de conta');

    await reopen();
    await openAccount(member);
    await press('Alterar e-mail');
    await type('Novo email', 'olivia@example.com');
    await type('Repita seu novo email', 'olivia@example.com');
    await press('Alterar');
    await press('Receber código por E-mail');
    await type('Confirme seu e-mail acima', 'codigo@example.com');
    await press('Confirmar e-mail');
    await sees('Insira o código');
    await typeCode(member);
    await sees('Seu email foi alterado com sucesso!');

    await reopen();
    await openAccount(member);
    await press('Alterar e-mail');
    await sees('Email atual: olivia@example.com');

    await reopen();
    await press('Perfil');
    await press('Sair do aplicativo');
    await press('Sair');
    await enter(member, 'olivia@example.com', 'Segredo#1');
    await sees('Olá Olívia');
  },
  { as: 'codigo' },
);

journey(
  'an account deleted from another contract is gone, also when the app is closed before "Sair"',
  async (member) => {
    const { page, press, reopen, sees, type } = member;
    await press('Perfil');
    await press('Trocar');
    await press('Contrato 222');
    await sees('Rui Prado');
    await press(/^Configuração de conta/);
    await press('Excluir conta do aplicativo');
    await press('Estou ciente, quero continuar');
    await press('Continuar');
    await type('Número do cartão Corvia', '01000000000678905');
    await sees('Número de cartão não confere');
    await type('Número do cartão Corvia', '01000000000123458');
    await press('Remover');
    await sees('Conta removida com sucesso');

    await reopen();
    await sees('Criar nova conta');
    assert.equal(await page.getByRole('status').count(), 0);
    await enter(member, 'marina@example.com', 'abc12345');
    await sees(/E-mail, CPF ou senha incorretos/);
  },
  { as: 'marina' },
);
