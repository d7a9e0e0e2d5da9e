import { code } from '@/core/config';
import { atMost, type Campo, ifChanged, type Rule } from '@/forms/Form';

/** Registers write what the form refuses, such as an account that ends in X. */
export const given = (rule: (text: string) => string | undefined): Rule => {
  const ofChange = ifChanged(rule);
  return (text, ...rest) => (text ? ofChange(text, ...rest) : 'Campo obrigatório.');
};

const onlyDigits = given((text) => (/^\d+$/.test(text) ? undefined : 'Insira apenas números.'));

const account =
  (length: number): Rule =>
  (...judged) =>
    onlyDigits(...judged) ?? atMost(length)(...judged);

const digits = <Name extends string>(name: Name, label: string, length: number) =>
  ({
    type: 'number',
    field: { name, required: true, validation: account(length) },
    props: { label, mask: code(length + 1) },
  }) as const;

/** Branch and account, side by side. */
export const camposConta = (contaLabel: string) =>
  ({
    type: 'row',
    field: 'banco',
    columns: [
      { campo: digits('agencia', 'Agência', 6), style: { maxWidth: 120 } },
      { campo: digits('conta', contaLabel, 24) },
    ],
  }) as const satisfies Campo;
