import type { Control } from '../../../backend/control';
import { WITHOUT_SERVICES } from '../kinds';
import { road } from '../road';
import type { Traveller } from '../traveller';
import { grant, MARINA } from './people';

async function openHistory({ press }: Traveller) {
  await press('Ver Mais');
  await press(/^Notificações de uso do plano/);
}

async function rate({ press, sees }: Traveller, send: string) {
  await press('Avaliar atendimento');
  await press('Sim, eu reconheço');
  await press('9 estrelas');
  await press('Sim');
  await press(send);
  await sees('Obrigado!');
}

const withPopup = {
  as: 'marina',
  spared: WITHOUT_SERVICES,
  prepare(backend: Control) {
    grant(backend, MARINA, 'ben_notificacoes_plano_home');
    // The campaign would come first.
    const path = '/singular/app/v1/campanhas-institucionais/beneficiario/abertura';
    backend.answer({ method: 'GET', path, status: 204, times: 10 });
  },
};

export const planUse = [
  road(
    'plan use disowned in the history',
    async (member) => {
      await openHistory(member);
      await member.press(/^Hemograma/);
      await member.press('Não reconheço esse atendimento');
      await member.press('Eu não reconheço');
      await member.sees('Não Reconhecido');
    },
    { as: 'marina' },
  ),

  road(
    'plan use rated in the history',
    async (member) => {
      await openHistory(member);
      await member.press(/^Consulta em consultório/);
      await rate(member, 'Finalizar avaliação');
    },
    // What was recognised already is only rated.
    { as: 'marina', done: [/^Finalizar avaliação$/] },
  ),

  road('plan use rated in the pop-up', (member) => rate(member, 'Enviar avaliação'), {
    ...withPopup,
    done: [/^Enviar avaliação$/],
  }),

  road(
    'plan use disowned in the pop-up',
    async ({ press, sees }) => {
      await press('Não reconheço esse atendimento');
      await press('Eu não reconheço');
      await sees(/^Hemograma/);
    },
    withPopup,
  ),
];
