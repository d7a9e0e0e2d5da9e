import { road } from '../road';

export const questionnaires = [
  road(
    'care: a questionnaire answered, and the orientation that it leads to',
    async ({ press, sees, type }) => {
      await press(/^Questionários/);
      await press('Respondido');
      await press(/^Sono e descanso/);
      await press('responder');
      await press('PRÓXIMA');
      await type('Em poucas palavras', 'O sono');
      await press('ENVIAR');
      await press('ver minha orientação');
      await sees(/^Sente-se com as costas apoiadas/);
    },
    {
      as: 'marina',
      // The home behind it asks anew after the answers.
      unnoticed: [/badges$/, /alertas$/],
    },
  ),

  road(
    'care: an orientation read',
    async ({ press, sees }) => {
      await press(/^Orientação/);
      await press(/^Caminhe mais/);
      await sees(/^Trinta minutos/);
    },
    { as: 'marina', unnoticed: [/lido$/] },
  ),
];
