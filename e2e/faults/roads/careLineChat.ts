import { road } from '../road';

export const careLineChat = [
  road(
    'a talk with the care team',
    async ({ press, type, sees }) => {
      await press('Diabetes sob controle');
      await press('Dúvidas');
      await type('Envie sua mensagem', 'Bom dia');
      await press('Enviar');
      await sees(/^Entendi, Marina/);
    },
    {
      as: 'marina',
      timezoneId: 'America/Manaus',
      before: ({ tapNotification }) =>
        tapNotification({ page: 'ZELORA_CHAT_MONITORAMENTO', idNotificacao: '1' }),
      // The messages come over the line as well.
      unnoticed: [/historico/],
      // The next day has a talk of its own.
      spared: ['morning'],
    },
  ),
];
