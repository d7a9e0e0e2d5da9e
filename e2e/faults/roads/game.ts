import { road } from '../road';

export const game = [
  road(
    'how the member is doing in the game',
    async ({ phone, sees }) => {
      await phone((phone) => void phone.open('Gamificacao'));
      await sees('Dedicada, conquistado');
    },
    { as: 'marina', unnoticed: [/temporada/] },
  ),
  road(
    'a new face in the game',
    async ({ press, sees }) => {
      await press('Escolher personagem');
      await press('Personagem 5');
      await press('Confirmar');
      await sees('Prateleira de emblemas');
    },
    {
      as: 'marina',
      before: async ({ phone, press }) => {
        await phone((phone) => void phone.open('Gamificacao'));
        await press('Fechar tutorial');
        await press('Entendido');
      },
    },
  ),
];
