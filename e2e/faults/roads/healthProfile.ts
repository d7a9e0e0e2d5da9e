import { road } from '../road';
import type { Traveller } from '../traveller';

const openSections = ({ tapNotification }: Traveller) =>
  tapNotification({ page: 'AtributosPerfilSaude', idNotificacao: '1' });

export const healthProfile = [
  road(
    'health profile: from its page to the questionnaire',
    async ({ press, sees }) => {
      await press('Composição corporal');
      await sees('Altura');
      await press('Questionário de perfil de saúde');
      await sees('responder');
    },
    {
      as: 'marina',
      before: ({ tapNotification }) =>
        tapNotification({ page: 'PerfilSaudeMenu', idNotificacao: '1' }),
    },
  ),

  road(
    'health profile: a section is answered',
    async ({ press, sees }) => {
      await press('Medicações em uso');
      await press('Não');
      await press('salvar');
      await sees('Salvo com sucesso!');
    },
    { as: 'marina', before: openSections },
  ),

  road(
    'health profile: an allergy is added, changed and deleted',
    async ({ choose, press, sees }) => {
      await press('Alergias');
      await press('CADASTRAR');
      await choose('Categoria');
      await choose('Alergia');
      await press('Não');
      await press('salvar');
      await press('Editar Frutas cítricas');
      await press('Sim');
      await press('salvar');
      await press('Excluir Frutas cítricas');
      await press('EXCLUIR');
      await sees('Nenhuma alergia cadastrada');
    },
    // One from before stays in the list.
    { as: 'caio', before: openSections, done: [/Nenhuma alergia/] },
  ),

  road(
    'emergency contacts: one is added, changed and removed',
    async ({ tapNotification, press, type, sees }) => {
      await tapNotification({ page: 'ContatosEmergenciaPerfil', idNotificacao: '1' });
      await press('Adicionar contato');
      await press('Manualmente');
      await type('Nome', 'Ana');
      await type('Celular', '27999990000');
      await press('SALVAR');
      await press('Ana');
      await press('Editar Ana');
      await type('Nome', 'Bia');
      await press('SALVAR');
      await press('Bia');
      await press('Editar Bia');
      await press('REMOVER');
      await press('Sim');
      await sees('Adicionar contato');
    },
    { as: 'caio' },
  ),
];
