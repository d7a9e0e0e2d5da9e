// What other features use of identity confirmation: its calls, the state of the check-in and the
// consent terms. No screens.
export { isPositivado } from './checkin/expiry';
export { PositivacaoFacialHome } from './checkin/PositivacaoFacialHome';
export { useCadastroDocumento } from './checkin/useCadastroDocumento';
export { useFaceCheck } from './flows/useFaceCheck';
export type { Check } from './routes';
export * from './services';
export { InformationCard } from './steps/InformationCard';
export * from './terms/termos';
export { positivacao } from './topics';
