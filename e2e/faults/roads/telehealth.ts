import { road } from '../road';
import type { Traveller } from '../traveller';

/** An empty answer is the back end's way of saying so. */
const NONE = /^(No momento não existem consultas|Nenhuma informação encontrada)/;

async function openService({ press }: Traveller, entry: string) {
  await press('Ver Mais');
  await press(entry);
}

const openRequest = (specialty: RegExp) => async (member: Traveller) => {
  await openService(member, 'Agenda Online');
  await member.press(specialty);
};

export const telehealth = [
  road(
    'teleconsultation after the face check',
    async ({ press, seesFrame, showFace }) => {
      await press('Continuar');
      await showFace();
      await press('Fechar');
      await seesFrame();
    },
    {
      as: 'fabio',
      async before({ phone, press, rest }) {
        await press('Agenda Médica');
        await rest();
        await phone((phone) => phone.clock.advance(5 * 60_000));
        await press('Ir para consulta');
      },
    },
  ),
  road(
    'appointment by request: sent',
    async (member) => {
      const { press, sees } = member;
      await openService(member, 'Agenda Online');
      await sees('Há datas para escolher');
      await press('SOLICITAR AGENDA');
      await press('Cidade');
      await press('VITÓRIA - ES');
      await press('Especialidade');
      await press('DERMATOLOGIA');
      await member.rest();
      await press('BUSCAR');
      // A second try finds it ticked still.
      await member.tick(/^Clara Nogueira/);
      await press('SOLICITAR AGENDA');
      await press('ENVIAR');
      await sees('Solicitação de agenda enviada!');
      await press('OK');
      await sees('0/1');
    },
    { as: 'marina', unnoticed: [/verificaSolAtendMobile/], detours: [NONE] },
  ),
  road(
    'appointment by request: a date is accepted',
    async (member) => {
      await openRequest(/^Cardiologia/)(member);
      await member.pressFirst(/^Data proposta/);
      await member.press('Confirmar');
      await member.sees('Confirmação de agenda enviada!');
    },
    { as: 'marina', detours: [NONE] },
  ),
  road(
    'appointment by request: cancelled',
    async ({ press, sees }) => {
      await press('Cancelar agendamento');
      await press('Confirmar cancelamento');
      await sees('Agendamento cancelado');
    },
    { as: 'marina', before: openRequest(/^Oftalmologia/) },
  ),
  road(
    'partner: psychology',
    async (member) => {
      await openService(member, 'Psicologia Viva');
      await member.seesFrame();
    },
    { as: 'marina' },
  ),
  road(
    'partner: urgent consultation',
    async (member) => {
      await openService(member, 'Consulta Online de urgência');
      await member.sees(/^Fique tranquilo/);
    },
    { as: 'marina' },
  ),
];
