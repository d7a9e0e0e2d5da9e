import { WITHOUT_SERVICES } from '../kinds';
import { road } from '../road';
import { grant, MARINA } from './people';

export const popups = [
  road(
    'pop-up of the campaign',
    async ({ press, sees }) => {
      await press('SAIBA MAIS');
      await sees('Como você avalia essa campanha?');
    },
    { as: 'avisos', spared: WITHOUT_SERVICES },
  ),

  road(
    'pop-up of the survey',
    async ({ press, sees, type }) => {
      await press('Nota 6');
      await type(/motivo da sua nota/, 'Demora para abrir');
      await press('Enviar');
      await sees('Avaliação enviada!');
    },
    {
      as: 'marina',
      spared: WITHOUT_SERVICES,
      prepare: (backend) => grant(backend, MARINA, 'ben_avaliar_nps'),
    },
  ),

  road(
    'pop-up of the changed requests',
    async ({ press, rest, sees }) => {
      await press('FECHAR');
      // A support page for what nobody asked for would come a moment later.
      await rest();
      await sees(/^Olá /);
    },
    {
      as: 'marina',
      spared: WITHOUT_SERVICES,
      prepare: (backend) =>
        grant(backend, MARINA, 'ben_solicitacao_liberacao_foto_popup_alteracoes'),
      // What could not be marked as read comes back at the next start.
      unnoticed: [/desmarcar/],
    },
  ),

  road(
    'pop-up of the consent',
    async ({ press, sees }) => {
      await press('Confirmar');
      await press('Aceitar');
      await sees(/Suas permissões foram concedidas/);
    },
    // A save that failed says so and closes the term: the second try is the next start's.
    { as: 'consentimento', spared: WITHOUT_SERVICES, detours: [/Falha de teste|Ocorreu um erro/] },
  ),
];
