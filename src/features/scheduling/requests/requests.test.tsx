/*
 * Runs the scheduling screens in the whole app, against a simulated backend and phone, and judges
 * them by what is on screen, which calls were logged and what was announced. The helpers build on
 * one another: the list opens first, then the form, then a request to one doctor. Answers can be
 * queued, held back, lost or rewritten, which lets a test decide what the member does while a call
 * is under way. Such preparation has to come before the call that it is meant for, and after any
 * earlier call to the same path that should be answered normally.
 */
import { sendings } from '@/core/session';
import { HOUR } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import {
  act,
  advance,
  away,
  backend,
  choose,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  loseAnswer,
  open,
  phone,
  press,
  pressBeside,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';

const MARINA = '01000000000123458';
const RUI = '01000000000678905';
/**
 * The paths are patterns: the part in braces stands for the value in a real call, and the log
 * shows the real one.
 */
const M = '/agenda/app/v1/agenda-medica';
const CHECK = '/sga/app/v1/atendimentos/verificaSolAtendMobile';
const PATIENT = `${M}/beneficiario/gravaBeneficiario/{cartao}`;
const OPEN = `${M}/agendamento/cadastrarAtendimento/{cartao}`;
const CANCEL = '/sga/app/v1/solicitacoes-atendimento/cancelarAtendimentoMobile/{id}';

/**
 * Finds calls by a part of their path, in the order they were made. A call counts as soon as it is
 * logged, even while its answer is held back, and failed tries count too.
 */
const sent = (name: string) => backend.log.filter(({ path }) => path.includes(name));
const gone = (text: string | RegExp) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

async function openList() {
  await renderApp('AgendaOnline', { as: 'marina' });
  await screen.findByText('Cardiologia');
}

async function openForm() {
  await openList();
  await press('SOLICITAR AGENDA');
  await choose('Cidade', 'VITÓRIA - ES');
  // The button is busy while the specialties load, so a form that is ready to be filled in is
  // recognised by it.
  await screen.findByRole('button', { name: 'BUSCAR', busy: false });
}

async function sendTo(doctor: RegExp) {
  await press(doctor);
  await press('SOLICITAR AGENDA');
  await type('Conte o que está sentindo', 'Manchas no braço');
  await press('ENVIAR');
}

/**
 * The hook runs after the search and before the doctor is asked. An answer queued there is not
 * used up by the list that openList loads.
 */
async function askDermatologist(prepare = () => {}) {
  await openForm();
  await choose('Especialidade', 'DERMATOLOGIA');
  await press('BUSCAR');
  prepare();
  await sendTo(/^Clara Nogueira/);
}

/** Asks a doctor. The answer to that call stays on its way until what this returns is called. */
async function askSlowly(call: string) {
  // The hold is placed before anything is pressed, and the call is awaited in the log. The caller
  // may then rely on the request being under way.
  const release = holdAnswers(new RegExp(call));
  await askDermatologist();
  await waitFor(() => expect(sent(call)).toHaveLength(1));
  return release;
}

describe('the list', () => {
  it("shows each card's requests from one answer, and no way into a cancelled one", async () => {
    await openList();
    expect(screen.getByText('3/3')).toBeTruthy();
    expect(screen.getByText('Agendamento cancelado pelo cliente.')).toBeTruthy();
    expect(screen.getByRole('button', { name: /Cardiologia/ })).toBeTruthy();
    expect(screen.queryByRole('button', { name: /Dermatologia/ })).toBeNull();

    await choose(/Marina/i, /Rui/i);
    expect(screen.getByText('Consulta confirmada')).toBeTruthy();
    expect(screen.queryByText('Cardiologia')).toBeNull();
    // Switching the card filters what is already there; a second call would mean that the list was
    // loaded again.
    expect(sent('listConsultaAgenda')).toHaveLength(1);
  });

  it('is asked for anew on the way back: the offices answer at any time', async () => {
    await openList();
    await press('Cardiologia');
    const path = `${M}/consulta/listConsultaAgenda/{cartao}`;
    // Queued after the first load, which would otherwise have used it up.
    backend.answer({ method: 'GET', path, body: {} });
    await press('Voltar');
    await screen.findByText('No momento não existem consultas para acompanhar.');
  });
});

describe('a notification', () => {
  // The id is a text here, though it is a number in answers. With a start at 14:30 and a reminder
  // of 30, the event ends at 15:30 and its alarm is at 14:00.
  const PUSH = {
    page: 'AgendaOnlineTabsPage',
    cdInternoAtendimento: '9005',
    data: '2027-03-05',
    hora: '14:30',
    lembrete: '30',
    mensagem: 'Consulta de pediatria',
    local: 'Rua Sete',
  };
  const tap = (pushed = PUSH) => act(async () => void phone.emit('push.onOpened', pushed));

  it("opens a dependant's request under their card, and fills the account's calendar once", async () => {
    // The account's main calendar, whose title equals its source, stands second on purpose: taking
    // simply the first one would save to the wrong calendar.
    phone.answer('calendar.calendars', [
      { id: 'work', title: 'Trabalho', source: 'marina@example.com' },
      { id: 'own', title: 'marina@example.com', source: 'marina@example.com' },
    ]);
    await renderApp(undefined, { as: 'marina' });
    await tap();
    await screen.findByText(/Você será avisado com 1 hora de antecedência/);
    await press('OK');
    await screen.findByText('Fernanda Leal');
    expect(sent('recuperarDadosAgenda')[0]?.path).toContain(RUI);
    // Once it is confirmed, the other answers are of no interest.
    expect(screen.queryByText('Gustavo Reis')).toBeNull();

    await press('Voltar');
    await waitFor(() => expect(sent('listConsultaAgenda')).toHaveLength(2));
    // Leaves time for the same notification to be handled twice, which would open the details
    // again or save a second event.
    await advance(1000);
    expect(currentRoute().name).toBe('AgendaOnline');
    expect(phone.calls('calendar.save').map(({ args }) => args[0])).toEqual([
      expect.objectContaining({ title: PUSH.mensagem, place: PUSH.local, calendarId: 'own' }),
    ]);

    // Another hour makes it another event, so the guard against repeats must not swallow it.
    await tap({ ...PUSH, hora: '16:00' });
    await isAt('AgendaDetails');
    expect(phone.calls('calendar.save')).toHaveLength(2);
  });

  // Both cases end without an event id, and the message that promises a reminder is shown for an
  // id alone. The details still have to open.
  it.each([
    ['access is refused', () => phone.answer('calendar.access', false)],
    ['saving fails', () => phone.fail('calendar.save', 'failed')],
  ])('promises no reminder when %s', async (_, prepare) => {
    prepare();
    await renderApp(undefined, { as: 'marina' });
    await tap();
    await screen.findByText('Fernanda Leal');
    expect(phone.calls('alerts.show')).toEqual([]);
  });
});

describe('the form', () => {
  it('takes a name of three letters in place of a specialty, for one doctor', async () => {
    await openForm();
    await press('BUSCAR');
    // Specialty and doctor share the rule that one of them is needed, so the message appears under
    // both.
    expect(await screen.findAllByText('Informar ao menos um dos campos')).toHaveLength(2);
    await type('Médico', ' AN ');
    await screen.findByText('Informar ao menos 3 caracteres');

    // The signs & and = would break the query apart if the name were not encoded. No specialty was
    // chosen, so none may appear in the query.
    await type('Médico', 'A&b=c');
    await press('BUSCAR');
    await waitFor(() => expect(sent('listMedicos')).toHaveLength(1));
    expect(sent('listMedicos')[0]?.query).toEqual({
      cdCidade: '7',
      cdEstado: '8',
      nomeMedico: 'A&b=c',
    });

    await press('Voltar');
    // These letters match two doctors. Without a specialty the limit is 1, so the second press
    // brings a warning instead of a tick.
    await type('Médico', 'AND');
    await press('BUSCAR');
    await press(/^Júlia Andrade/);
    await press(/^Fernanda Leal/);
    expect(toasts()).toContain('Você pode selecionar até 1 médico');
    await press('SOLICITAR AGENDA');
    await press('ENVIAR');
    await press('OK');
    // A request without a specialty goes by this general title in the list, and its details leave
    // the specialty out.
    await press('Consulta');
    await screen.findByText('Ainda não existe retorno para este agendamento');
    expect(screen.queryByText('Especialidade:')).toBeNull();
  });

  // The first row uses the backend's own refusal, hence no status. In the second a 200 is queued,
  // which must count as a denial because the check takes 204 for its yes.
  it.each([
    [
      'a request that stands',
      'CARDIOLOGIA',
      undefined,
      '\n\nJá existe uma solicitação para esta especialidade.',
    ],
    ['any other yes than 204', 'DERMATOLOGIA', 200, ''],
  ])('waits for the check, and clears a specialty denied by %s', async (...denial) => {
    const [, specialty, status, reason] = denial;
    await openForm();
    if (status) backend.answer({ method: 'GET', path: CHECK, status });
    // The check starts when the specialty is chosen, so the hold comes first. The search is then
    // pressed while the check is still open, and has to wait for it.
    const release = holdAnswers(/verificaSol/);
    await choose('Especialidade', specialty);
    await press('BUSCAR');
    await release();
    await screen.findByText(
      `Não é possível realizar agendamentos com a especialidade ${specialty}${reason}`,
    );
    await press('OK');
    await gone(specialty);
    expect(currentRoute().name).toBe('SolicitarAgendaForm');
  });

  it('lets no late refusal clear a newer choice, and no failed check stop a search', async () => {
    await openForm();
    // Holds the check of the first specialty alone. The 500 is queued once that call is logged, so
    // it goes to the second one. When the refusal of the first arrives, the specialty has changed:
    // it must neither clear the field nor show an alert, and the failed second check must let the
    // search through.
    const release = holdAnswers(/cdEspecialidade=31/);
    await choose('Especialidade', 'CARDIOLOGIA');
    await waitFor(() => expect(sent('verificaSol')).toHaveLength(1));
    backend.answer({ method: 'GET', path: CHECK, status: 500 });
    await choose('Especialidade', 'ORTOPEDIA');
    await waitFor(() => expect(sent('verificaSol')).toHaveLength(2));
    await release();
    await press('BUSCAR');
    await screen.findByText('Eduardo Pires');
    expect(phone.calls('alerts.show')).toEqual([]);
  });

  // In the first row the other list has the city under number 70 with the same public code, so 70
  // is asked for. In the second no entry bears a code, and number, state and name must all agree:
  // one entry has the number 7 but another name, the other has number 8, so the choice is cleared.
  it.each([
    ['finds the city by its public code in', { txCodigoIbge: '3205309', cdCidade: 70 }, '70'],
    ['takes no other city of the same number from', { txCidade: 'SERRA', cdCidade: 8 }, undefined],
  ])("%s another card's list", async (_, itsOwn, found) => {
    const path = `${M}/agendamento/listCidades/{cartao}`;
    const city = { cdCidade: 7, cdEstado: 8, txCidade: 'VITÓRIA', txSiglaEstado: 'ES' };
    const another = { ...city, txCidade: 'ARACRUZ' };
    // Queued answers to one path are used in order: this one for the first card, the next for the
    // card chosen afterwards.
    backend.answer({ method: 'GET', path, body: [{ ...city, txCodigoIbge: '3205309' }] });
    backend.answer({ method: 'GET', path, body: [another, { ...city, ...itsOwn }] });
    await openForm();
    await choose(/Marina/i, /Rui/i);
    if (found)
      await waitFor(() =>
        expect(sent('listEspecialidades').at(-1)?.query).toMatchObject({ cdCidade: found }),
      );
    else await gone('VITÓRIA - ES');
  });

  it('checks the specialty again for another card', async () => {
    await openForm();
    await choose('Especialidade', 'PEDIATRIA');
    await choose(/Marina/i, /Rui/i);
    await screen.findByText('Especialidade negada.');
    // The same specialty stays chosen, but the check depends on the card: it passes for the first
    // and is refused for the second.
    expect(sent('verificaSol').map(({ query }) => query.txMatricula)).toEqual([MARINA, RUI]);
  });
});

describe('sending', () => {
  it("makes one request of two presses, in the dependant's name", async () => {
    await openForm();
    await choose(/Marina/i, /Rui/i);
    await choose('Especialidade', 'DERMATOLOGIA');
    await press('BUSCAR');
    await screen.findByText('Clara Nogueira');
    await press('SOLICITAR AGENDA');
    expect(toasts()).toEqual(['Escolha pelo menos 1 médico para enviar a solicitação']);

    await press(/^Lívia Tavares/);
    // Keeps the sending at its first step, so that the button can be pressed again while it is
    // busy. That press must not open the sheet.
    const release = holdAnswers(/gravaBeneficiario/);
    await sendTo(/^Clara Nogueira/);
    await press('Enviando');
    expect(screen.queryByText('ENVIAR')).toBeNull();
    await release();
    await screen.findByText(/disponibilizar uma data.\s+Protocolo 9007$/);

    // The patient is the dependant, while the device token remains that of the account's holder.
    expect(sent('cadastrarAtendimento').map(({ body }) => body)).toEqual([
      expect.objectContaining({
        cdBeneficiario: RUI,
        txDeviceToken: MARINA,
        cdEspecialidade: 32,
        txComentario: 'Manchas no braço',
        txTelefone: '11987654321',
      }),
    ]);
    // The doctor ticked last comes first, because the ticks are read in the order of the list.
    expect(sent('cadastrarAgendamento')[0]?.body).toMatchObject({
      cdAtendimento: 9007,
      medicosMobileVOs: [
        { txNomeCooperado: 'CLARA NOGUEIRA' },
        { txNomeCooperado: 'LÍVIA TAVARES' },
      ],
    });
    await press('OK');
    await isAt('AgendaOnline');
    await screen.findByText('0/2');
  });

  // The name changes in later answers, and with it the key of that doctor. After the absence the
  // list is renewed beneath the open sheet: 2 asked and 1 ticked in the first row, 1 and 0 in the
  // second. The old key stays in the draft, so the sheet remains open until the press brings the
  // warning.
  it.each([
    ['one of two doctors', [/^Lívia Tavares/, /^Clara Nogueira/]],
    ['the only doctor', [/^Clara Nogueira/]],
  ])('asks nobody where %s has gone from the list meanwhile', async (_, doctors) => {
    await openForm();
    await choose('Especialidade', 'DERMATOLOGIA');
    await press('BUSCAR');
    for (const doctor of doctors) await press(doctor);
    await press('SOLICITAR AGENDA');
    await screen.findByText('ENVIAR');
    backend.rewrite = (answer) =>
      answer && JSON.parse(JSON.stringify(answer).replaceAll('CLARA NOGUEIRA', 'SARA NOGUEIRA'));
    await away(2 * HOUR);
    await press('ENVIAR');
    await waitFor(() =>
      expect(toasts()).toEqual(['A lista de médicos mudou. Confira a sua escolha.']),
    );
    await screen.findByRole('checkbox', { name: /^Sara Nogueira/, checked: false });
    expect(sent('gravaBeneficiario')).toEqual([]);
  });

  it('for another patient begins anew, and finds what was written for the first again', async () => {
    const ask = async (specialty: string) => {
      await choose('Especialidade', specialty);
      await press('BUSCAR');
      await screen.findByText('Clara Nogueira');
    };
    // A function, because the sheet is opened several times and the field has to be read anew.
    const complaint = () => screen.getByLabelText('Conte o que está sentindo').props.value;

    await openForm();
    await ask('DERMATOLOGIA');
    await press(/^Clara Nogueira/);
    await press('SOLICITAR AGENDA');
    await type('Conte o que está sentindo', 'Manchas no braço');
    // Closes the sheet without sending. What was typed must already be in the draft by then.
    await pressBeside();
    await gone('ENVIAR');

    await press('Voltar');
    await choose(/Marina/i, /Rui/i);
    await press('BUSCAR');
    await press(/^Lívia Tavares/);
    // The same doctor is in this patient's list too, but ticks are kept by card.
    expect(screen.getByRole('checkbox', { name: /^Clara Nogueira/ })).not.toBeChecked();
    await press('SOLICITAR AGENDA');
    expect(complaint()).toBe('');
    await pressBeside();
    await gone('ENVIAR');

    await press('Voltar');
    await choose(/Rui/i, /Marina/i);
    await press('BUSCAR');
    await screen.findByRole('checkbox', { name: /^Clara Nogueira/, checked: true });
    await press('SOLICITAR AGENDA');
    expect(complaint()).toBe('Manchas no braço');
  });

  it('asks a doctor once who is pressed for again while the first press hangs, and another one too', async () => {
    const again = async () => {
      await press('SOLICITAR AGENDA');
      await press('ENVIAR');
    };

    // The first request hangs after its patient was saved. Pressing again for the same doctor,
    // with the same words, must add nothing; changing the doctor makes a new request. That is why
    // two patient saves are awaited after three presses, and why two alerts and two calls to
    // doctors are all there may be.
    const release = await askSlowly('cadastrarAtendimento');
    await press('Voltar');
    await press('BUSCAR');
    // Placed now that the first request has passed this step, so it catches the later one alone.
    const releaseLater = holdAnswers(/gravaBeneficiario/);
    await again();
    await press('Voltar');
    await press('BUSCAR');
    await press(/^Clara Nogueira/);
    await press(/^Lívia Tavares/);
    await again();
    await waitFor(() => expect(sent('gravaBeneficiario')).toHaveLength(2));
    await release();
    await press('OK');
    await releaseLater();
    await press('OK');

    expect(phone.calls('alerts.show')).toHaveLength(2);
    expect(sent('cadastrarAgendamento').map(({ body }) => body)).toMatchObject([
      { medicosMobileVOs: [{ txNomeCooperado: 'CLARA NOGUEIRA' }] },
      { medicosMobileVOs: [{ txNomeCooperado: 'LÍVIA TAVARES' }] },
    ]);
  });

  describe('leaves for the next request, once it has arrived,', () => {
    const CLARA = { name: /^Clara Nogueira/, checked: true };

    /** Goes on to the next one while the first is on its way. */
    async function sendFirst() {
      const release = await askSlowly('cadastrarAtendimento');
      await press('Voltar');
      await press('BUSCAR');
      // The tick is still there because a draft keeps its content until the request arrives; what
      // departed is merely noted beside it.
      await screen.findByRole('checkbox', CLARA);
      return async () => {
        await release();
        await press('OK');
      };
    }

    async function expectNext(txComentario: string, txNomeCooperado: string) {
      await press('ENVIAR');
      // The sheet is open already. Index 1 below is the second request, the first having been
      // logged by sendFirst.
      await waitFor(() => expect(sent('cadastrarAgendamento')).toHaveLength(2));
      expect(sent('cadastrarAtendimento')[1]?.body).toMatchObject({ txComentario });
      expect(sent('cadastrarAgendamento')[1]?.body).toMatchObject({
        medicosMobileVOs: [{ txNomeCooperado }],
      });
    }

    // The doctors differ from those that departed, so a next request is begun. The words are the
    // same as before and are dropped, which leaves an empty comment.
    it('the doctor who was ticked for it, without the words of the first', async () => {
      const arrive = await sendFirst();
      await press(CLARA.name);
      await press(/^Lívia Tavares/);
      await arrive();
      await press('SOLICITAR AGENDA');
      await expectNext('', 'LÍVIA TAVARES');
    });

    // Here the words differ, which is enough to begin a next request. The tick is kept with them
    // although the doctor is the same.
    it('what was written for it, with its doctor', async () => {
      const arrive = await sendFirst();
      await press('SOLICITAR AGENDA');
      await type('Conte o que está sentindo', 'Febre');
      await arrive();
      await expectNext('Febre', 'CLARA NOGUEIRA');
    });

    // Neither doctors nor words differ from what departed, so the draft ends on arrival. With no
    // doctors left in it the open sheet closes by itself, and the way back to the list is free.
    it('nothing where nothing was begun, nor a form that would ask nobody', async () => {
      const arrive = await sendFirst();
      await press('SOLICITAR AGENDA');
      await arrive();
      await gone('ENVIAR');
      expect(screen.queryByRole('checkbox', CLARA)).toBeNull();
      await press('Voltar');
      await press('Voltar');
      await isAt('AgendaOnline');
    });
  });

  // The second patient's sheet stays open while the first one's request arrives. The arrival
  // touches the draft of its own card, so the words typed here are still there to send.
  it('takes nothing of what is written for another patient meanwhile', async () => {
    const release = await askSlowly('cadastrarAgendamento');
    await press('Voltar');
    await choose(/Marina/i, /Rui/i);
    await press('BUSCAR');
    await press(/^Lívia Tavares/);
    await press('SOLICITAR AGENDA');
    await type('Conte o que está sentindo', 'Febre');
    await release();
    await press('OK');
    await press('ENVIAR');
    await waitFor(() =>
      expect(sent('cadastrarAtendimento').map(({ body }) => body)).toMatchObject([
        { cdBeneficiario: MARINA, txComentario: 'Manchas no braço' },
        { cdBeneficiario: RUI, txComentario: 'Febre' },
      ]),
    );
  });

  it('holds who leaves while it is on its way, and says so no longer than that', async () => {
    const release = await askSlowly('gravaBeneficiario');
    // A switch of contract waits for its later steps, too.
    expect(sendings.isUnderWay()).toBe(true);
    const isSaid = () => toasts().some((text) => text.startsWith('O envio ainda não terminou'));
    await open('Home');
    // Both are checked at once: the message is shown and the member is still on the screen they
    // tried to leave.
    expect([isSaid(), currentRoute().name]).toEqual([true, 'SolicitarAgendaSelecao']);
    await release();
    await screen.findByText('Solicitação de agenda enviada!');
    expect(isSaid()).toBe(false);
  });

  it('that fails after the member has gone on takes them nowhere', async () => {
    const release = await askSlowly('gravaBeneficiario');
    // Two failures in a row without a reason end the attempt. They are queued while the patient's
    // save is held, before the request is opened.
    backend.answer({ method: 'POST', path: OPEN, status: 500, times: 2 });
    await press('Voltar');
    await release();
    await screen.findByText('Não foi possível solicitar agendamento, tente novamente');
    expect(currentRoute().name).toBe('SolicitarAgendaForm');
  });

  it('goes on after four failures to save the patient, and takes the code 2 for a yes', async () => {
    // Four failures leave the fifth try to succeed. The rewrite sets the code 2 just in bodies
    // that carry a request number, where it counts as success; in the answer to a confirmation it
    // is a refusal.
    backend.answer({ method: 'POST', path: PATIENT, status: 500, times: 4 });
    backend.rewrite = (body) =>
      (body as { cdAtendimento?: number }).cdAtendimento
        ? { ...(body as object), cdRetorno: 2 }
        : body;
    await askDermatologist();
    await screen.findByText('Solicitação de agenda enviada!');
  });

  it('stops at the fifth', async () => {
    backend.answer({ method: 'POST', path: PATIENT, status: 500, times: 5 });
    await askDermatologist();
    await waitFor(() =>
      expect(toasts()).toEqual([expect.stringMatching(/^Não foi possível salvar/)]),
    );
    // Without a saved patient no request may be opened.
    expect(sent('cadastrarAtendimento')).toEqual([]);
  });

  it('stops at the first that takes long', async () => {
    backend.answer({ method: 'POST', path: PATIENT, status: 500 });
    const release = await askSlowly('gravaBeneficiario');
    // Moves the clock by 15 seconds while the first answer is held. The failure then looks slow
    // and is not tried again, as the single logged call shows.
    phone.clock.set(clock.now() + 15_000);
    await release();
    await waitFor(() =>
      expect(toasts()).toEqual([expect.stringMatching(/^Não foi possível salvar/)]),
    );
    expect(sent('gravaBeneficiario')).toHaveLength(1);
  });

  it('asks nothing again that was refused with a reason', async () => {
    // An error that brings its own message is shown in those words and not tried again. The part
    // of the path below covers both later calls, opening the request and asking the doctors.
    const body = { errorCode: 'AGE-1', errorMessage: 'Cadastro em atualização' };
    backend.answer({ method: 'POST', path: PATIENT, status: 500, body });
    await askDermatologist();
    await waitFor(() => expect(toasts()).toEqual(['Cadastro em atualização']));
    expect(sent('agendamento/cadastrar')).toEqual([]);
  });

  // The refusals come as a return code, as a number or as a text, or as an error with a reason.
  // Two bare failures give the general message. In every row the doctors are not asked, the form
  // keeps its specialty, and no toast repeats what the screen says.
  it.each([
    [{ body: { cdRetorno: 1, txRetorno: 'Em carência' } }, 'Em carência'],
    [{ body: { cdRetorno: '1', txRetorno: 'Em análise' } }, 'Em análise'],
    [{ status: 500, body: { errorCode: 'AGE-2', errorMessage: 'Sem vagas' } }, 'Sem vagas'],
    [{ status: 502, times: 2 }, 'Não foi possível solicitar agendamento, tente novamente'],
  ])('tells of %j, and returns to the form as it was', async (answer, text) => {
    backend.answer({ method: 'POST', path: OPEN, ...answer });
    await askDermatologist();
    await screen.findByText(text);
    await act(async () => void fireEvent.press(screen.getByText('Voltar')));
    await isAt('SolicitarAgendaForm');
    expect(screen.getByText('DERMATOLOGIA')).toBeTruthy();
    expect(sent('cadastrarAgendamento')).toEqual([]);
    expect(toasts()).toEqual([]);
  });
});

it('goes on with what was written after a refusal, and with the number of that day', async () => {
  const own = (celular: string) => backend.change(501, { record: { usuario: { celular } } });
  own('+55 27 99999-1111');
  backend.answer({ method: 'POST', path: OPEN, body: { cdRetorno: 1, txRetorno: 'Sem vagas' } });
  await askDermatologist();
  await screen.findByText('Sem vagas');
  // The country code and the punctuation are gone from the number that is sent.
  expect(sent('cadastrarAtendimento')[0]?.body).toMatchObject({ txTelefone: '27999991111' });
  await act(async () => void fireEvent.press(screen.getByText('Voltar')));
  own('27999992222');
  // The absence has the member's record loaded again. The draft kept the complaint but not the
  // number, as that was left unchanged when it was sent; so the sheet shows the old words with the
  // new number.
  await away(2 * HOUR);
  await press('BUSCAR');
  await press('SOLICITAR AGENDA');
  await screen.findByDisplayValue('Manchas no braço');
  await screen.findByDisplayValue('(27) 9 9999-2222');
});

describe('a lost answer', () => {
  // The backend has done the work, but the app doesn't hear of it. Whichever of the three steps it
  // happens to, the member is told of success and the doctors are asked once.
  it.each(['gravaBeneficiario', 'cadastrarAtendimento', 'cadastrarAgendamento'])(
    'to %s leaves one request, which is told as sent',
    async (call) => {
      loseAnswer(new RegExp(call));
      await askDermatologist();
      await screen.findByText('Solicitação de agenda enviada!');
      await press('OK');
      await screen.findByText('0/1');
      expect(sent('cadastrarAgendamento')).toHaveLength(1);
    },
  );

  it('that comes too late for the first look does not ask the doctors twice', async () => {
    loseAnswer(/cadastrarAgendamento/);
    // After the lost answer the app looks in the list of requests to see whether it got through.
    // An empty list is queued for that look, so the request seems not to have arrived and the
    // failure is shown.
    await askDermatologist(() =>
      backend.answer({
        method: 'GET',
        path: `${M}/consulta/listConsultaAgenda/{cartao}`,
        body: {},
      }),
    );
    await screen.findByText('Não foi possível solicitar agendamento, tente novamente');
    await act(async () => void fireEvent.press(screen.getByText('Voltar')));
    await isAt('SolicitarAgendaForm');

    // Nothing has to be chosen or described again.
    await press('BUSCAR');
    await screen.findByRole('checkbox', { name: /^Clara Nogueira/, checked: true });
    await press('SOLICITAR AGENDA');
    await screen.findByDisplayValue('Manchas no braço');
    // The second try goes on with the request that was opened before. This time it is found, so
    // the log still shows one call to the doctors.
    await press('ENVIAR');
    await screen.findByText('Solicitação de agenda enviada!');
    expect(sent('cadastrarAgendamento')).toHaveLength(1);
  });
});

describe('the details', () => {
  async function acceptFirst() {
    await openList();
    await press('Cardiologia');
    await screen.findByText('A clínica não tem agenda disponível');
    // Several proposals may begin with these words, so the full text of the first is read and
    // pressed.
    await press(screen.getAllByText(/^Data proposta/)[0]?.props.children);
    await screen.findByText(/^Ana Lima\s+Em: \d\d\/\d\d\/\d{4} às \d\d:30$/);
    await press('Confirmar');
  }

  async function cancel() {
    await press('Cancelar agendamento');
    // The question names the specialty and the patient, which ties this helper to one request of
    // the list.
    await screen.findByText(/cancelar o agendamento\?\s+Oftalmologia Marina/);
    const yes = await screen.findByRole('button', { name: 'Confirmar cancelamento' });
    await act(async () => void fireEvent.press(yes));
  }

  it('accept one proposal, after which no other is offered', async () => {
    await acceptFirst();
    await screen.findByText('Confirmação de agenda enviada!');
    expect(sent('confirmarAgendamento')[0]?.body).toMatchObject({
      cdBeneficiario: MARINA,
      cdAtendimento: 9006,
      medicosMobileVOs: [{ txNomeCooperado: 'ANA LIMA', cdEspecialidade: 31, txTelefone2: '' }],
    });
    await press('OK');
    await press('Aguardando a clínica confirmar');
    // The digit in the next pattern tells a proposal with a date that could still be accepted.
    expect(await screen.findAllByText(/^Horário solicitado/)).toHaveLength(2);
    expect(screen.queryByText(/^Data proposta \d/)).toBeNull();
  });

  it('ask about a proposal without a date by its doctor alone', async () => {
    // The reviver removes the date from whatever is answered, since a key for which it returns
    // undefined is dropped. An absent answer becomes null first, because JSON.parse cannot read
    // undefined.
    backend.rewrite = (answer) =>
      JSON.parse(JSON.stringify(answer ?? null), (key, value) =>
        key === 'dtAgendamentoProposto' ? undefined : value,
      );
    await openList();
    await press('Cardiologia');
    await screen.findByText('A clínica não tem agenda disponível');
    await press('Data proposta');
    await screen.findByText('Confirmar a consulta com:');
    expect(phone.calls('alerts.show')).toMatchObject([{ args: [{ message: 'Beatriz Fontes' }] }]);
  });

  it('tell of what was done also where the answer was lost', async () => {
    loseAnswer(/confirmarAgendamento/);
    await acceptFirst();
    await screen.findByText('Confirmação de agenda enviada!');
    await press('OK');
    loseAnswer(/cancelarAtendimento/);
    await press('Oftalmologia');
    await cancel();
    // One of the two was cancelled from the start; the other is the one cancelled here.
    await waitFor(() => expect(screen.getAllByText(/cancelado pelo cliente/)).toHaveLength(2));
    expect([sent('confirmarAg').length, sent('cancelarAt').length, toasts()]).toEqual([
      1,
      1,
      ['Agendamento cancelado'],
    ]);
  });

  it('take the code 2 for a refusal', async () => {
    const path = `${M}/agendamento/confirmarAgendamento/{cartao}`;
    // The same code 2 counts as success when a request is opened, so the two answers cannot share
    // one rule.
    backend.answer({ method: 'POST', path, body: { cdRetorno: 2 } });
    await acceptFirst();
    await screen.findByText('Não foi possível confirmar o agendamento, tente novamente');
    await press('OK');
    expect(currentRoute().name).toBe('AgendaDetails');
  });

  it('have the list follow a cancellation that ends after the member has gone back', async () => {
    await openList();
    await press('Oftalmologia');
    // Held until the member is back on the list, which must then change without being opened
    // again.
    const release = holdAnswers(/cancelarAtendimento/);
    await cancel();
    await press('Voltar');
    await release();
    await waitFor(() => expect(screen.getAllByText(/cancelado pelo cliente/)).toHaveLength(2));
  });

  it('cancel a request, unless that is too late', async () => {
    await openList();
    await press('Oftalmologia');
    await screen.findByText('Ainda não existe retorno para este agendamento');
    // The refusal stands in the body, as a number or as a text, and both must be understood. Each
    // queued answer serves one try, so the cancellation after the loop gets the backend's normal
    // answer and succeeds.
    for (const status of [400, '400']) {
      backend.answer({ method: 'DELETE', path: CANCEL, body: { status } });
      await cancel();
      await screen.findByText('Prazo máximo para cancelmaneto expirado.');
      await press('OK');
    }
    // Being too late is told in a dialog, so no toast may have appeared by now.
    expect(toasts()).toEqual([]);

    await cancel();
    await waitFor(() => expect(screen.getAllByText(/cancelado pelo cliente/)).toHaveLength(2));
    expect(toasts()).toEqual(['Agendamento cancelado']);
  });
});
