import { type Dia, getPeriodByMonthYear, toDia } from '@/core/format';
import type { FiltroRegistrosRes } from './records';

export const CATEGORIAS = [
  { value: 'alergias', label: 'Alergias' },
  { value: 'diagnosticos', label: 'Diagnósticos' },
  { value: 'documentos', label: 'Documentos' },
  { value: 'exame fisico', label: 'Exames físicos' },
  { value: 'imagem', label: 'Exames de imagem' },
  { value: 'exame', label: 'Exames laboratoriais' },
  { value: 'procedimento', label: 'Procedimentos' },
] as const;

export type Categoria = (typeof CATEGORIAS)[number]['value'];

/** From 0 to 11, or the whole year. */
export type Mes = number | 'todos';

function periodoDe(ano: number, mes: Mes): { dataInicio: Dia; dataFim: Dia } {
  if (mes === 'todos') return { dataInicio: `${ano}-01-01`, dataFim: `${ano}-12-31` };
  const first = new Date(ano, mes, 1);
  const { start, end } = getPeriodByMonthYear(first, first);
  return { dataInicio: toDia(start), dataFim: toDia(end) };
}

/** For the record an allergy is a kind of its own, all else a care, and prescriptions are papers. */
export function filtroDe(
  ano: number,
  mes: Mes,
  categorias: readonly Categoria[],
): FiltroRegistrosRes {
  const eventos = categorias.filter((categoria) => categoria !== 'alergias');
  return {
    size: 1,
    atributos: [
      ...(categorias.includes('alergias') ? ['crise_alergica'] : []),
      ...(eventos.length > 0 ? ['atendimento'] : []),
    ],
    eventos: [...eventos, ...(eventos.includes('documentos') ? ['receituario'] : [])],
    ...periodoDe(ano, mes),
  };
}
