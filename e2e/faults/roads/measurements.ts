import { road } from '../road';

export const measurements = [
  road(
    'measurements: a blood sugar is entered',
    async ({ press, sees }) => {
      await press('Em jejum');
      await press('salvar');
      await sees('Medição adicionada com sucesso!');
    },
    {
      as: 'marina',
      // It begins on the form, where nothing shows what was entered before; and what was measured in
      // the evening is still of that evening when it is saved in the morning.
      spared: ['killed', 'morning'],
      before: ({ phone }) =>
        phone((phone) => {
          const params = { atribute: 'glicemia', isNew: true };
          phone.open('Medicoes', { screen: 'Medicao', params });
        }),
    },
  ),
  road(
    'measurements: a note is added to a pressure of the phone',
    async ({ pressFirst, press, type, sees }) => {
      await pressFirst(/^Editar Pressão Arterial/);
      await type('Observações', 'Sentada');
      await press('salvar');
      await sees('Medição editada com sucesso!');
    },
    {
      as: 'marina',
      before: ({ phone }) =>
        phone((phone) => {
          const params = { atribute: 'pressao_arterial' };
          phone.open('Medicoes', { screen: 'RegistrosMedicoes', params });
        }),
    },
  ),
  road(
    'measurements: the goal of steps is changed',
    async ({ press, type, sees }) => {
      await type('Meta de passos diária', '8000');
      await press('SALVAR');
      await sees(/^Olá /);
    },
    {
      as: 'marina',
      before: ({ phone }) =>
        phone((phone) => {
          phone.open('Medicoes', { screen: 'MetaPassosForm', params: { meta: 6000 } });
        }),
    },
  ),
  road(
    'measurements: heart rates of a day and a month',
    async ({ press, sees }) => {
      await sees('média diária');
      await press('Mês');
      await sees('média mensal');
    },
    {
      as: 'marina',
      timezoneId: 'America/Manaus',
      before: ({ phone }) =>
        phone((phone) => {
          const params = { atribute: 'frequencia_cardiaca' };
          phone.open('Medicoes', { screen: 'MedicoesDashboard', params });
        }),
    },
  ),
  road(
    'measurements: what a watch has counted arrives',
    async ({ press, sees }) => {
      await press('Conectar relógio Marte');
      await press('entendi');
      await sees('4321');
    },
    {
      as: 'joao',
      // Only the steps, which the road ends with: the rest may fail beside them.
      before: ({ phone }) =>
        phone((phone) => {
          const answers = { getHeartRateHistory: [], getSleepHistory: null };
          phone.devices.appear({ sdk: 'M1', name: 'Marte', address: '01', answers });
          phone.open('Medicoes');
        }),
      unnoticed: [/data-atualizacao/],
    },
  ),
  road(
    'measurements: a record is deleted',
    async ({ press, sees }) => {
      await press('Altura');
      await press(/^Excluir Altura/);
      await press('excluir');
      await sees('Nenhuma medição encontrada');
    },
    {
      as: 'marina',
      before: ({ phone }) =>
        phone((phone) => {
          phone.open('Medicoes', { screen: 'RegistrosMedicoes' });
        }),
    },
  ),
];
