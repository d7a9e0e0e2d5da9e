export { announcePoints } from './announcePoints';
export type { GamificacaoPontos } from './records';
