import { usePagedList } from '@/core/hooks';
import type { RegistroTimeline } from './records';
import { buscaTimeline, type ConsultaTimeline } from './services';
import { timeline } from './topics';

const idOf = ({ id }: RegistroTimeline) => id;

/** The member's records of some kinds and a period, page by page. */
export const useTimeline = (consulta: ConsultaTimeline | undefined) =>
  usePagedList(buscaTimeline, consulta && [consulta], { of: timeline, idOf });
