// What other features use of identity confirmation: its calls and the state of the check-in.
// No screens.
export { isPositivado } from './checkin/expiry';
export { PositivacaoFacialHome } from './checkin/PositivacaoFacialHome';
export { useCadastroDocumento } from './checkin/useCadastroDocumento';
export * from './services';
