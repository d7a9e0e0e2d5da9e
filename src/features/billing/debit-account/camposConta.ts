import { CODE } from '@/core/config';
import { type Campo, ifChanged, type Rule } from '@/forms/Form';

/** Registers write what the form refuses, such as an account that ends in X. */
export const given = (rule: (text: string) => string | undefined): Rule => {
  const ofChange = ifChanged(rule);
  return (text, ...rest) => (text ? ofChange(text, ...rest) : 'Campo obrigatório.');
};

const onlyDigits = given((text) => (/^\d+$/.test(text) ? undefined : 'Insira apenas números.'));

const digits = <Name extends string>(name: Name, label: string, maxLength: number) =>
  ({
    type: 'number',
    field: { name, required: true, validation: onlyDigits },
    props: { label, mask: CODE, maxLength },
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
