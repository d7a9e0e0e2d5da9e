// What other features use of sign-in: the account's calls, the stored credential and what
// screens share. No screens.
export {
  authBiometry,
  type ShowLegacyPrompt,
  updateGenericPassword,
} from './biometry';
export { ContaConfirmada } from './components/ContaConfirmada';
export { campoConfirmEmail, campoConfirmSenha } from './components/camposRepetidos';
export { EmailEnviado } from './components/EmailEnviado';
export * from './recovery/services';
export * from './services';
export { type SocialAccount, signInAnyAccount, signOutAnyAccount } from './socialAccounts';
export { useRenewCredential } from './useRenewCredential';
