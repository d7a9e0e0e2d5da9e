/*
 * Walks the booking flow as a member does, from the search form through the doctors and their
 * times to the confirmation, and checks what the screen shows and what the simulated back end was
 * sent. The step helpers build on one another: opening the form comes first, then the choice of
 * card, the search, a doctor and a time, so a test starts at the depth it needs. The simulated
 * back end, phone and clock are shared by a test's steps, so prepared answers, held requests and
 * clock changes have to be in place before the press that depends on them. Request bodies are
 * compared because the same success text can follow a wrong booking.
 */
import { reloadRecord } from '@/core/session';
import { DAY } from '@/core/util/durations';
import {
  act,
  advance,
  away,
  back,
  backend,
  choose,
  currentRoute,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  screen,
  stopTime,
  toasts,
  type,
  waitFor,
} from '@/testing';
import {
  AGENDA,
  gone,
  has,
  LONDRINA,
  MARINA,
  openList,
  RUI,
  refuse,
  see,
  select,
  sent,
  turnOn,
} from '../appointments/testSteps';

/**
 * These paths serve to prepare answers, while the tests look requests up by the end of an address
 * or by the card in it.
 */
const CITIES = '/beneficiario/app/v1/agenda-online/especialidades/cidades';
const SPECIALTIES = '/beneficiario/app/v1/agenda-online/especialidades';
/**
 * Matched as a part of a larger body, both at the top of a cancellation and inside the
 * "agendaCancelamento" of a move.
 */
const BY_VIDEO = { teleAtendimento: true };
/**
 * Anchored at the start and open at the end, so the rest of the warning may vary.
 */
const HELD = /^Você já tem uma consulta agendada/;

/**
 * The new list takes the place of the old one, so the member's present authorities are read first
 * and kept beside the added code.
 */
const grant = (code: string) =>
  backend.change(501, { authorities: [...(backend.world.member(501)?.authorities ?? []), code] });
/**
 * Finds the field by the card it shows, so this works while Marina's card is the chosen one.
 */
const takeRui = () => choose(/Marina Souza Prado/, 'Rui Prado');
/**
 * Counts instead of finding one, so that no message gives 0 and not a thrown error.
 */
const errors = () => screen.queryAllByText('Campo obrigatório').length;

/**
 * Waits for the city field, since the steps that follow act on the form at once.
 */
async function openForm(params?: object) {
  await openList(params);
  await press('Agendar consulta');
  await see('Cidade');
}

/**
 * Leaves the result open: it doesn't wait for doctors, so a test can also use it where the form
 * must refuse.
 */
async function search(specialty: string) {
  await choose('Cidade', 'Vitória - ES');
  await choose('Especialidade', specialty);
  await press('BUSCAR');
}

/** Rui has no history with the cardiologists, so nothing is asked on the way. */
async function openAgenda(doctor: string) {
  // The card is changed before the search, because another card may drop what was chosen and has
  // its own list of doctors.
  await openForm();
  await takeRui();
  await search('Cardiologia');
  await press(doctor);
}

/**
 * The time is named by day and hour together, as one hour can stand under several days. Moving an
 * appointment passes "REAGENDAR" as the button.
 */
async function take(time: string, button = 'AGENDAR') {
  await press(time);
  await press(button);
}

describe('the search', () => {
  test.each([
    ['the table', (row: unknown) => typeof row === 'object'],
    ['the list of the city', (row: unknown) => typeof row === 'number'],
  ])('offers the specialties of the directory where %s writes ids as texts', async (_, isMeant) => {
    // Rewrites an answer only if it is a list whose rows are of the kind under test. The pattern
    // puts quotes around digits after "id":, an opening bracket or a comma: [10,20] becomes
    // ["10","20"] and {"id":10} becomes {"id":"10"}. Numbers under other keys follow a colon and
    // stay as they are.
    backend.rewrite = (answer) =>
      Array.isArray(answer) && answer.every(isMeant)
        ? JSON.parse(JSON.stringify(answer).replace(/("id":|[[,])(\d+)\b/g, '$1"$2"'))
        : answer;
    // There is no expectation after these steps: being able to choose the specialty is the check,
    // as it must be matched across number and text.
    await openForm();
    await choose('Cidade', 'Vitória - ES');
    await choose('Especialidade', 'Pediatria');
  });

  test('needs a specialty or a doctor, and the name of another doctor', async () => {
    await openForm();
    await see('Selecione uma cidade acima');
    await choose('Cidade', 'Vitória - ES');
    await choose('Especialidade', 'Pediatria');
    // Another city empties the specialty, which is why the search below misses two fields although
    // "Pediatria" had been chosen.
    await choose('Cidade', 'Serra - ES');
    await press('BUSCAR');
    expect(errors()).toBe(2);

    // Naming another doctor stands in for the specialty, so one error is left: the name, for which
    // two spaces count as empty.
    await choose('Médico', 'Informar outro médico');
    await type('Informar nome do médico', '  ');
    await press('BUSCAR');
    expect(errors()).toBe(1);
    await type('Informar nome do médico', 'Ivo');
    await press('BUSCAR');
    await see('IVO REIS');
    // The query is compared as a whole. Its period runs from the test's day, 15 March, to 30 days
    // later: 16 days to the end of March and 14 in April.
    expect(sent(MARINA).at(-1)?.query).toEqual({
      singular: '0100',
      codigoIbge: '3205002',
      dataInicial: '20270315',
      dataFinal: '20270414',
      tipoAtendimento: '',
      nomePrestador: 'Ivo',
    });
  });

  test('finds the specialty’s doctors, and warns of no other’s visits, where records have few numbers', async () => {
    // Returning undefined from the reviver deletes the key at whatever depth it stands. An empty
    // answer becomes null first, since JSON.stringify(undefined) gives no text that could be
    // parsed.
    backend.rewrite = (answer) =>
      JSON.parse(JSON.stringify(answer ?? null), (key, value) =>
        ['codigo', 'codigoConselho', 'codigoMedico'].includes(key) ? undefined : value,
      );
    await openForm();
    await search('Cardiologia');
    await see('PAULO TAVARES');
    // Two records that both lack a number must not pass for the same doctor.
    expect(has('BEATRIZ NUNES')).toBe(false);
    await press('PAULO TAVARES');
    await take('16 março 2027, 09:00');
    await isAt('AgendaConfirmacao');
    // With whole records this card and doctor do bring a warning of a recent visit, so the empty
    // list shows that missing numbers raise none.
    expect(phone.calls('alerts.show')).toEqual([]);
  });

  test('over a period of one’s own needs both its days', async () => {
    await openForm();
    await press('Data');
    await turnOn('Data');
    await select();
    await search('Cardiologia');
    // The specialty is chosen, so the two errors are the first and the last day.
    expect(errors()).toBe(2);
    // Confirming the picker untouched gives the present day, hence a period of 15 March alone. Ana
    // has times on that day, and Paulo's begin on the 16th.
    for (const field of ['Data início', 'Data fim']) {
      await press(field);
      await select();
    }
    await press('BUSCAR');
    await see('15/03/2027 a 15/03/2027');
    await see('ANA LIMA');
    expect(has('PAULO TAVARES')).toBe(false);
  });

  test('of a visitor has a name in place of the doctors, and needs a specialty', async () => {
    backend.change(501, { record: { visitante: true } });
    await openForm();
    await choose('Cidade', 'Vitória - ES');
    await type('Médico', 'Ana');
    await press('BUSCAR');
    // A name alone doesn't start the search. The empty list of requests shows that no directory of
    // doctors is loaded for a visitor.
    expect([errors(), currentRoute().name, sent('/prestadores')]).toEqual([1, 'AgendaForm', []]);
    await choose('Especialidade', 'Cardiologia');
    await press('BUSCAR');
    await see('ANA LIMA');
    // Their card bears its cooperative in its number alone.
    expect(sent(MARINA).at(-1)?.query).toMatchObject({ singular: '0100' });
  });

  test('in another city begins there, and asks that cooperative', async () => {
    await openForm({ atendimentoOutraCidade: LONDRINA });
    await see('Londrina - PR');
    expect(has('AGENDA ONLINE')).toBe(false);
    await choose('Especialidade', 'Pediatria');
    await press('BUSCAR');
    await see('BEATRIZ NUNES');
    // Matching an array also compares its length, so this proves a single request, made to 0200
    // from the start and not to the card's own cooperative before.
    expect(sent('/prestadores')).toMatchObject([{ query: { singular: '0200' } }]);
    expect(sent(MARINA).at(-1)?.query).toMatchObject({ singular: '0200', codigoIbge: '4113700' });
  });

  test('for another card forgets the doctor chosen for the first, not one who is named', async () => {
    await openForm();
    await choose('Médico', 'PAULO TAVARES');
    await takeRui();
    // The emptied field isn't marked as missing before the next search.
    expect([has('PAULO TAVARES'), errors()]).toEqual([false, 0]);
    await choose('Médico', 'Informar outro médico');
    // Goes back from Rui to Marina, so the field for the name has to outlast a change of card. It
    // belongs to the choice of naming a doctor, not to one card's directory.
    await choose(/Rui Prado/, /Marina Souza Prado/);
    expect(screen.getByLabelText('Informar nome do médico')).toBeVisible();
  });

  test('keeps what was chosen, and loads nothing anew, when the record of that card is renewed', async () => {
    grant('ben_parametrizar_cidades_agenda_medica');
    await openForm();
    await choose('Cidade', 'Vitória - ES');
    await choose('Médico', 'PAULO TAVARES');
    // Counts both lists together; the sum before the renewal is the baseline, and one more request
    // of either kind would break the equality below.
    const asked = () => sent('/prestadores').length + sent('/cidades').length;
    const before = asked();
    const cartoes = backend.world.member(501)?.record.cartoes;
    // The cards come back as new objects with the same numbers. A form that compared objects would
    // take this for a change of card and start over.
    backend.change(501, {
      record: { cartoes: cartoes?.map((cartao) => ({ ...cartao, nomeSocial: 'MARI' })) },
    });
    await act(() => reloadRecord());
    // The new name on the screen proves that the renewed record has arrived. Without this wait the
    // checks below could pass on the old one.
    await see('Mari');
    expect(['Vitória - ES', 'PAULO TAVARES'].filter(has)).toHaveLength(2);
    expect(asked()).toBe(before);
  });

  test.each([
    ['Cidade', CITIES, 'Serra - ES', /cidades$/],
    ['Especialidade', SPECIALTIES, 'PEDIATRIA', /especialidades$/],
    ['Médico', `${AGENDA}/prestadores`, 'CLARA MENDES', /prestadores$/],
  ])('drops the list of "%s" that comes for the former card', async (field, path, own, address) => {
    grant('ben_parametrizar_cidades_agenda_medica');
    const late = { codigo: 1, descricao: 'De Marina', nomePrestador: 'De Marina' };
    // One row serves the three lists: cities and specialties show "descricao", doctors
    // "nomePrestador". A prepared answer is used up by one request, so it goes to Marina's and Rui
    // gets the directory's own.
    backend.answer({ method: 'GET', path, body: [late] });
    // Set before the form opens, so that the first card's request is already held when it goes
    // out.
    const release = holdAnswers(address);
    await openForm();
    // Specialties and doctors are loaded for a city, so one is needed first, except where the list
    // of cities itself is tested.
    if (field !== 'Cidade') await choose('Cidade', 'Vitória - ES');
    // A pattern that fits no address lets Rui's requests through, while Marina's answer waits for
    // its release. It so comes last, and would overwrite Rui's list if it weren't dropped.
    holdAnswers(/nothing more/);
    await takeRui();
    await release();
    await press(field);
    await see(own);
    expect(has('De Marina')).toBe(false);
  });
});

describe('the agendas', () => {
  test('are narrowed by the switches; one booked by phone has dates and no button', async () => {
    // Filters a fixed pair of names, so the result has the same order whatever the order on the
    // screen.
    const doctors = () => ['ANA LIMA', 'IVO REIS'].filter(has);
    await openForm();
    await search('Cardiologia');
    await see('ANA LIMA');
    await press('Tele-atendimento');
    expect(doctors()).toEqual(['ANA LIMA']);
    // Ana offers both, and is in her office too.
    await press('Presencial');
    await see('IVO REIS');
    expect(doctors()).toEqual(['ANA LIMA', 'IVO REIS']);

    // Waiting for the day first matters: by then a request for times would have been sent, so its
    // absence means something.
    await press('IVO REIS');
    await see('Qua. 17 março 2027');
    expect([has('AGENDAR'), sent('/horarios')]).toEqual([false, []]);
  });

  test('offer the times of the chosen kind; another kind clears the choice', async () => {
    await openAgenda('ANA LIMA');
    await press('15 março 2027, 09:30');
    // This hour has gone by on the test's day. The query form is needed, as getByLabelText would
    // throw where nothing is found.
    expect(screen.queryByLabelText('15 março 2027, 08:00')).toBeNull();
    expect(has('17:00')).toBe(false);
    // 09:30 is offered for both kinds, 08:45 for a visit and 17:00 by video. The time chosen
    // before is still listed after the switch, yet no longer chosen, which the toast below proves.
    await press('teleatendimento');
    expect(['08:45', '09:30', '17:00'].filter(has)).toEqual(['09:30', '17:00']);
    await press('AGENDAR');
    expect(toasts()).toEqual(['Selecione um horário']);

    await take('15 março 2027, 17:00');
    await press('CONFIRMAR AGENDAMENTO');
    await see('Agendamento Realizado!');
    // The time fixes the kind here, so it travels in "tipoAtendimento". The flag stays false
    // because the member was not asked.
    expect(sent('/agendar')).toMatchObject([
      { body: { tipoAtendimento: 'TELEATENDIMENTO', teleAtendimento: false } },
    ]);
  });

  test('open at the kind that the list is narrowed to, whatever was chosen before that', async () => {
    const time = (hour: string) => screen.findByLabelText(`15 março 2027, ${hour}`);
    await openAgenda('ANA LIMA');
    await press('15 março 2027, 09:30');
    await press('Voltar');
    // Narrowing changes "tipoInicial", on which the stored choices drop their time and take up the
    // new kind.
    await press('Tele-atendimento');
    await press('ANA LIMA');
    await see('17:00');
    expect(has('08:45')).toBe(false);
    // It was chosen for a visit.
    expect(await time('09:30')).not.toBeChecked();

    await press('presencial');
    await take('15 março 2027, 08:45');
    // From the confirmation, the names are the pages that the presses lead back to, in that order;
    // the loop itself uses their number alone.
    for (const _ of ['AgendaHorarios', 'AgendaDisponibilidade']) await press('Voltar');
    await press('ANA LIMA');
    // The list is narrowed as it was when 08:45 was chosen, so the time is kept, although the kind
    // was switched within the agenda.
    expect(await time('08:45')).toBeChecked();
    await press('Voltar');
    // A second press lifts the narrowing. That too is a change of "tipoInicial", so 08:45 is
    // offered again but not chosen.
    await press('Tele-atendimento');
    await press('ANA LIMA');
    expect(await time('08:45')).not.toBeChecked();
  });

  test('warn of a confirmed appointment with that doctor, and of a recent visit', async () => {
    await openForm();
    await search('Cardiologia');
    await press('ANA LIMA');
    // This warning comes before the times are loaded, so cancelling leaves the member on the list
    // with no request made.
    await see(HELD);
    await press('Cancelar');
    await isAt('AgendaDisponibilidade');
    expect(sent('/horarios')).toEqual([]);

    await press('PAULO TAVARES');
    // The warning of a recent visit comes later than the other one, at the button. Cancelling it
    // keeps the chosen time, so the button can be pressed again at once.
    await take('16 março 2027, 09:00');
    await see(/^Você realizou uma consulta recente com PAULO TAVARES/);
    await press('Cancelar');
    expect(currentRoute().name).toBe('AgendaHorarios');
    await press('AGENDAR');
    await press('Continuar');
    await isAt('AgendaConfirmacao');
  });

  test('of the next days are those from tomorrow on, for who comes back then', async () => {
    await openForm();
    await takeRui();
    await search('Cardiologia');
    await see('ANA LIMA');
    await away(DAY);
    await press('PAULO TAVARES');
    await press('16 março 2027, 09:00');
    // Looks at the last two requests that carry a period, which have to start on the day of the
    // return: 16 March to 15 April, again 30 days.
    const asked = backend.log.filter(({ query }) => query.dataInicial).map(({ query }) => query);
    expect(asked.slice(-2)).toMatchObject(
      Array(2).fill({ dataInicial: '20270316', dataFinal: '20270415' }),
    );
  });

  test('are checked for a return by their first day, however it is written', async () => {
    // The date has hyphens here, unlike in the other answers, and must still reach the check as
    // 20270316.
    const body = [
      { atendimentoId: '1', dataDisponibilidade: '2027-03-16', horaDisponibilidade: '0900' },
    ];
    backend.answer({ method: 'GET', path: `${AGENDA}/horarios`, body });
    await openAgenda('ANA LIMA');
    await see('Ter. 16 março 2027');
    expect(sent('/verificar-retorno')).toMatchObject([{ query: { dataConsulta: '20270316' } }]);
  });

  test.each([
    ['no id', undefined],
    ['the same id', '0'],
  ])('that all have %s are told apart by day and hour', async (_, atendimentoId) => {
    // The middle time shares its day with the first and its hour with the last, so neither part
    // alone can tell it apart.
    const body = ['20270316 0900', '20270316 1000', '20270317 1000'].map((time) => {
      const [dataDisponibilidade, horaDisponibilidade] = time.split(' ');
      return { atendimentoId, dataDisponibilidade, horaDisponibilidade };
    });
    backend.answer({ method: 'GET', path: `${AGENDA}/horarios`, body });
    backend.answer({ method: 'POST', path: `${AGENDA}/agendar`, status: 204 });
    await openAgenda('ANA LIMA');
    await press('16 março 2027, 10:00');
    // getByRole throws when several elements match, so this also proves that no second time is
    // marked as chosen.
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('10:00');
    await press('AGENDAR');
    await press('CONFIRMAR AGENDAMENTO');
    await see('Agendamento Realizado!');
    expect(sent('/agendar')).toMatchObject([
      { body: { horarioAtendimento: '2027-03-16T10:00:00Z' } },
    ]);
  });

  test('that are empty ask for no return check', async () => {
    // Without times there is no first day to check.
    backend.answer({ method: 'GET', path: `${AGENDA}/horarios`, status: 204 });
    await openAgenda('ANA LIMA');
    await see('Nenhum resultado encontrado.');
    expect(sent('/verificar-retorno')).toEqual([]);
  });
});

describe('the confirmation', () => {
  test('takes no tap that was meant for the button before it', async () => {
    await openAgenda('PAULO TAVARES');
    await press('16 março 2027, 09:00');
    // Time stops before the confirmation opens, so that just the steps below move it on: at 799 ms
    // the shield is still there, at 800 ms it is gone.
    await stopTime();
    await press('AGENDAR');
    await see('CONFIRMAR AGENDAMENTO');
    // Also of who taps on, beyond the shield that every page has.
    await advance(799);
    expect(screen.getByTestId('shield')).toBeVisible();
    await advance(1);
    expect(screen.queryByTestId('shield')).toBeNull();
  });

  test('books once, with what is shown; the list turns to that card and month', async () => {
    // A number without digits counts as none, so the first press of the confirming button asks for
    // one instead of booking.
    backend.change(501, { record: { usuario: { celular: '-' } } });
    await openForm();
    await takeRui();
    // The form stays open into the next month.
    phone.clock.set('2027-03-31T23:59:50');
    // Ten seconds before midnight plus twenty gives 00:00:10 on 1 April. The search must start
    // from that day and not from the one on which the form was opened.
    await advance(20_000);
    await search('Cardiologia');
    await press('PAULO TAVARES');
    await take('01 abril 2027, 09:00');
    expect(sent(RUI).at(-1)?.query).toMatchObject({ dataInicial: '20270401', especialidade: '10' });

    await press('Teleconsulta (por vídeo)');
    await press('Receber lembrete de agendamento');
    await press('SMS');
    await press('Notificação no aplicativo');
    await press('CONFIRMAR AGENDAMENTO');
    await type(/^Celular para receber/, '27999990001');
    await press('CONFIRMAR');
    await see('(27) 99999-0001');
    await gone('ALTERAR CELULAR');

    // Holding the answer keeps the booking under way during the second press. A third follows
    // after the success, and the list of bodies below must still have one entry.
    const release = holdAnswers(/agendar/);
    await press('CONFIRMAR AGENDAMENTO');
    await press('CONFIRMAR AGENDAMENTO');
    await release();
    await see('Agendamento Realizado!');
    await press('CONFIRMAR AGENDAMENTO');
    await press('Ok');
    await isAt('AgendaMedica');
    await see('Marcado para às 09:00h');
    expect([/Rui Prado/, 'abril / 2027', 'Telemedicina'].every(has)).toBe(true);
    // Compared as a whole, so an extra field would fail. "tipoAtendimento" is missing because
    // nothing fixed it: undefined values are left out of the JSON, and the kind is told by the
    // flag alone.
    expect(sent(`${RUI}/agendar`).map(({ body }) => body)).toEqual([
      {
        singular: '0100',
        atendimentoId: 'M2-20270401-0900',
        email: 'marina@example.com',
        celular: '27999990001',
        lembretes: ['SMS', 'NOTIFICACAO'],
        horarioAtendimento: '2027-04-01T09:00:00Z',
        teleAtendimento: true,
        nomeMedico: 'PAULO TAVARES',
        tipoIntegracaoAgenda: 'SGA',
        codigoMedico: 'M2',
      },
    ]);
  });

  test('asks for the kind that neither the search nor the time has fixed, and only then', async () => {
    grant('ben_agenda_medica_filtro_tipo_atendimento');
    await openAgenda('PAULO TAVARES');
    await take('16 março 2027, 09:00');
    // This answer is overruled later: once the search fixes a visit, the flag must go out as
    // false.
    await press('Teleconsulta (por vídeo)');
    for (const _ of ['AgendaHorarios', 'AgendaDisponibilidade', 'AgendaForm'])
      await press('Voltar');
    await choose('Atendimento', 'Presencial');
    await press('BUSCAR');
    await press('PAULO TAVARES');
    // No time is pressed again, so the one chosen before the new search must have been kept.
    await press('AGENDAR');
    await see('Tipo de atendimento:');
    await press('CONFIRMAR AGENDAMENTO');
    await see('Agendamento Realizado!');
    expect(sent('/agendar')).toMatchObject([
      { body: { tipoAtendimento: 'PRESENCIAL', teleAtendimento: false } },
    ]);
  });

  test.each([
    ['Tele-atendimento', 'Teleconsulta (por vídeo)', true],
    ['Presencial', 'Presencial', false],
  ])('begins with what the list was narrowed to by "%s"', async (by, kind, teleAtendimento) => {
    await openForm();
    await takeRui();
    await search('Cardiologia');
    await press(by);
    await press('PAULO TAVARES');
    await take('16 março 2027, 09:00');
    // Checked without a press: the narrowing fills in the answer that Paulo's times leave open.
    expect(await screen.findByRole('radio', { name: kind })).toBeChecked();
    await press('CONFIRMAR AGENDAMENTO');
    await see('Agendamento Realizado!');
    expect(sent('/agendar')).toMatchObject([{ body: { teleAtendimento } }]);
  });

  test('keeps what was chosen while the member goes back for another time', async () => {
    await openAgenda('ANA LIMA');
    await take('15 março 2027, 08:45');
    await press('Celular');
    await type(/^Celular para receber/, '27999990001');
    await press('CONFIRMAR');
    await press('Receber lembrete de agendamento');
    await press('SMS');
    await press('Voltar');
    await press('Voltar');
    // The choices are stored under patient, doctor and office, so opening the same doctor again
    // finds them. The booking then joins the new time with the old number and reminder.
    await press('ANA LIMA');
    expect(await screen.findByLabelText('15 março 2027, 08:45')).toBeChecked();
    await take('15 março 2027, 09:30');
    await press('CONFIRMAR AGENDAMENTO');
    await see('Agendamento Realizado!');
    expect(sent('/agendar')).toMatchObject([
      { body: { celular: '27999990001', lembretes: ['SMS'], atendimentoId: 'M1-20270315-0930' } },
    ]);
  });

  test('for another patient has neither the number nor the reminders of the first', async () => {
    await openAgenda('ANA LIMA');
    await take('15 março 2027, 08:45');
    await press('Celular');
    await type(/^Celular para receber/, '27999990001');
    await press('CONFIRMAR');
    await press('Receber lembrete de agendamento');
    await press('SMS');
    for (const _ of ['AgendaHorarios', 'AgendaDisponibilidade', 'AgendaForm', 'AgendaMedica'])
      await press('Voltar');
    await isAt('AgendaMedica');

    await press('Agendar consulta');
    // The card isn't changed this time, so the same doctor is now booked for Marina. "Continuar"
    // passes the warning of the appointment she already has with Ana.
    await search('Cardiologia');
    await press('ANA LIMA');
    await press('Continuar');
    await take('15 março 2027, 09:30');
    await press('CONFIRMAR AGENDAMENTO');
    await see('Agendamento Realizado!');
    expect(sent(`${MARINA}/agendar`)).toMatchObject([
      { body: { celular: '11987654321', lembretes: [] } },
    ]);
  });

  test('whose answer is lost is told as done, and made once', async () => {
    await openAgenda('ANA LIMA');
    await take('15 março 2027, 08:45');
    // The slash matters: without it the pattern would also fit an address that ends in
    // "reagendar".
    loseAnswer(/\/agendar$/);
    await press('CONFIRMAR AGENDAMENTO');
    await see('Agendamento Realizado!');
    await press('Ok');
    await press('Marcado para às 08:45h');
    await press('Reagendar');
    await take('15 março 2027, 09:30', 'REAGENDAR');
    loseAnswer(/reagendar$/);
    await press('CONFIRMAR REAGENDAMENTO');
    await see('Reagendamento Realizado!');
    // One request of each kind and no toast: a lost answer must neither send the booking again nor
    // be told as a failure.
    expect([sent('/agendar').length, sent('/reagendar').length, toasts()]).toEqual([1, 1, []]);
  });

  test('that is taken with a word in place of a record is told as done', async () => {
    await openAgenda('ANA LIMA');
    await take('15 março 2027, 08:45');
    // A plain text with status 200 counts as success, unlike the 202 in a later test.
    backend.answer({ method: 'POST', path: `${AGENDA}/agendar`, status: 200, body: 'Agendado' });
    await press('CONFIRMAR AGENDAMENTO');
    await see('Agendamento Realizado!');
  });

  test('of which nobody can say what became says so until it is read, and is found by a second press', async () => {
    await openAgenda('ANA LIMA');
    await take('15 março 2027, 08:45');
    loseAnswer(/\/agendar$/);
    // The look before the sending gets through.
    backend.answer({ method: 'GET', path: `${AGENDA}/historico`, delay: 1 });
    // Prepared answers are used in turn: the first look at the history succeeds, the one after the
    // lost answer fails, and so the outcome stays unknown.
    backend.answer({ method: 'GET', path: `${AGENDA}/historico`, status: 502 });
    await press('CONFIRMAR AGENDAMENTO');
    await see('Não sabemos se deu certo');
    await press('Ok');
    // The dialog has been read, so no toast repeats it, and the member stays where a second press
    // is possible.
    expect([currentRoute().name, toasts()]).toEqual(['AgendaConfirmacao', []]);
    await press('CONFIRMAR AGENDAMENTO');
    await see('Agendamento Realizado!');
    // The second press finds the booking in the history before it sends anything, hence still one
    // request.
    expect(sent('/agendar')).toHaveLength(1);
  });

  test('of which nobody knows what became turns the agenda to it, also for who has gone back there', async () => {
    await openAgenda('PAULO TAVARES');
    await take('01 abril 2027, 09:00');
    const arrive = holdAnswers(/agendar$/);
    loseAnswer(/\/agendar$/);
    // The look before the sending gets through.
    backend.answer({ method: 'GET', path: `${AGENDA}/historico`, delay: 1 });
    backend.answer({ method: 'GET', path: `${AGENDA}/historico`, status: 502 });
    await press('CONFIRMAR AGENDAMENTO');
    // The request must be out before the member leaves, or the test would cover a booking that was
    // never sent.
    await waitFor(() => expect(sent('/agendar')).toHaveLength(1));
    for (const _ of ['AgendaHorarios', 'AgendaDisponibilidade', 'AgendaForm', 'AgendaMedica'])
      await press('Voltar');
    await see(/^Marina Souza Prado/);
    // The list stands at Marina when the answer is lost. The callback for an unknown outcome has
    // to turn it to Rui and to April, and a toast takes the place of the dialog.
    await arrive();
    await see('Marcado para às 09:00h');
    expect([/^Rui Prado/, 'abril / 2027'].filter(has)).toHaveLength(2);
    expect(toasts()).toEqual([expect.stringContaining('não sabemos se deu certo')]);
  });

  test('of which nobody knew what became says so as the old time vanishes, and closes', async () => {
    await openList();
    await takeRui();
    await press('Marcado para às 13:30h');
    await press('Reagendar');
    await press('Continuar');
    await take('02 abril 2027, 14:30', 'REAGENDAR');
    const arrive = holdAnswers(/reagendar$/);
    loseAnswer(/reagendar$/);
    await press('CONFIRMAR REAGENDAMENTO');
    await waitFor(() => expect(sent('/reagendar')).toHaveLength(1));
    // Being offline keeps the app from looking up what became of the move once its answer is lost.
    act(() => phone.set({ online: false }));
    await arrive();
    await see('Não sabemos se deu certo');
    // Back online, the appointment turns out to have moved. The page closes with its dialog
    // unread, so the message goes on as a toast.
    act(() => phone.set({ online: true }));
    await isAt('AgendaMedica');
    expect(toasts()).toEqual([
      'Não sabemos se o reagendamento para 02/04/2027 às 14:30h deu certo. Confira na sua agenda.',
    ]);
  });

  test('refused to who has an appointment there by now leads back to the warning', async () => {
    await openAgenda('ANA LIMA');
    await take('15 março 2027, 08:45');
    const body = [{ atendimentoId: 'late', status: 'CONFIRMADO' }];
    // Three looks at the history are served with the new appointment, set up after the agenda was
    // opened so that the warning doesn't come too early.
    backend.answer({ method: 'GET', path: `${AGENDA}/historico`, body, times: 3 });
    refuse('agendar', 'AON-8');
    await press('CONFIRMAR AGENDAMENTO');
    await press('OK');
    await press('Voltar');
    await see(HELD);
  });

  test('of a time that somebody else has taken leads back to times without it', async () => {
    await openAgenda('ANA LIMA');
    await take('15 março 2027, 08:45');
    const slot = { dataDisponibilidade: '20270315', horaDisponibilidade: '0930' };
    const body = [{ ...slot, atendimentoId: 'free', tipoAtendimento: null }];
    // Prepared after the first list was shown, so it answers the reload that follows the refusal.
    backend.answer({ method: 'GET', path: `${AGENDA}/horarios`, body });
    refuse('agendar', 'AON-8');
    await press('CONFIRMAR AGENDAMENTO');
    await press('OK');
    await press('Voltar');
    await see('09:30');
    expect(has('08:45')).toBe(false);
  });

  test('takes neither "accepted" for a booking, nor a time that passed meanwhile', async () => {
    backend.answer({ method: 'POST', path: `${AGENDA}/agendar`, status: 202, body: {} });
    await openAgenda('ANA LIMA');
    await take('15 março 2027, 08:45');
    await press('CONFIRMAR AGENDAMENTO');
    await waitFor(() => expect(toasts()).toHaveLength(1));

    // Twenty minutes take the clock past 08:45, so the second press must end in the message about
    // a past time and not in a booking.
    await advance(20 * 60_000);
    await press('CONFIRMAR AGENDAMENTO');
    await see('Não foi possível agendar');
    expect(['Este horário já passou.', 'Agendamento Realizado!'].map(has)).toEqual([true, false]);
  });

  test('fails in a toast for who has left, which a second try takes back', async () => {
    await openAgenda('ANA LIMA');
    await take('15 março 2027, 08:45');
    // Holds the look at the history that comes before the sending, so the member has left by the
    // time the booking fails.
    const release = holdAnswers(/historico/);
    backend.answer({ method: 'POST', path: `${AGENDA}/agendar`, status: 500 });
    await press('CONFIRMAR AGENDAMENTO');
    await back();
    await release();
    await waitFor(() => expect(toasts()).toHaveLength(1));
    expect(currentRoute().name).toBe('AgendaHorarios');
    await press('AGENDAR');
    await press('CONFIRMAR AGENDAMENTO');
    await see('Agendamento Realizado!');
    // The success also has to remove the toast of the first failure.
    expect(toasts()).toEqual([]);
  });

  test('leaves the old time on no screen when the member went back before the answer', async () => {
    phone.clock.set('2027-03-30T08:30');
    await openList();
    await takeRui();
    await press('Marcado para às 13:30h');
    await press('Reagendar');
    await see(HELD);
    await press('Continuar');
    await take('02 abril 2027, 14:30', 'REAGENDAR');
    const release = holdAnswers(/reagendar/);
    await press('CONFIRMAR REAGENDAMENTO');
    await back();
    await isAt('AgendaHorarios');
    // The agenda was open to move an appointment whose old time is now gone, so the answer closes
    // it and leads to the list.
    await release();

    await isAt('AgendaMedica');
    await see('Marcado para às 14:30h');
    expect(toasts()).toEqual(['Reagendamento para 02/04/2027 às 14:30h realizado com sucesso!']);
  });

  test('of a video consultation that only a flag tells of moves and cancels it as one', async () => {
    await openAgenda('PAULO TAVARES');
    // Paulo's times name no kind, so the booking tells of the video by its flag alone, and the
    // move has to derive the kind from that.
    await take('16 março 2027, 09:00');
    await press('Teleconsulta (por vídeo)');
    await press('CONFIRMAR AGENDAMENTO');
    await press('Ok');
    await press('Marcado para às 09:00h');
    await press('Reagendar');
    await take('18 março 2027, 10:00', 'REAGENDAR');
    await see('Teleatendimento');
    await press('CONFIRMAR REAGENDAMENTO');
    await press('Ok');
    await press('Marcado para às 10:00h');
    await see('Telemedicina');
    await press('Cancelar');
    await press('Confirmar cancelamento');
    // The cancelled appointment is the moved one, so this shows that the flag outlasted the move.
    await waitFor(() => expect(sent('/cancelar')).toMatchObject([{ body: BY_VIDEO }]));
    expect(sent('/reagendar')).toMatchObject([
      { body: { tipoAtendimento: 'TELEATENDIMENTO', agendaCancelamento: BY_VIDEO } },
    ]);
  });

  test('moves an appointment after a refusal, without the reminders switched off', async () => {
    refuse('reagendar', 'AON-8');
    await openList();
    await takeRui();
    await press('Marcado para às 13:30h');
    await press('Reagendar');
    await see(HELD);
    await press('Continuar');
    await take('17 março 2027, 14:30', 'REAGENDAR');
    // Switches the reminders on, ticks SMS and switches them off again. The ticked SMS must not be
    // sent: the body below has an empty list.
    await press('Receber lembrete de agendamento');
    await press('SMS');
    await press('Receber lembrete de agendamento');
    await press('CONFIRMAR REAGENDAMENTO');
    await see('Não foi possível reagendar');
    await press('OK');

    await press('CONFIRMAR REAGENDAMENTO');
    await see('Reagendamento realizado com sucesso!');
    // Not by "Ok": every way back leads to the list, and to the new time.
    await back();
    await waitFor(() => expect(has('Reagendamento realizado com sucesso!')).toBe(false));
    await back();
    await isAt('AgendaMedica');
    await see('Marcado para às 14:30h');
    expect(has('Marcado para às 13:30h')).toBe(false);
    // Takes the last request, as the refused one was sent too. The old time goes back as the
    // record had it, with its offset, since it serves to find the appointment; "codigoConselho" is
    // added to the new time for a move.
    expect(sent(`${RUI}/reagendar`).at(-1)?.body).toMatchObject({
      singular: '0100',
      agendaCancelamento: {
        atendimentoId: 'A3',
        horarioAtendimento: '2027-03-16T13:30:00-03:00',
        teleAtendimento: false,
      },
      agenda: { atendimentoId: 'M4-20270317-1430', codigoConselho: '1237', lembretes: [] },
    });
  });
});
