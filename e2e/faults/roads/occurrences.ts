import { road } from '../road';
import type { Traveller } from '../traveller';
import { SAME_DAY } from './people';

const openList = ({ tapNotification }: Traveller) =>
  tapNotification({ page: 'HistoricoOcorrencias', idNotificacao: '1' });

export const occurrences = [
  road(
    'health occurrences: one registered, changed and deleted',
    async ({ choose, press, type, sees }) => {
      await press('Adicionar');
      await press('Observação');
      await choose('Dia');
      await type('Horário', '0000');
      await type('Título', 'Dormi bem');
      await press('salvar');
      await press(/^Editar Observação/);
      await type('Título', 'Dormi muito bem');
      await press('salvar');
      await press(/^Excluir Observação/);
      await press('excluir');
      await sees('Nenhuma ocorrência encontrada');
    },
    // One from before stays in the list.
    {
      as: 'joao',
      timezoneId: 'America/Manaus',
      before: openList,
      spared: SAME_DAY,
      done: [/Nenhuma ocorrência/],
    },
  ),
];
