import { road } from '../road';

export const profileQuestionnaires = [
  road(
    'care: a questionnaire that asks for special care',
    async ({ press, sees }) => {
      await press(/^Gestação/);
      await press('Não');
      await press('PRÓXIMA');
      await press('Alimentação');
      await press('Exames');
      await press('ENVIAR');
      await sees('Corvia agradece a sua participação!');
      await press('FECHAR');
      await sees('Gestação, respondido');
    },
    {
      as: 'marina',
      async before({ press }) {
        await press('Ver Mais');
        await press('Perfil de saúde');
      },
    },
  ),
];
