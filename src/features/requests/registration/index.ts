// The member's registration data, for features that have them confirmed.
export { FormAlteracaoCadastral } from './FormAlteracaoCadastral';
export type { DadosCadastro } from './records';
export { useCadastro } from './useCadastro';
export type { ValoresCadastro } from './values';
