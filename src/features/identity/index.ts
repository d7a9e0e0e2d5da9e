// What other features use of identity confirmation: its calls, the state of the check-in and the
// consent terms. No screens.
export { isPositivado } from './checkin/expiry';
export { PositivacaoFacialHome } from './checkin/PositivacaoFacialHome';
export { useCadastroDocumento } from './checkin/useCadastroDocumento';
export { useFaceCheck } from './flows/useFaceCheck';
export type { Check } from './routes';
export { adesaoPilotoPositivacao, permitirReconhecimentoFacial } from './services';
export { InformationCard } from './steps/InformationCard';
export {
  findTermoPorTipo,
  getListTermos,
  responderTermo,
  subTitulo,
  type TermoConsentimento,
  TermoStatus,
} from './terms/termos';
