import { road } from '../road';

/** The record is shown as it is kept where it can't be brought up to date. */
const UNNOTICED = [/status\/cache$/, /atualizar-dados-clinicos$/];

export const electronicRecord = [
  road(
    'electronic record: a consent is given and taken back',
    async ({ press, tick, sees }) => {
      await press('Habilitar acesso');
      await tick('Li e aceito os termos acima');
      await press('Aceitar');
      await press('Habilitado');
      await press('Habilitar acesso');
      await sees('Consentimento desautorizado.');
    },
    {
      as: 'caio',
      unnoticed: UNNOTICED,
      done: [/^Habilitado$/],
      before: ({ phone }) => phone((phone) => void phone.open('Res')),
    },
  ),
  road(
    'electronic record: a doctor gets an access by a token, and loses it',
    async ({ press, type, sees }) => {
      await press('TOKEN');
      await type('Insira o token', '123456');
      await press('Compartilhar');
      await press('Encerrar compartilhamento com Dra. Helena Prates');
      await press('Encerrar');
      await sees('Sem compartilhamentos');
    },
    {
      as: 'caio',
      timezoneId: 'America/Manaus',
      // Two phones give two accesses, and so does a second try; each ends by itself within hours.
      spared: ['faster', 'night'],
      done: [/sees "Sem compartilhamentos"/],
      before: ({ phone }) =>
        phone((phone) => void phone.open('Res', { screen: 'ResCompartilhamentoMedico' })),
    },
  ),
  road(
    'record results: all of them as PDF',
    async ({ press, sees, opensFile }) => {
      await sees(/^REALIZADO ÀS/);
      await press('Baixar resultados em PDF');
      await opensFile();
    },
    {
      as: 'marina',
      before: ({ phone }) => phone((phone) => void phone.open('Res')),
      // Asked beside the kept yes, which stands until somebody says no.
      unnoticed: [...UNNOTICED, /status$/],
      // It names the update before the one that its opening has begun.
      spared: ['morning'],
    },
  ),
  road(
    'record results: the file of one',
    async ({ press, opensFile }) => {
      await press('Baixar laudo');
      await opensFile();
    },
    {
      as: 'marina',
      before: ({ phone }) =>
        phone((phone) => {
          const screen = 'ResResultadoExamesAtendimentosResultado';
          phone.open('Res', { screen, params: { id: 'r1' } });
        }),
    },
  ),
  road(
    'electronic record: the graph of an indicator, and the values behind it',
    async ({ press, sees }) => {
      await press('Gráficos');
      // Without waiting for these, the filter would ask anew before they are there.
      await sees(/^LDL: de/);
      await press('Remover filtro LDL');
      await press(/Hemoglobina: de/);
      await sees('Histórico Hemoglobina');
      await sees(/ g\/dL$/);
    },
    {
      as: 'marina',
      before: async ({ phone, sees }) => {
        await phone((phone) => void phone.open('Res'));
        await sees('Gráficos');
      },
    },
  ),
];
