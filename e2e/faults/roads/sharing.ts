import { road } from '../road';
import type { Traveller } from '../traveller';

const as = 'marina';
const MANAGE = /Gerenciar compartilhamento do cartão virtual/;
const OWN_CARD = 'Compartilhar o cartão de Marina Souza Prado';

async function before({ press, sees }: Traveller) {
  await press(MANAGE);
  await sees('Compartilhando comigo');
}

export const sharing = [
  road(
    'sharing: who sees which card',
    async ({ press, sees }) => {
      await press(MANAGE);
      await sees(OWN_CARD);
      await press('Meus dependentes');
      await sees('Compartilhar o cartão de Rui Prado');
    },
    // The term is asked for ahead, and again when it is needed.
    { as, unnoticed: [/termo-consentimento/] },
  ),

  road(
    'sharing: a request accepted and the access withdrawn',
    async ({ press, sees, seesNo }) => {
      // The request's button, then the term's: they read alike.
      await press(/^Aceitar/);
      await press(/^Aceitar/);
      await seesNo('Solicitações de compartilhamento');
      await press('Encerrar compartilhamento: João Prado');
      await press('Encerrar');
      await sees('Permissão de acesso revogada!');
    },
    { as, before, done: [/Aceitar/] },
  ),

  road(
    'sharing: by access code',
    async ({ choose, press, sees, type }) => {
      await type('CPF', '39053344705');
      await press('Continuar');
      await type('Telefone', '41999990001');
      await choose('Grau de parentesco');
      await press('Continuar');
      await press('Aceitar');
      await sees('E-mail enviado!');
    },
    {
      as,
      async before(member) {
        await before(member);
        await member.press(OWN_CARD);
        await member.press('Compartilhar com outra pessoa');
      },
    },
  ),

  road(
    'sharing: a code validated and the card given back',
    async ({ press, sees, seesNo, type }) => {
      await press('Validar o compartilhamento de Caio Dias');
      await type('Código de acesso', 'EF34GH');
      await press('Validar');
      await press('Deixar de ver o cartão: Caio Dias');
      await press('Encerrar');
      await seesNo('Encerrar');
      await sees('Ver cartão virtual de Rui Prado');
      await seesNo('Deixar de ver o cartão: Caio Dias');
    },
    {
      as,
      before,
      unnoticed: [/configuracao\/BENEFICIARIO/],
      done: [/presses "Validar o compartilhamento/],
      // The code counts for a day.
      spared: ['night'],
    },
  ),

  road(
    'sharing: the dependants are let in',
    async ({ press, sees }) => {
      await press('Dependentes podem ver os cartões dos outros dependentes');
      await press('Aceitar');
      await sees(/^Agora seus dependentes tem a visualização/);
    },
    {
      as,
      async before(member) {
        await before(member);
        await member.press('Meus dependentes');
        await member.sees('Compartilhar o cartão de Rui Prado');
      },
      // The saved setting lets them in: answering their requests and listing their cards follow it.
      unnoticed: [/termo-consentimento/, /contrato\/aceite/, /terceiros\/dependentes/],
      done: [/presses "Aceitar"/],
    },
  ),
];
