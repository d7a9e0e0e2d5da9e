import { road } from '../road';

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
      // The record is shown as it is kept where it can't be brought up to date.
      unnoticed: [/status\/cache$/, /atualizar-dados-clinicos$/],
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
      before: ({ phone }) =>
        phone((phone) => void phone.open('Res', { screen: 'ResCompartilhamentoMedico' })),
    },
  ),
];
