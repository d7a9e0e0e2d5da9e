import { type Dia, newDate, toDia, validDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { MINUTE } from '@/core/util/durations';
import {
  horaDe,
  hourValidation,
  momentoEm,
  type NovoRegistro,
  type RegistroTimeline,
} from '@/features/timeline';
import type { Campo, Rule } from '@/forms/Form';
import { clock } from '@/platform/clock';
import { InputIconCustomElement } from '@/ui/kit/InputIconCustom';

const isDay: Rule = (day) => (day ? undefined : 'Data é obrigatória');

const isHour: Rule = (hour) => {
  if (!hour) return 'Hora é obrigatória';
  if (hour.length !== 4) return 'Formato de hora inválido';
  return hourValidation(hour) ? undefined : 'Tempo não pode exceder 24:00';
};

const hasPassed: Rule = (day, { acordouTime = '0000' }) =>
  isDay(day, {}) ??
  (momentoEm(day, acordouTime) > clock.date() ? 'Data não pode ser futura.' : undefined);

const dataHora = (name: 'foiPraCama' | 'acordou', label: string, judgesDay: Rule): Campo => ({
  type: 'row',
  field: name,
  columns: [
    {
      campo: {
        type: 'date',
        field: { name: `${name}Date`, required: true, validation: judgesDay },
        props: { label, right: InputIconCustomElement({ name: 'calendar' }) },
      },
      // Ten characters, however large they are.
      style: { flex: 1.7 },
    },
    {
      campo: {
        type: 'hour',
        field: { name: `${name}Time`, required: true, validation: isHour },
        props: { label: ' ', accessibilityLabel: `${label}, horário` },
      },
    },
  ],
});

export const sonoFormFields = [
  dataHora('foiPraCama', 'Foi para a cama', isDay),
  dataHora('acordou', 'Acordou', hasPassed),
];

/** What the fields hold. */
export interface Noite {
  foiPraCamaDate: Dia;
  foiPraCamaTime: string;
  acordouDate: Dia;
  acordouTime: string;
}

export function noiteDe({ camposAtributo }: RegistroTimeline) {
  const day = (text: Maybe<string>) => validDate(newDate(text ?? '', true));
  const start = day(camposAtributo?.dataInicio);
  const end = day(camposAtributo?.dataFim);
  return {
    foiPraCamaDate: toDia(start),
    foiPraCamaTime: start && horaDe(start),
    acordouDate: toDia(end),
    acordouTime: end && horaDe(end),
  };
}

export function toSono(noite: Noite) {
  const start = momentoEm(noite.foiPraCamaDate, noite.foiPraCamaTime);
  const end = momentoEm(noite.acordouDate, noite.acordouTime);
  const data = end.toISOString();
  return {
    atributo: 'sono',
    data,
    valor: Math.round((end.getTime() - start.getTime()) / MINUTE),
    camposAtributo: { dataInicio: start.toISOString(), dataFim: data },
  } satisfies NovoRegistro;
}
