import { type Dia, formatDate, instantOf, textToLowerFormatter, toDia } from '@/core/format';
import type { FiltroGraficoRes } from './records';

/** Each kind of period keeps what was chosen for it, so that looking at another one loses nothing. */
export interface PeriodoEscolhido {
  periodo: FiltroGraficoRes['periodo'];
  ano: number;
  /** The first day of the month. */
  mes: Dia;
  dia: Dia;
}

export const PERIODOS: { label: string; value: FiltroGraficoRes['periodo'] }[] = [
  { label: 'Diário', value: 'dia' },
  { label: 'Mensal', value: 'mes' },
  { label: 'Anual', value: 'ano' },
];

const firstOf = (year: number, month: number) => toDia(new Date(year, month, 1));

export function periodoDeHoje(dia: Dia): PeriodoEscolhido {
  const today = instantOf(dia);
  const ano = today.getFullYear();
  return { periodo: 'ano', ano, mes: firstOf(ano, today.getMonth()), dia };
}

/** The last five years. */
export function anos(today: Dia) {
  const thisYear = instantOf(today).getFullYear();
  return [4, 3, 2, 1, 0].map((ago) => ({ label: String(thisYear - ago), value: thisYear - ago }));
}

/** From January of last year on. */
export function meses(dia: Dia) {
  const today = instantOf(dia);
  return Array.from({ length: 12 + today.getMonth() + 1 }, (_, month) => {
    const value = firstOf(today.getFullYear() - 1, month);
    return { label: textToLowerFormatter(formatDate(value, 'MMM YYYY')), value };
  });
}

/** The back end wants every field, whatever the period. */
export function filtroDe(escolhido: PeriodoEscolhido, indicadores: string[]): FiltroGraficoRes {
  const { periodo, ano, mes } = escolhido;
  const dia = instantOf(escolhido.dia);
  const chosen = periodo === 'mes' ? instantOf(mes) : dia;
  return {
    perfilId: '',
    indicadores,
    periodo,
    ano: periodo === 'ano' ? ano : chosen.getFullYear(),
    mes: chosen.getMonth() + 1,
    dia: dia.getDate(),
  };
}
