import { road } from '../road';
import type { Traveller } from '../traveller';

async function openAppointment({ press, pressFirst }: Traveller) {
  await press('Agenda Médica');
  await pressFirst(/Marcado para às/);
}

export const appointments = [
  road(
    'appointment booking',
    async ({ press, pressFirst, sees }) => {
      await press('Agenda Médica');
      await sees(/Marcado para às/);
      await press('Agendar consulta');
      await press(/^Cidade/);
      await press('Vitória - ES');
      await press(/^Especialidade/);
      await press('Pediatria');
      await press('BUSCAR');
      await press('BEATRIZ NUNES');
      await pressFirst(/, 16:00$/);
      await press('AGENDAR');
      await press('CONFIRMAR AGENDAMENTO');
      await sees('Agendamento Realizado!');
      await press('Ok');
      await sees('Marcado para às 16:00h');
    },
    { as: 'marina' },
  ),

  road(
    'appointment rescheduling',
    async ({ press, sees }) => {
      await press('Continuar');
      await press(/, 15:00$/);
      await press('REAGENDAR');
      await sees('Teleatendimento');
      await press('CONFIRMAR REAGENDAMENTO');
      await sees('Reagendamento Realizado!');
    },
    {
      // Only a flag tells that his consultation is by video.
      as: 'fabio',
      // The last time that can be chosen is another one by the next day.
      spared: ['morning'],
      async before(member) {
        await openAppointment(member);
        await member.press('Reagendar');
        await member.sees('Continuar');
      },
    },
  ),

  road(
    'appointment cancellation',
    async ({ press, sees }) => {
      await press('Cancelar');
      await press('Confirmar cancelamento');
      await sees('Agendamento cancelado');
    },
    { as: 'marina', before: openAppointment },
  ),
];
