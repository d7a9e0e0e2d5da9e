import { road } from '../road';
import type { Traveller } from '../traveller';

/** These lists need no specialties, and their stars stay as they were. */
const unnoticed = [/tabela\/especialidades/, /favoritos\/listar/];

const openDirectory = ({ press }: Traveller) => press('Guia Médico');

export const directory = [
  road('directory: a visitor searches by specialty', async ({ open, press, sees }) => {
    await open();
    await press('Acessar o guia médico online');
    await press('Médicos');
    await sees(/ - ES$/);
    await press(/^Especialidade/);
    await press('Geriatria');
    await press('BUSCAR');
    await sees(/\(CRM \d+\/ES\)$/);
  }),

  road(
    'directory: the places for a guide',
    async ({ press, sees, type }) => {
      await press(/^Locais para realizar/);
      await type('Código* de evento', '12345678');
      await press('PRÓXIMO');
      await sees(/Vale Verde$/);
    },
    { as: 'marina', before: openDirectory, unnoticed },
  ),

  road(
    'directory: recent providers',
    async ({ press, sees }) => {
      await press('Recentes');
      await sees('Clínica São Lucas');
    },
    { as: 'marina', before: openDirectory, unnoticed },
  ),

  road(
    'directory: a report of wrong data',
    async ({ press, sees }) => {
      await press('Reportar dados incorretos');
      await press(/^Motivo/);
      await sees('Endereço incorreto');
      await press('Selecionar');
      await press('ENVIAR');
      await sees(/^A Corvia Agradece/);
      await press('OK');
      await sees('Saber mais');
    },
    {
      as: 'marina',
      async before(member) {
        await openDirectory(member);
        await member.press('Recentes');
        await member.press('Clínica São Lucas');
      },
    },
  ),

  road(
    'directory: favourites',
    async ({ press, sees }) => {
      await press('Favoritos');
      await sees(/^Você ainda não adicionou/);
    },
    { as: 'marina', before: openDirectory },
  ),
];
