import type { Maybe } from '@/core/maybe';
import { say } from '@/core/say';
import { alerts } from '@/platform/alerts';
import { biometrics, type Checked, type Prompt } from '@/platform/biometrics';
import { device } from '@/platform/device';
import { secureStorage } from '@/platform/secureStorage';
import type { Credential } from '@/platform/vault';
import { isSameLogin } from './sameLogin';
import { storedCredential } from './topics';

const PROMPTS = {
  /** Enters with the stored credential. */
  auth: { title: 'Entre usando a biometria', cancel: 'CANCELAR E ENTRAR COM SENHA' },
  /** Stores one. */
  config: { title: 'Habilitar login com biometria', cancel: 'CANCELAR' },
};

/** Shows or hides the app's own prompt, on systems that draw none. */
export type ShowLegacyPrompt = (isShown: boolean) => void;

const hasNoPrompt = () => device.os === 'android' && (device.apiLevel ?? Infinity) < 23;

/** Runs what makes the phone look at the member's finger or face, and tells them of a failure. */
async function checked(
  mode: keyof typeof PROMPTS,
  showLegacyPrompt: ShowLegacyPrompt | undefined,
  run: (prompt: Prompt) => Promise<Checked>,
) {
  const isLegacy = hasNoPrompt();
  const onFailedTry = () => say('warning', 'Erro na biometria, tente novamente.');
  showLegacyPrompt?.(isLegacy);
  const prompt = { ...PROMPTS[mode], onFailedTry: isLegacy ? onFailedTry : undefined };
  const answer = await run(prompt).catch((): Checked => ({ check: 'failed' }));
  showLegacyPrompt?.(false);

  if (answer.check === 'failed')
    say(
      'error',
      'Ocorreu um erro ao usar a biometria, verifique se seu dispositivo está corretamente configurado',
    );
  return answer;
}

/** One look at the member's finger or face; true when it is theirs. */
export async function authBiometry(
  mode: keyof typeof PROMPTS = 'auth',
  showLegacyPrompt?: ShowLegacyPrompt,
) {
  const ask = async (prompt: Prompt) => ({ check: await biometrics.ask(prompt) });
  return (await checked(mode, showLegacyPrompt, ask)).check === 'passed';
}

/** The password as it may be stored; nothing unless finger or face confirm it. */
async function sealPassword(password: string, showLegacyPrompt?: ShowLegacyPrompt) {
  const seal = (prompt: Prompt) => biometrics.seal(password, prompt);
  return (await checked('config', showLegacyPrompt, seal)).text;
}

/** The stored password; nothing unless finger or face release it. */
export async function unsealPassword(stored: Credential, showLegacyPrompt?: ShowLegacyPrompt) {
  const unseal = (prompt: Prompt) => biometrics.unseal(stored.password, prompt);
  const { check, text } = await checked('auth', showLegacyPrompt, unseal);
  if (check === 'outdated') {
    say('warning', 'A biometria deste aparelho mudou. Entre com sua senha.');
    await secureStorage.removeCredential().catch(() => {});
  }
  return text;
}

/** After a sign-in by password: shall the phone remember it behind finger or face? */
export async function offerBiometry(
  username: string,
  password: string,
  showLegacyPrompt?: ShowLegacyPrompt,
) {
  const answer = await alerts.show({
    title: 'Deseja usar a biometria para entrar as próximas vezes?',
    message: 'Você pode alterar depois na tela de configurações.',
    buttons: [{ text: 'Sim' }, { text: 'Não' }],
  });
  if (answer !== 0) return secureStorage.removeCredential();
  const sealed = await sealPassword(password, showLegacyPrompt);
  if (sealed) await secureStorage.setCredential(username, sealed);
}

/** The names that a member signs in by. */
interface Names {
  email?: Maybe<string>;
  cpf?: Maybe<string>;
}

/**
 * Whether it is their login that the phone keeps behind finger or face. It may be that of another
 * member, whom no change of theirs concerns.
 */
export async function isKeptFor({ email, cpf }: Names) {
  const user = (await secureStorage.credential())?.user;
  return isSameLogin(user, email) || isSameLogin(user, cpf);
}

export const forgetCredential = () => storedCredential.during(secureStorage.removeCredential());

interface ChangedLogin {
  username?: string;
  password?: string;
}

/**
 * Keeps the stored credential in step with a changed password or e-mail. Unless the member confirms
 * it, none stays stored: the old one would be refused at the next sign-in.
 */
export const updateGenericPassword = (showLegacyPrompt: ShowLegacyPrompt, login: ChangedLogin) =>
  storedCredential.during(replaceCredential(showLegacyPrompt, login));

async function replaceCredential(
  showLegacyPrompt: ShowLegacyPrompt,
  { username, password }: ChangedLogin,
) {
  if (!(await biometrics.available())) return;
  const stored = await secureStorage.credential();
  const sealed = password
    ? await sealPassword(password, showLegacyPrompt)
    : (await authBiometry('config', showLegacyPrompt)) && stored?.password;
  await secureStorage.removeCredential();
  if (username && sealed) await secureStorage.setCredential(username, sealed);
}
