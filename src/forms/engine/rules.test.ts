/*
 * Checks the rules at two levels: first the rule of a single type, called directly, then a whole
 * schema that adds required fields, conditions, paths and a rule for a list. The last test passes
 * stored values as well, which changes what a phone field accepts.
 */
import { fieldValidation } from './rules';
import { createValidationSchema, type Errors } from './validation';

/**
 * A type without a rule, such as "text", gives undefined here and so counts as passing.
 */
const message = (type: string, value: unknown) => fieldValidation({ type })?.(value, {});

// A strong password reports its first failure alone: "abc" also lacks a digit, but the capital is
// asked for first. "Abc def1" passes with 8 characters because the blank counts as a symbol.
test.each([
  ['cpf', '12345678909', undefined],
  ['cpf', '12345678900', 'CPF inválido!'],
  ['cpf', '123.456.789-09', undefined],
  ['pis', '120.33589.25-2', undefined],
  ['card', '01000000000123457', 'Cartão inválido!'],
  ['any-phone', '1193334444', 'Número inválido!'],
  ['any-phone', 11987654321, undefined],
  ['mobile-phone', '+55 (41) 99999-0000', undefined],
  ['mobile-phone', '5541999990000', undefined],
  ['any-phone', '08001234567', 'Número inválido!'],
  ['any-phone', '(011) 98765-4321', undefined],
  ['phone', '() -', undefined],
  ['any-phone', '+', 'Número inválido!'],
  ['phone', '11987654321', 'Número inválido!'],
  ['email', 'ana+plano@corvia.com.br', undefined],
  ['email', 'ana@corvia.com.br ', undefined],
  ['email', 'ana@corvia', 'E-mail inválido'],
  ['email', 'joão@corvia.com', 'E-mail inválido'],
  ['password', '12345', 'Mínimo 6 caracteres'],
  ['strong-password', 'abc', 'Pelo menos uma letra maiúscula'],
  ['strong-password', 'Abcdefg1', 'Pelo menos um símbolo'],
  ['strong-password', 'Abc def1', undefined],
  ['cep', '0131010', 'CEP inválido'],
  ['real', '0', undefined],
  ['text', 'a', undefined],
])('%s takes %p: %p', (type, value, expected) => {
  expect(message(type, value)).toBe(expected);
  // Absence is no failure of the type's rule; required fields are the schema's matter.
  expect(message(type, undefined)).toBeUndefined();
});

/**
 * `leaves` hides a field only on an exact `false`. Without `Boolean`, a missing `aberto` would
 * give undefined and show the group.
 */
const isOpen = ({ aberto }: { aberto?: boolean }) => Boolean(aberto);
/**
 * The rule for `lista` stands in for the required `lista[0].nome`, which is why `good` passes
 * without any `lista`.
 */
const check = createValidationSchema(
  [
    { type: 'cpf', field: { name: 'cpf', required: true } },
    { type: 'any-phone', field: { name: 'celular', required: true } },
    { type: 'real', field: { name: 'valor', required: true } },
    { type: 'checkbox', field: { name: 'aceite', required: true } },
    { type: 'select', field: { name: 'opcao', required: true } },
    { type: 'email', field: { name: 'livre', validation: (text) => text && 'Nunca' } },
    {
      type: 'group',
      field: 'grupo',
      conditionToRender: isOpen,
      group: { campos: [{ type: 'text', field: { name: 'motivo', required: 'whenShown' } }] },
    },
    { type: 'cep', field: { name: 'enderecos[1].cep', required: true } },
    { type: 'text', field: { name: 'lista[0].nome', required: true } },
  ],
  { lista: (lista?: unknown[]) => (lista ? [undefined, { nome: 'Falta' }] : undefined) },
);
/**
 * Only the second address needs a `cep`, so the first may be empty.
 */
const good = {
  cpf: '12345678909',
  celular: '11987654321',
  valor: 1,
  aceite: true,
  opcao: 0,
  enderecos: [{}, { cep: '01310100' }],
};
/**
 * Written out instead of imported, so that a changed text in the rules fails here.
 */
const REQUIRED = 'Campo obrigatório';

// A `celular` of "-" has neither digit nor plus, so the phone rule lets it through and the
// presence check reports it.
test.each<[string, object, Errors]>([
  ['all is well, 0 being a choice', good, {}],
  [
    'what is empty is missing',
    { ...good, cpf: '', celular: '-', valor: '0', aceite: false, opcao: '' },
    { cpf: REQUIRED, celular: REQUIRED, valor: REQUIRED, aceite: REQUIRED, opcao: REQUIRED },
  ],
  ['the type is judged before the presence', { ...good, cpf: '1' }, { cpf: 'CPF inválido!' }],
  ['an own rule replaces that of the type', { ...good, livre: 'a' }, { livre: 'Nunca' }],
  ['a member of a shown group is needed', { ...good, aberto: true }, { motivo: REQUIRED }],
  ['blanks are no text', { ...good, aberto: true, motivo: ' \n' }, { motivo: REQUIRED }],
  [
    'paths lead into lists',
    { ...good, enderecos: [] },
    { enderecos: [undefined, { cep: REQUIRED }] },
  ],
  [
    'a rule for a whole list takes the place of those in it',
    { ...good, lista: [''] },
    { lista: [undefined, { nome: 'Falta' }] },
  ],
])('%s', (_, values, errors) => {
  // `toEqual` overlooks keys that hold undefined, and treats a hole in a list like undefined.
  expect(check(values)).toEqual(errors);
});

test('zeros on file are no phone: they may stay, but for where one is needed', () => {
  const campos = [
    { type: 'any-phone', field: 'fixo' },
    { type: 'any-phone', field: { name: 'celular', required: true } },
  ] as const;
  const stored = { fixo: '00000000', celular: '0' };
  // Given as both current and stored values, the zeros of `fixo` are unchanged and pass, while
  // `celular` still counts as empty.
  expect(createValidationSchema(campos)(stored, stored)).toEqual({ celular: REQUIRED });
  // With nothing stored to match, the same zeros are judged as a new entry.
  expect(createValidationSchema(campos)(stored)).toMatchObject({ fixo: 'Número inválido!' });
});
