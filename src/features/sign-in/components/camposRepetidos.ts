import { fieldValidation, type Rule } from '@/forms/Form';

// An address or a password typed wrong locks its owner out, so a new one is typed twice.

const isEmail = fieldValidation({ type: 'email' });

const repeats =
  (name: string, message: string): Rule =>
  (repeated, values) =>
    repeated === values[name] ? undefined : message;

/** The second field for the address that the form calls `email`. */
export function campoConfirmEmail(
  label: string,
  email: string,
  message = 'Os e-mail e confirmação não conferem',
) {
  const isSame = repeats(email, message);
  const validation: Rule = (repeated, values) =>
    isEmail(repeated, values) ?? isSame(repeated, values);
  return {
    type: 'email',
    field: { name: 'confirmEmail', required: true, validation },
    props: { label },
  } as const;
}

/** The second field for the password that the form calls `senha`. */
export const campoConfirmSenha = <const Name extends string>(
  name: Name,
  label: string,
  senha: string,
) =>
  ({
    type: 'password',
    field: {
      name,
      required: true,
      validation: repeats(senha, 'Sua nova senha e confirmação não conferem'),
    },
    props: { label, autoComplete: 'new-password' },
  }) as const;
