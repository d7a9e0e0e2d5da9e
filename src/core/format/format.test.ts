import { phone } from '@/platform/phone';
import * as format from '.';

type Case = [run: () => unknown, expected: unknown];

const cases: Record<string, Case[]> = {
  documents: [
    [() => format.validateCpf('12345678909'), true],
    [() => format.validateCpf('123.456.789-09'), false],
    [() => format.validateCpf('11111111111'), false],
    [() => format.validateCard('01000000000123458'), true],
    [() => format.validateCard('01000000000123457'), false],
    [() => format.formataCartaoCorvia('0100000000012345'), '0 100 000000012345 8'],
    [() => format.formataCartaoCorvia('010000000001234'), '010000000001234'],
    [() => format.formataCpfCnpj('12345678000195'), '12.345.678/0001-95'],
    [() => format.formataCodigoANS(312345), '31234-5'],
  ],
  contacts: [
    [
      () =>
        ['', '192', '12345', '1133334444', '11987654321', '08001234567', '5511987654321'].map(
          format.formataTelefone,
        ),
      ['', '192', '1234-5', '(11) 3333-4444', '(11) 98765-4321', '0800 123 4567', '5511987654321'],
    ],
    [
      () => ['027-3333-4444', '(011) 98765-4321'].map(format.formataTelefone),
      ['(27) 3333-4444', '(11) 98765-4321'],
    ],
    [
      () =>
        ['1133334444', '11987654321', '1193334444'].map((digits) =>
          format.validateAnyPhone(digits),
        ),
      [true, true, false],
    ],
    [
      () =>
        ['ana.maria@corvia.com.br', 'ana+b@corvia.com', 'ana@corvia', `${'a'.repeat(60)}!`].map(
          format.emailValidate,
        ),
      [true, false, false, false],
    ],
  ],
  texts: [
    [() => format.capitalizeString('JOÃO E MARIA D’ÁVILA-SÁ X'), 'João e Maria D’Ávila-Sá x'],
    [() => format.textToLowerFormatter('GUIA  MÉDICO'), 'Guia  médico'],
    [
      () =>
        [' Ação ', 'Sant’Ana', "SANT'ANA", 'Santana\u00a0'].map(format.formataTextoParaComparacao),
      ['acao', 'santana', 'santana', 'santana'],
    ],
    [
      () =>
        [
          'D’Ávila, d´Oeste',
          '“Ação” – já',
          'Jose\u0301\u00a0\u202fSá',
          '\u202a11\u200b22\u202c\ufeff',
          'Olá!\n\n👩‍⚕️ ❤️ 🏴󠁧󠁢󠁥󠁮󠁧󠁿 1ª º ½ €',
        ].map(format.plainSigns),
      ["D'Ávila, d'Oeste", '"Ação" - já', 'José  Sá', '1122', 'Olá!\n\n👩‍⚕️ ❤️ 🏴󠁧󠁢󠁥󠁮󠁧󠁿 1ª º ½ €'],
    ],
    [() => format.removerAcentos('Ýção Ñ'), 'Ýcao N'],
    [
      () => ['4.03.02.04-0', ' 4030 2040 ', ' 25 hidróxi', 'é 2', '-'].map(format.plainCode),
      ['40302040', '40302040', ' 25 hidróxi', 'é 2', '-'],
    ],
  ],
  numbers: [
    [
      () =>
        [0, 1234.5, -1234.5, '1234567.891', undefined].map((value) => format.formatarValor(value)),
      ['0,00', '1.234,50', '-1.234,50', '1.234.567,89', '0,00'],
    ],
  ],
  dates: [
    [
      () => format.newDate('2026-01-05T23:00:00-03:00', true).toISOString(),
      '2026-01-06T02:00:00.000Z',
    ],
    [() => format.newDate('2026-01-05').getHours(), 0],
    [() => format.formatDate('2026-01-05', 'DD/MM/YYYY'), '05/01/2026'],
    [
      () => format.formatDate('2026-01-05T12:00:00Z', 'DD/MM/YYYY [às] HH:mm'),
      '05/01/2026 às 09:00',
    ],
    [
      () => format.formatDate('2024-03-05', 'dddd, [dia] D [de] MMMM (ddd, MMM)'),
      'terça-feira, dia 5 de março (ter, mar)',
    ],
    [() => format.formatDate('2026-01-05T12:00:00.000-0300', 'HH:mm'), '12:00'],
    [() => format.formatDate('2026-01-05T01:30:00', 'DD HH:mm'), '05 01:30'],
    [() => format.formatDate('2026-01-05 01:30', 'DD HH:mm'), '05 01:30'],
    [() => format.formatDate(Date.UTC(2026, 0, 5, 4), 'DD HH:mm'), '05 01:00'],
    [() => format.formatDate('20260105'), '2026-01-05'],
    [
      () => ['ontem', '0000-00-00', [2026, 1, 5]].map((odd) => format.formatDate(odd as never)),
      ['', '', ''],
    ],
    [() => format.toDia(new Date(2024, 1, 29, 22, 30)), '2024-02-29'],
    [() => format.toDia('2026-01-04T22:00:00-03:00'), '2026-01-05'],
    [() => format.toDia('05/01/2026'), undefined],
    [
      () =>
        [
          ...['20260105', '2026-01-05', '2026-01-05T00:00:00Z', '2026-01-05 00:00:00'],
          ...[20260105, Date.UTC(2026, 0, 5), '00000000', 0],
        ].map((day) => format.formatDate(format.dateUsToDate(day))),
      [...Array(6).fill('2026-01-05'), '', ''],
    ],
    [() => format.formatLongDate('31/02/2026'), ''],
    [() => format.formatLongDate('05/01/2026'), 'seg . 05 jan 2026'],
    [() => format.dateBrToUs('20260105', true), '05/01/2026'],
    [() => format.countdown(3_723_000), '01:02:03'],
    [
      () => format.getPeriodByMonthYear(new Date(2026, 1, 9), new Date(2024, 0, 1)).end.getDate(),
      29,
    ],
  ],
  'abbreviations for event names': [
    [() => format.abbreviateWordWithFirstLetterFromSpacing('adesao_sem_questionario'), 'asq'],
    [() => format.abbreviateWordWithFirstLetterFromSpacing(' pré - natal'), 'p_n'],
    [() => format.abbreviateWordWithFirstLetterFromSpacing('a b c d e f g h i j'), 'abcdefghi'],
  ],
};

it.each(Object.entries(cases))('writes and checks %s', (_, entries) => {
  for (const [run, expected] of entries) expect(run()).toEqual(expected);
});

it('takes null for absent', () => {
  // These work on what the app has made itself.
  const { countdown, getPeriodByMonthYear, validDate, MONTH_NAMES, ...others } = format;
  const { atNoon, toDia, ...helpers } = others;
  phone.clock.pause();
  for (const [name, helper] of Object.entries(helpers)) {
    const write = (value: unknown) => `${name}: ${Reflect.apply(helper, undefined, [value])}`;
    expect(write(null)).toBe(write(undefined));
    expect(write(null)).not.toMatch(/null|undefined|NaN/);
  }
  phone.reset();
});

it('names days as they are here, also late in the evening', () => {
  phone.clock.set(new Date(2026, 0, 5, 22, 30));
  const late = new Date(2026, 0, 5, 22).toISOString();
  const labels = [late, '2026-01-05', '2026-01-04', '2026-01-03', 'x'];
  expect(labels.map((day) => format.parseDateItemSeparator(day))).toEqual([
    'Hoje',
    'Hoje',
    'Ontem',
    'Sáb . 03 jan 2026',
    '',
  ]);
  const marks = format.groupByDate(
    [{ d: late }, { d: '2026-01-05' }, { d: '' }, { d: '2026-01-04' }],
    'd',
  );
  expect(marks.map(({ showDate }) => showDate)).toEqual([true, undefined, undefined, true]);
  phone.reset();
});
