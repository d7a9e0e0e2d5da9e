import { road } from '../road';
import type { Traveller } from '../traveller';
import { bornToday, SAME_DAY } from './people';

const COOPERATIVE = '0902 - Corvia São Bento';

/** The account exists; only signing in to it has failed. */
const CREATED = /^Sua conta foi criada/;

async function beginAsHeitor({ open, press, type }: Traveller) {
  await open();
  await press('Criar nova conta');
  await type('CPF', '92502612764');
  await press('Continuar');
}

async function chooseCooperative({ press, type }: Traveller) {
  await press('Selecione sua Corvia');
  await type(/^Pesquise por nome/, '0902');
  await press(COOPERATIVE);
}

async function chooseAccess({ press, type }: Traveller, email: string) {
  await type(/^E-mail/, email);
  await type('Confirme seu e-mail', email);
  await type('Senha', 'abc12345');
  await press('Continuar');
}

export const registration = [
  road(
    'registration of a member',
    async (member) => {
      const { choose, press, pressUnless, sees, typeCode } = member;
      await beginAsHeitor(member);
      await press('CORVIA FAMÍLIA');
      await choose('Data de nascimento');
      await press('Continuar');
      await pressUnless('Redes sociais', 'Dados de acesso');
      await pressUnless('Salvar', 'Dados de acesso');
      await chooseAccess(member, 'heitor@example.com');
      await pressUnless('Autorizar acesso', 'Ativação de cadastro');
      await pressUnless('Confirmar', 'Ativação de cadastro');
      await typeCode(/código/);
      await press('Entrar');
      await sees('Olá Heitor');
    },
    {
      prepare: bornToday('09020000000009028'),
      spared: SAME_DAY,
      unnoticed: [/\/res\//],
      detours: [/^Selecione sua Corvia$/, CREATED],
      // Who has an account is led to sign in to it.
      done: [/^Seu e-mail ou CPF$/],
    },
  ),

  road('registration by cooperative', async (member) => {
    const { pressUnless, sees } = member;
    await beginAsHeitor(member);
    await pressUnless('Adicionar outra carteirinha', 'Selecione sua Corvia');
    await chooseCooperative(member);
    await sees('Confirme os dados');
  }),

  road(
    'registration of a visitor by QR code',
    async (member) => {
      const { open, press, rest, sees, showQrCode, type } = member;
      await open();
      await press('Criar nova conta');
      await press('Registre-se por QRCode');
      await showQrCode('QR09020000000010018');
      await sees('Número da carteirinha');
      await rest();
      if (!(await member.find(COOPERATIVE).isVisible())) await chooseCooperative(member);
      await type('CPF', '12822933030');
      await press('Continuar');
      await chooseAccess(member, 'iara@example.com');
      await sees('Olá Iara');
    },
    { detours: [CREATED] },
  ),
];
