export * from './atributos';
export * from './days';
export * from './hours';
export type * from './records';
export * from './resumo';
export * from './services';
export { timeline } from './topics';
export { useTimeline } from './useTimeline';
export * from './values';
