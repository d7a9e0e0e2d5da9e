import { road } from '../road';
import type { Traveller } from '../traveller';

const openList = ({ tapNotification }: Traveller) =>
  tapNotification({ page: 'LINHA_CUIDADO', idNotificacao: '1' });

const marina = {
  as: 'marina',
  before: openList,
  // The home behind it asks anew after each answer.
  unnoticed: [/badges$/, /alertas$/],
};

async function sign({ press, tick }: Traveller) {
  await tick('Li e aceito os termos acima');
  await press('aceitar');
}

export const careLines = [
  road(
    'care lines: joined by a questionnaire',
    async ({ press, type, sees }) => {
      await press(/^Coração em dia/);
      await press('QUERO PARTICIPAR');
      await press('Sim');
      await press('PRÓXIMA');
      await type('Sua resposta', 'Há dois anos');
      await press('PRÓXIMA');
      await press('Por telefone');
      await press('ENVIAR');
      await sees('Sua solicitação de participação foi enviada.');
    },
    {
      ...marina,
      // The list has its own invitations, and says when they can't be had.
      async before(member) {
        await openList(member);
        await member.sees(/^Coração em dia/);
      },
      // Without them one joins by the questionnaire all the same.
      unnoticed: [...marina.unnoticed, /convites$/],
    },
  ),

  road(
    'care lines: an invitation with a term',
    async (member) => {
      await member.press('ver convite');
      await member.press('Gestante');
      await member.press('quero participar');
      await sign(member);
      await member.sees('Tudo certo com a sua entrada na Linha de cuidado!');
    },
    { ...marina, done: [/presses "Gestante"/] },
  ),

  road(
    'care lines: left by a discharge term',
    async (member) => {
      const { press, type, sees } = member;
      await press(/^Diabetes sob controle/);
      await press('DEIXAR DE PARTICIPAR');
      await press('Falta de tempo');
      await press('PRÓXIMA');
      await type('Sua resposta', 'Nada');
      await press('ENVIAR');
      await sign(member);
      await sees(/^Seu desligamento na linha de cuidado/);
    },
    marina,
  ),
];
