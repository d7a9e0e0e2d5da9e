import { road } from '../road';

export const debit = [
  road(
    'debit asked for and withdrawn',
    async ({ choose, press, sees, tapNotification, type }) => {
      await tapNotification({ page: 'DebitoAutomatico' });
      await choose(/^Instituição/);
      await choose(/^Dia de Débito/);
      await type('Agência', '1234');
      await type('Conta corrente', '56789');
      await press('Solicitar');
      await press('Cancelar Solicitação');
      await press('SIM');
      await sees('Solicitação cancelada.');
    },
    {
      as: 'caio',
      done: [/^Cancelar Solicitação/i],
      // By the next day the debit has begun.
      spared: ['night'],
    },
  ),

  road(
    'debit switched off',
    async ({ press, sees, tapNotification }) => {
      await tapNotification({ page: 'DebitoAutomatico' });
      await press('Cancelar serviço');
      await press('SIM');
      await sees('Débito automático cancelado.');
    },
    { as: 'debito' },
  ),

  road(
    'debit from another account',
    async ({ choose, press, sees, tapNotification, type }) => {
      await tapNotification({ page: 'FaturaAlteracaoConta' });
      await press('Alterar conta');
      await choose(/^Banco(,|$)/);
      await type('Agência', '1234');
      await type('Conta', '56789');
      await press('Solicitar alteração');
      await press('Eu li e aceito os termos acima');
      await press('Aceitar');
      await sees('Solicitação enviada!');
      await press('Fechar');
      await sees('Alteração bancária em análise');
    },
    { as: 'debito' },
  ),
];
