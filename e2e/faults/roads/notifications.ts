import { road } from '../road';

export const notifications = [
  road(
    'notifications',
    async ({ press, sees }) => {
      await press(/^Notificações/);
      await press(/^Mantenha seu cartão à mão/);
      await sees(/Na recepção, abra o cartão/);
    },
    { as: 'marina' },
  ),
];
