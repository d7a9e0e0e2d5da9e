import { road } from '../road';
import type { Traveller } from '../traveller';
import { bornToday, grant, MARINA, SAME_DAY } from './people';

export async function changePassword({ press, type }: Traveller, former: string) {
  await type('Senha atual', former);
  await type('Nova senha', 'segredo1');
  await type('Repita nova senha', 'segredo1');
  await press('Alterar');
}

export const account = [
  road(
    'password in the profile',
    async (member) => {
      await member.tapNotification({ page: 'AlterarSenha' });
      await changePassword(member, 'senha123');
      await member.sees('Sua senha foi alterada com sucesso!');
    },
    // No other phone can change what the app knows of a password.
    { as: 'ana', spared: ['faster'] },
  ),

  road(
    'password in the profile, with a code',
    async (member) => {
      const { press, sees, tapNotification, typeCode } = member;
      await tapNotification({ page: 'AlterarSenha' });
      await changePassword(member, 'abc12345');
      await press('Receber código por SMS');
      await sees('Insira o código');
      await typeCode('Código de validação');
      await sees('Sua senha foi alterada com sucesso!');
    },
    {
      as: 'marina',
      spared: ['faster'],
      // A code counts once, and nothing tells whether it did.
      detours: [/peça um novo$/],
      prepare(backend) {
        grant(backend, MARINA, 'ben_confirmacao_alteracao_email_senha');
        backend.change(MARINA, { record: { singular: { verificacaoPorSMS: true } } });
      },
    },
  ),

  road(
    'forgotten password in the profile',
    async ({ press, sees, tapNotification }) => {
      await tapNotification({ page: 'AlterarSenha' });
      await press('Esqueci minha senha atual');
      await sees('E-mail enviado');
    },
    { as: 'marina' },
  ),

  road(
    'e-mail in the profile',
    async ({ press, sees, tapNotification, type }) => {
      await tapNotification({ page: 'AlterarEmail' });
      await type('Novo email', 'ana2@exemplo.com.br');
      await type('Repita seu novo email', 'ana2@exemplo.com.br');
      await press('Alterar');
      await sees('Seu email foi alterado com sucesso!');
    },
    { as: 'ana', unnoticed: [/configuracao\/BENEFICIARIO/] },
  ),

  road(
    'contract added',
    async ({ choose, press, pressUnless, sees }) => {
      await press('Perfil');
      await press('Editar contratos');
      await press('Adicionar contrato');
      await pressUnless('Adicionar outro cartão', 'Selecione sua Corvia');
      await press('Selecione sua Corvia');
      await press('0902 - Corvia São Bento');
      await choose('Data de nascimento');
      await press('Continuar');
      await press('Sim, quero selecionar');
      await sees('Contrato 333');
    },
    {
      as: 'marina',
      prepare: bornToday('09020000000123459'),
      spared: SAME_DAY,
      detours: [/ainda falta na lista/],
    },
  ),

  road(
    'contract removed',
    async ({ press, sees }) => {
      await press('Perfil');
      await press('Editar contratos');
      await press('Remover contrato 222');
      await press('Sim, quero remover');
      await sees('Contrato removido com sucesso');
    },
    { as: 'marina', unnoticed: [/^GET .*contratos/] },
  ),

  road(
    'account deleted',
    async ({ press, sees, type }) => {
      await press('Perfil');
      await press(/^Configuração de conta/);
      await press('Excluir conta do aplicativo');
      await press('Estou ciente, quero continuar');
      await press('Continuar');
      await type('Número do cartão Corvia', '01000000000123458');
      await press('Remover');
      await sees('Conta removida com sucesso');
    },
    // Nobody is signed in to an account that has gone.
    { as: 'marina', done: [/^Criar nova conta$/] },
  ),

  road(
    'account without a card deleted',
    async ({ press, sees }) => {
      await press('Perfil');
      await press(/^Configuração de conta/);
      await press('Excluir conta do aplicativo');
      await press('Estou ciente, quero continuar');
      await press('Continuar');
      await press('Remover');
      await sees('Conta removida com sucesso');
    },
    {
      as: 'marina',
      done: [/^Criar nova conta$/],
      prepare: (backend) =>
        backend.change(MARINA, { record: { usuario: { cartao: undefined } } as never }),
    },
  ),
];
