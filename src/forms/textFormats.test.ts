import { MASKS } from '@/core/config';
import { anyPhone, decimal, masked, money, type TextFormat, telephone } from './textFormats';

/** What is stored and shown after each text that the field held. */
test.each<[string, TextFormat, [typed: string, stored: string | number, shown: string][]]>([
  [
    'a CPF',
    masked(MASKS.CPF),
    [
      ['123', '123', '123'],
      ['123.4', '1234', '123.4'],
      ['123.', '123', '123'],
      ['123.456.789-091', '12345678909', '123.456.789-09'],
      ['x', '', ''],
    ],
  ],
  [
    'any telephone',
    telephone(anyPhone),
    [
      ['1133334444', '1133334444', '(11) 3333-4444'],
      ['(11) 9876-54321', '11987654321', '(11) 9 8765-4321'],
      ['(11) 9 8765-432', '1198765432', '(11) 9876-5432'],
      // With the country's code, as phones and other apps write it.
      ['+55 11 98765-4321', '11987654321', '(11) 9 8765-4321'],
      ['\u202a +55 (11) 3333-4444\u202c', '1133334444', '(11) 3333-4444'],
      ['Tel. 1: +5555999998888', '55999998888', '(55) 9 9999-8888'],
      ['(+55) 11 3333-4444', '1133334444', '(11) 3333-4444'],
      [' 55 11 3333-4444', '1133334444', '(11) 3333-4444'],
      ['5592987654321', '92987654321', '(92) 9 8765-4321'],
      // 55 is an area code too.
      ['55 99999-8888', '55999998888', '(55) 9 9999-8888'],
      ['5533334444', '5533334444', '(55) 3333-4444'],
      // One digit too many shows, and is refused.
      ['(55) 9 9999-88887', '559999988887', '(55) 9 9999-88887'],
      ['(551) 9 9999-8888', '551999998888', '(55) 1 9999-98888'],
      // With the zero that is dialled before an area code.
      ['027-3333-4444', '2733334444', '(27) 3333-4444'],
      ['(0xx11) 98765-4321', '11987654321', '(11) 9 8765-4321'],
      ['0 15 11 98765-4321', '11987654321', '(11) 9 8765-4321'],
      ['+55 (055) 3222-1111', '5532221111', '(55) 3222-1111'],
      ['55 011 98765-4321', '11987654321', '(11) 9 8765-4321'],
      ['0800 123 4567', '08001234567', '0800 123 4567'],
    ],
  ],
  [
    'a CNPJ that begins as the country does',
    masked(MASKS.CNPJ),
    [['55111222000133', '55111222000133', '55.111.222/0001-33']],
  ],
  ['an hour', masked(MASKS.HOUR), [['0930', '0930', '09:30']]],
  ['letters and digits', masked(MASKS.REDE), [['1RA01x', 'RA01', 'RA01']]],
  [
    'a code that was copied with what stands around it',
    masked(MASKS.CODIGO_ACESSO),
    [['\u200e\u00a0Ab1 2cD\n', 'Ab12cD', 'Ab12cD']],
  ],
  [
    'money',
    money,
    [
      ['5', 0.05, 'R$ 0,05'],
      ['R$ 0,051', 0.51, 'R$ 0,51'],
      ['R$ 1.234,5', 123.45, 'R$ 123,45'],
      ['R$ 99.999.999,991', 99_999_999.99, 'R$ 99.999.999,99'],
      ['', '0', ''],
    ],
  ],
  [
    'a decimal',
    decimal(),
    [
      ['1.', '1,', '1,'],
      ['1,256', '1,25', '1,25'],
      ['1234', '123,4', '123,4'],
      [',5', '0,5', '0,5'],
      ['1.000', '1,00', '1,00'],
    ],
  ],
  ['a decimal of other places', decimal(2, 1), [['36,75', '36,7', '36,7']]],
  [
    'a decimal of thousands',
    decimal(6, 3),
    [
      ['1.000', '1000', '1000'],
      ['12.500,5', '12500,5', '12500,5'],
      ['0.125', '0,125', '0,125'],
      ['1,250', '1,250', '1,250'],
      ['1.25', '1,25', '1,25'],
    ],
  ],
])('%s', (_, format, cases) => {
  for (const [typed, stored, shown] of cases) {
    expect([typed, format.read(typed)]).toEqual([typed, stored]);
    expect(format.show(stored)).toBe(shown);
  }
});

test.each([
  [MASKS.PHONE, '3333-4444', '3333-4444'],
  [MASKS.PHONE, '27987654321', '(27) 98765-4321'],
  [MASKS.MOBILE_PHONE, '(27) 9999-8888', '(27) 9999-8888'],
  [MASKS.MOBILE_PHONE, '27987654321', '(27) 9 8765-4321'],
  [anyPhone, '98765-4321', '98765-4321'],
  [anyPhone, '+55 (027) 3333-4444', '(27) 3333-4444'],
  [anyPhone, null, ''],
])('no number on file reads as another one: %#', (mask, stored, shown) => {
  expect(telephone(mask).show(stored, true)).toBe(shown);
});

test.each([
  ['+55 92 98765-4321', '(92) 9 8765-4321'],
  ['+55 55 3222-1111', '(55) 3222-1111'],
  ['55 9 9999-9999', '(55) 9 9999-9999'],
  ['55 27 3333-0000', '(27) 3333-0000'],
  ['55 92 98765-4321', '(92) 9 8765-4321'],
  ['(55) 3222-1111', '(55) 3222-1111'],
  ['027 3333-4444', '(27) 3333-4444'],
  ['011 98765-4321', '(11) 9 8765-4321'],
  ['0800 123 4567', '0800 123 4567'],
  ['0300 123 456', '0300 12 3456'],
])('%s, typed key by key, becomes %s, and can be deleted so', (keys, whole) => {
  const { read, show } = telephone(anyPhone);
  const rewrite = (text: string) => show(read(text));
  let text = Array.from(keys).reduce((typed, key) => rewrite(typed + key), '');
  expect(text).toBe(whole);
  for (let left = text.length; left > 0 && text; left--) {
    const rest = rewrite(text.slice(0, -1));
    expect(rest.length).toBeLessThan(text.length);
    text = rest;
  }
  expect(text).toBe('');
});
