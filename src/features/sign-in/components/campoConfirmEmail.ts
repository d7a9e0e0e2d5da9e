import { fieldValidation, type Rule } from '@/forms/Form';

const isEmail = fieldValidation({ type: 'email' });

/** An address typed wrong locks its owner out, so a new one is typed twice. */
export const campoConfirmEmail = <const Label extends string>(label: Label, repeated: string) => {
  const validation: Rule = (email, values) =>
    isEmail(email, values) ??
    (email === values[repeated] ? undefined : 'Os e-mail e confirmação não conferem');
  return {
    type: 'email',
    field: { name: 'confirmEmail', required: true, validation },
    props: { label, trim: true },
  } as const;
};
