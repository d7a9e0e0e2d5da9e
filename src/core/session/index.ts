export type { Beneficiario, Contrato, Singular, Usuario } from '@/core/member';
export {
  getCacheUser,
  isContratoSelecionado,
  removeCacheUser,
  saveCacheUser,
} from './contractCache';
export { beginSignIn, endSignIn } from './entering';
export { memberExpected } from './expected';
export {
  useFluxoCadastroDocumento,
  useFluxoConfirmacao,
  useFluxoDesbloqueio,
  useLoggedIn,
  useLogin,
} from './flows';
export { leaving } from './leaving';
export {
  doubtRecord,
  followRecord,
  getBeneficiario,
  isRecordOld,
  LAGS,
  learnIfRefused,
  reloadRecord,
  storeRecord,
  withRecord,
} from './record';
export { sendings } from './sendings';
export {
  CODES_SHOWN_AT_SIGN_IN,
  type Credentials,
  dadosBeneficiario,
  excluirConta,
  initAuthUser,
  login,
  onSignIn,
  requestToken,
  type SignIn,
} from './signIn';
export { type CleanUp, oweCleanUps, signOut, startCleanUps } from './signOut';
export {
  asHolder,
  forgetEntries,
  getCPFUsuarioPrincipal,
  hasTokens,
  holderIdentity,
  memberIdentity,
  memberToken,
  presentSession,
  resumeSession,
  type Session,
  saveToken,
  type TokenResponse,
  whileMemberStays,
} from './tokens';
