import { road } from '../road';
import type { Traveller } from '../traveller';

async function open({ press }: Traveller) {
  await press(/^Financeiro/);
  await press(/^Conta Online/);
}

async function confirm({ press, type }: Traveller) {
  await type('Três dígitos que faltam no CPF', '789');
  await press('CONFIRMAR');
}

async function signUp(member: Traveller) {
  await open(member);
  await member.press('Receber pelo aplicativo');
  await member.press('Li e aceito os Termos de uso');
  await member.press('ATUALIZAR');
  await confirm(member);
  await member.sees('Conta Online cadastrado com sucesso.');
}

export const onlineBill = [
  road('online bill: sign-up', signUp, { as: 'marina', dependsOn: [/boletoeletronico/] }),

  road(
    'online bill: removal',
    async (member) => {
      await member.press('Cancelar serviço');
      await confirm(member);
      await member.sees('Conta online removido com sucesso.');
    },
    {
      as: 'marina',
      async before(member) {
        await signUp(member);
        await member.press('Ok');
      },
    },
  ),
];
