import { formatarNumber, newDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { MINUTE } from '@/core/util/durations';
import { type AtributoTimeline, PlataformaExternaTitles, timelineUnits } from './atributos';
import type { RegistroTimeline } from './records';

// Body-mass index

/** Up to 24.9, as the charts warn; by its class a little more is normal too. */
export const imcIsNormal = (imc: number) => imc >= 18.5 && imc <= 24.9;

/** The situations that the back end tells with a weight. */
export const imcTexts: Partial<Record<string, string>> = {
  imc_baixo_peso: 'Baixo peso',
  imc_normal: 'Normal',
  imc_sobrepeso: 'Sobrepeso',
  imc_obesidade_1: 'Obesidade grau I',
  imc_obesidade_2: 'Obesidade grau II',
  imc_obesidade_3: 'Obesidade grau III',
};

const CLASSES = [
  [18.5, 'Baixo peso'],
  [25, 'Normal'],
  [30, 'Sobrepeso'],
  [35, 'Obesidade I'],
  [40, 'Obesidade II'],
  [Number.POSITIVE_INFINITY, 'Obesidade mórbida'],
] as const;

/** The class of an index that the app has reckoned itself. */
export function tipoImcPorValor(imc: Maybe<number | string>) {
  const value = numberOf(imc);
  return CLASSES.find(([end]) => value !== undefined && value < end)?.[1] ?? '';
}

// What a record says

/** A value as a number: some are kept as they were typed. */
export function numberOf(value: unknown) {
  const isWritten = typeof value === 'number' || (typeof value === 'string' && value.trim() !== '');
  const number = isWritten ? Number(value) : Number.NaN;
  return Number.isNaN(number) ? undefined : number;
}

const WHOLE: AtributoTimeline[] = ['passos', 'frequencia_cardiaca', 'pressao_arterial'];

const whole = <Value>(value: Value) =>
  typeof value === 'number' ? (Math.round(value) as typeof value) : value;

/** Health platforms keep fractions of what is read in whole numbers: no record comes in with them. */
export function inWholeNumbers(registro: RegistroTimeline): RegistroTimeline {
  const { atributo, valor } = registro;
  if (!WHOLE.includes(atributo)) return registro;
  return { ...registro, valor: Array.isArray(valor) ? valor.map(whole) : whole(valor) };
}

/** "1,70". */
export const withComma = (value: number, decimals: number) =>
  value.toFixed(decimals).replace('.', ',');

type Written = (valor: RegistroTimeline['valor'], unit: string) => string;

/** Devices measure in other units: what is reckoned from theirs has more decimals than it means. */
const withUnit: Written = (valor, unit) => {
  const number = Math.round((numberOf(valor) ?? 0) * 10) / 10;
  return `${number ? formatarNumber(number) : ''} ${unit}`;
};

const written: Partial<Record<AtributoTimeline, Written>> = {
  pressao_arterial: (valor, unit) =>
    Array.isArray(valor) ? `${valor[0] || ''} / ${valor[1] || ''} ${unit}` : '',
  altura: (valor, unit) => {
    const centimetres = numberOf(valor);
    return `${centimetres ? withComma(centimetres / 100, 2) : ''} ${unit}`;
  },
  peso: (valor, unit) => {
    const kilograms = numberOf(valor);
    return kilograms === undefined ? '' : `${withComma(kilograms, 1)} ${unit}`;
  },
  glicemia: withUnit,
  circunferencia_abdominal: withUnit,
  circunferencia_quadril: withUnit,
  frequencia_cardiaca: (valor) => `${numberOf(valor) || '-'} bpm`,
  passos: (valor) => String(numberOf(valor) ?? ''),
  sono: (valor) => formatDurationToHoursMinutes(numberOf(valor)),
};

/** A record's value as it is read: "72,3 kg". */
export function formataValorPorAtributo(registro: Maybe<RegistroTimeline>, showsUnit = true) {
  if (!registro) return '';
  const { atributo, valor } = registro;
  const write = written[atributo];
  if (write) return write(valor, showsUnit ? (timelineUnits[atributo] ?? '') : '').trim();
  return typeof valor === 'number' || typeof valor === 'string' ? String(valor) : '';
}

const DEVICES: Partial<Record<AtributoTimeline, string>> = {
  frequencia_cardiaca: 'RELÓGIO',
  passos: 'RELÓGIO',
  sono: 'RELÓGIO',
  peso: 'BALANÇA',
  glicemia: 'GLICOSÍMETRO',
  pressao_arterial: 'MEDIDOR P.A.',
};

/** What a value came from, unless it was typed in. */
export function defineTextoViaOrigem({ atributo, metadata }: RegistroTimeline) {
  const device = metadata?.dispositivo && DEVICES[atributo];
  const platform = metadata?.plataformaExterna?.plataforma;
  return device || (platform && PlataformaExternaTitles[platform]?.toUpperCase()) || undefined;
}

// Sleep

/** How much of a night each stage took, in percent. Lying awake at first counts for none. */
export function calculaPorcentagemIntervalo({ valor, camposAtributo }: RegistroTimeline) {
  const total = numberOf(valor) ?? 0;
  const intervals = total > 0 ? (camposAtributo?.intervalos ?? []) : [];

  function shareOf(stage: string) {
    const lengths = intervals
      .filter(({ estagio, dataInicio, dataFim }) => estagio === stage && dataInicio && dataFim)
      .map(({ dataInicio, dataFim }) =>
        Math.trunc((Number(newDate(dataFim, true)) - Number(newDate(dataInicio, true))) / MINUTE),
      );
    const minutes = lengths.reduce((sum, each) => sum + each, 0);
    return minutes && (minutes / total) * 100;
  }

  return {
    sonoProfundo: shareOf('SONO_PROFUNDO'),
    sonoLeve: shareOf('SONO_LEVE'),
    rem: shareOf('REM'),
    acordado: shareOf('ACORDADO'),
  };
}

/** "7h 5min". */
export const formatDurationToHoursMinutes = (minutes: Maybe<number>) =>
  minutes ? `${Math.floor(minutes / 60)}h ${Math.floor(minutes % 60)}min` : '-';

/** "07:05". */
export const formatMinutesToHourAndMinutes = (minutes: number) =>
  [minutes / 60, minutes % 60].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
