export * from './atributos';
export * from './days';
export * from './hours';
export type * from './records';
export {
  buscaTimeline,
  buscaTimelineInteira,
  type ConsultaTimeline,
  criaRegistroTimeline,
  deleteRegistroTimeline,
  percorreTimeline,
  TIMEZONE,
  updateRegistroTimeline,
} from './services';
export { timeline } from './topics';
export { useTimeline } from './useTimeline';
export * from './values';
