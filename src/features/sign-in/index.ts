// What other features use of sign-in: the account's calls, the stored credential and what
// screens share. No screens.
export {
  authBiometry,
  forgetCredential,
  isKeptFor,
  type ShowLegacyPrompt,
  updateGenericPassword,
} from './biometry';
export { AccountConfirmed } from './components/AccountConfirmed';
export { campoConfirmEmail, campoConfirmSenha } from './components/camposRepetidos';
export { EmailSent } from './components/EmailSent';
export { SocialIcon } from './components/SocialIcon';
export * from './recovery/services';
export { useSendLink } from './recovery/useSendLink';
export * from './registration/services';
export * from './services';
export {
  type SocialAccount,
  signInAnyAccount,
  signOutAnyAccount,
  socialProviders,
} from './socialAccounts';
export { redesSociais, storedCredential } from './topics';
export { useLegacyPrompt } from './useLegacyPrompt';
export { useRenewCredential } from './useRenewCredential';
