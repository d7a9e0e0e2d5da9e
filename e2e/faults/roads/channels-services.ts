import { road } from '../road';

export const channelsServices = [
  road(
    'channels: the documents of a procedure',
    async ({ press, sees, type }) => {
      await press('Ver Mais');
      await press('Rava Zover');
      await type('O que você procura?', 'glicose');
      await press('Buscar');
      await sees(/^GLICOSE/);
    },
    // An empty answer means that nothing was found.
    { as: 'marina', detours: [/Nenhum resultado encontrado/] },
  ),

  road(
    'channels: an interest in emergency care',
    async ({ press, sees, type }) => {
      await press('Ver Mais');
      await press('SOS Corvia');
      await press('TENHO INTERESSE');
      await type('CEP que deseja receber atendimento', '29055330');
      await press('SOLICITAR INFORMAÇÃO');
      await sees('Solicitação enviada com sucesso!');
    },
    // A failed look-up asks for the postal code again.
    { as: 'marina', detours: [/^CEP Inválido/] },
  ),

  road(
    'channels: a recommendation',
    async ({ press, sees, type }) => {
      await press('Ver Mais');
      await press('Indique a Corvia');
      await sees('Jose lima');
      await type('Nome', 'Rosa Reis');
      await press('Indicar');
      await sees('Indicado com sucesso.');
    },
    // An empty list is one without recommendations.
    { as: 'marina', detours: [/Nenhuma indicação/] },
  ),

  road(
    'channels: care in the area of another cooperative',
    async ({ press, seesFrame }) => {
      await press('Ver Mais');
      await press('Intercâmbio');
      await seesFrame();
    },
    { as: 'marina', detours: [/^Não foi possível encontrar informações/] },
  ),
];
