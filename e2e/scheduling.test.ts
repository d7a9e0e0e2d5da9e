/*
 * Books an appointment for a dependant, moves it to another hour and cancels it, checking the list
 * after each change and the history at the end. The back end's log then has to show just three
 * changes, in that order, all of them under the dependant's number and not under that of the
 * member who is signed in.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';

const RUI = '01000000000678905';

journey(
  'a member books an appointment for a dependant, moves it and cancels it',
  async ({ backend, page, press, sees, seesNo }) => {
    /** The latest free time at that hour: weeks ahead, so mostly in the next month. */
    const takeLast = (hour: string) => press(new RegExp(`, ${hour}$`));

    await press('Agenda Médica');
    await press('Agendar consulta');
    await press(/Marina Souza Prado/);
    await press(/Rui Prado/);
    await press(/^Cidade/);
    await press('Vitória - ES');
    await press(/^Especialidade/);
    await press('Cardiologia');
    await press('BUSCAR');
    await press('ANA LIMA');
    await takeLast('14:00');
    await press('AGENDAR');
    await sees('Para: Rui Prado');
    await press('CONFIRMAR AGENDAMENTO');
    await sees('Agendamento Realizado!');
    await press('Ok');

    await press(/Marcado para às 14:00h/);
    await sees('Rui Prado');
    await press('Reagendar');
    await takeLast('10:15');
    await press('REAGENDAR');
    await press('CONFIRMAR REAGENDAMENTO');
    await sees('Reagendamento Realizado!');
    await press('Ok');
    // The new hour is waited for first, so that the old one is looked for in a list that has been
    // brought up to date.
    await sees('Marcado para às 10:15h');
    await seesNo('Marcado para às 14:00h');

    await press(/Marcado para às 10:15h/);
    await press('Cancelar');
    await press('Confirmar cancelamento');
    await sees('Agendamento cancelado');
    await seesNo('Marcado para às 10:15h');
    await press('Histórico de consultas');
    await page.getByRole('button', { name: /Cancelado.*10:15h/ }).waitFor();

    const changes = backend.log.filter(
      ({ method, path }) => method === 'POST' && path.includes('/agenda-online/'),
    );
    // The last two parts of each path are compared, so every change has to name both the person
    // and the action, as in `01000000000678905/agendar`.
    assert.deepEqual(
      changes.map(({ path }) => path.split('/').slice(-2).join('/')),
      ['agendar', 'reagendar', 'cancelar'].map((action) => `${RUI}/${action}`),
    );
  },
  { as: 'marina' },
);
