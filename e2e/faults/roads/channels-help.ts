import { road } from '../road';

export const channelsHelp = [
  road(
    'channels: the answer to a question, with its file',
    async ({ press, sees, opensFile }) => {
      await press('Ver Mais');
      await press('Perguntas frequentes');
      await press('Liberação de guias');
      await press(/^Quanto tempo/);
      await sees(/^Exames simples/);
      await press('Ver anexo');
      await opensFile();
    },
    { as: 'marina' },
  ),

  road(
    'channels: another answer to a consent term',
    async ({ press, sees }) => {
      await press('Ver Mais');
      await press('Termos de consentimento');
      await press(/Descontos em farmácias/);
      await press('Aceito');
      await press('Confirmar');
      await press(/Descontos em farmácias/);
      await sees(/^Aceitado por/);
    },
    { as: 'marina' },
  ),

  road(
    'channels: the permanence letter',
    async ({ tapNotification, sees }) => {
      await tapNotification({ page: 'CartaPermanenciaPage', id: '51', idNotificacao: '297' });
      await sees('ABRIR PDF');
    },
    { as: 'marina', unnoticed: [/beneficiario\/count$/] },
  ),

  road(
    "channels: a card's photo",
    async ({ press, sees, tapNotification }) => {
      await tapNotification({ page: 'EditarFotos', idNotificacao: '297' });
      // The home has her name too.
      await sees('Editar Fotos');
      await press(/^Marina/i);
      await press('Tirar nova foto');
      await press('Tirar foto');
      await press('CONFIRMAR');
      await press(/^(Foto de )?Marina/i);
      await sees('Remover foto atual');
    },
    { as: 'marina', unnoticed: [/beneficiario\/count$/] },
  ),
];
