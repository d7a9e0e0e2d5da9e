export type { AtendimentoOutraCidade } from './routes';
