/** The types of field that are written into. */
const TEXT_TYPES = [
  'text',
  'textarea',
  'number',
  'decimal',
  'decimal-number',
  'real',
  'protocolo',
  'email',
  'password',
  'strong-password',
  'card',
  'cpf',
  'cnpj',
  'cep',
  'pis',
  'phone',
  'mobile-phone',
  'any-phone',
  'hour',
] as const;

export type TextType = (typeof TEXT_TYPES)[number];

export const isTextType = (type: string): type is TextType =>
  (TEXT_TYPES as readonly string[]).includes(type);
