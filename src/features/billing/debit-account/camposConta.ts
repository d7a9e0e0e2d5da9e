import type { Campo, Rule } from '@/forms/Form';

function onlyDigits(text = ''): ReturnType<Rule> {
  if (!text) return 'Campo obrigatório.';
  return /^\d+$/.test(text) ? undefined : 'Insira apenas números.';
}

const digits = <Name extends string>(name: Name, label: string, maxLength: number) =>
  ({
    type: 'number',
    field: { name, required: true, validation: onlyDigits },
    props: { label, maxLength },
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
