// The member's registration data, for features that have them confirmed.
export type { DadosCadastro } from './records';
export { FormAlteracaoCadastral } from './FormAlteracaoCadastral';
export type { ValoresCadastro } from './values';
