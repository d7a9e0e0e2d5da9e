// What other features use of sign-in: the account's calls and the stored credential. No screens.
export { authBiometry, type ShowLegacyPrompt, updateGenericPassword } from './biometry';
export * from './recovery';
export * from './services';
export { type SocialAccount, signInAnyAccount, signOutAnyAccount } from './socialAccounts';
export { useLegacyPrompt } from './useLegacyPrompt';
