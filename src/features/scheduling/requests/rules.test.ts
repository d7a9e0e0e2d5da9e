/*
 * Checks two rules for scheduling requests: how a request's counters choose the colour and title
 * of its badge, and how the text fields of a push notification become a calendar event. Each row
 * overrides a few fields of a valid base object, so it shows only what makes the case differ. The
 * expected dates are built from local parts, because the notification's time is read as local
 * time.
 */
import { eventOf } from './calendar';
import { defineBadge } from './defineBadge';

const TEXTS = {
  txAgendaConfirmadaClinica: 'confirmed',
  txAgendaConfirmadaBenefic: 'accepted',
  txAgendaIndisponivelClinica: 'refused',
  txAguardoRetornoClinica: 'waiting',
  txAgendaComretornoClinica: 'proposed',
};
/**
 * Three asked and no answer yet; left unchanged, it gives the white "waiting" badge.
 */
const ASKED = {
  cdInternoAtendimento: 1,
  qtTotal: 3,
  qtRespostaAgendamento: 0,
  qtRecusados: 0,
  qtAgendamentoProposto: 0,
  temAgendamentoAceite: 0,
  temAgendamento: 0,
};

// Colour and title don't follow from each other: three refusals beside one proposal give red, yet
// the title "proposed". A null `temAgendamento` empties the title, while a null `qtTotal` doesn't.
it.each([
  [{}, 'white', 'waiting'],
  [{ qtRespostaAgendamento: 1, qtRecusados: 1 }, 'green', 'waiting'],
  [{ qtRespostaAgendamento: 1, qtAgendamentoProposto: 1 }, 'green', 'proposed'],
  [{ qtAgendamentoProposto: 1, temAgendamentoAceite: 1 }, 'orange', 'accepted'],
  [{ temAgendamento: 2, temAgendamentoAceite: 1 }, 'limeGreen', 'confirmed'],
  [{ qtRespostaAgendamento: 3, qtRecusados: 3 }, 'red', 'refused'],
  [{ qtRecusados: 3, qtAgendamentoProposto: 1 }, 'red', 'proposed'],
  [{ qtRespostaAgendamento: 1, temAgendamento: null }, 'white', ''],
  [{ qtRespostaAgendamento: 1, qtAgendamentoProposto: undefined }, 'green', ''],
  [{ qtTotal: null, qtRecusados: null }, 'white', 'waiting'],
])('gives a request with %j the %s badge "%s"', (counters, cor, titulo) => {
  expect(defineBadge({ ...ASKED, ...counters }, TEXTS)).toEqual({ cor, titulo });
});

/**
 * Half past midnight with a reminder of 60 minutes, so the alarm must fall on the day before, at
 * 23:30.
 */
const PUSH = { data: '2027-03-05', hora: '00:30', lembrete: '60' };

it.each([{}, { data: '05/03/2027' }, { data: '20270305', hora: '0030' }, { hora: '00:30:00' }])(
  'reads the local time of a notification with %j',
  (form) => {
    expect(eventOf({ ...PUSH, ...form })).toMatchObject({
      start: new Date(2027, 2, 5, 0, 30),
      end: new Date(2027, 2, 5, 1, 30),
      alarm: new Date(2027, 2, 4, 23, 30),
    });
  },
);

// `Date` would roll 24:10 or 31 February over into another day without complaint; these must give
// no event instead.
it.each([
  { lembrete: undefined },
  { lembrete: '' },
  { hora: undefined },
  { hora: '24:10' },
  { data: '31/02/2027' },
  { data: 'amanhã' },
])('makes no event of a notification with %j', (fault) => {
  expect(eventOf({ ...PUSH, ...fault })).toBeUndefined();
});
