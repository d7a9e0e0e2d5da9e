import { road } from '../road';

export const anotherCity = [
  road(
    'care in another city',
    async ({ choose, press, sees }) => {
      await press('Atendimento em outra cidade');
      await press(/^Onde quero ser atendido/);
      await press('Linhares - ES');
      await choose(/^Local de atendimento/);
      await press('Próximo');
      await sees('Portal Norte Capixaba');
    },
    { as: 'marina', before: ({ press }) => press('Ver Mais') },
  ),
];
