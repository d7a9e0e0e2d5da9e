import { type ToastType, toast } from '@/core/slices';
import { dispatch } from '@/core/store';
import { alerts } from '@/platform/alerts';
import { biometrics } from '@/platform/biometrics';
import { device } from '@/platform/device';
import { secureStorage } from '@/platform/secureStorage';

const PROMPTS = {
  /** Enters with the stored credential. */
  auth: { title: 'Entre usando a biometria', cancel: 'CANCELAR E ENTRAR COM SENHA' },
  /** Stores one. */
  config: { title: 'Habilitar login com biometria', cancel: 'CANCELAR' },
};

/** Shows or hides the app's own prompt, on systems that draw none. */
export type ShowLegacyPrompt = (isShown: boolean) => void;

const hasNoPrompt = () => device.os === 'android' && (device.apiLevel ?? Infinity) < 23;

const tell = (type: ToastType, message: string) => dispatch(toast({ type, message }));

/** One look at the member's finger or face; true when it is theirs. */
export async function authBiometry(
  mode: keyof typeof PROMPTS = 'auth',
  showLegacyPrompt: ShowLegacyPrompt = () => {},
) {
  const isLegacy = hasNoPrompt();
  const onFailedTry = () => tell('warning', 'Erro na biometria, tente novamente.');
  showLegacyPrompt(isLegacy);
  const answer = await biometrics
    .ask({ ...PROMPTS[mode], onFailedTry: isLegacy ? onFailedTry : undefined })
    .catch(() => 'failed');
  showLegacyPrompt(false);

  if (answer === 'failed')
    tell(
      'error',
      'Ocorreu um erro ao usar a biometria, verifique se seu dispositivo está corretamente configurado',
    );
  return answer === 'passed';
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
  if (await authBiometry('config', showLegacyPrompt))
    await secureStorage.setCredential(username, password);
}

/**
 * Keeps the stored credential in step with a changed password or e-mail. Unless the member confirms
 * it, none stays stored: the old one would be refused at the next sign-in.
 */
export async function updateGenericPassword(
  showLegacyPrompt: ShowLegacyPrompt,
  { username, password }: { username?: string; password?: string },
) {
  if (!(await biometrics.available())) return;
  const stored = await secureStorage.credential();
  const isConfirmed = await authBiometry('config', showLegacyPrompt);
  await secureStorage.removeCredential();
  const secret = password ?? stored?.password;
  if (isConfirmed && username && secret) await secureStorage.setCredential(username, secret);
}

/** After a change of the login: a credential that the phone keeps follows it. */
export async function renewCredential(
  showLegacyPrompt: ShowLegacyPrompt,
  login: { username: string; password?: string },
) {
  try {
    if (await secureStorage.credential()) await updateGenericPassword(showLegacyPrompt, login);
  } catch {
    // The change itself is done; the member signs in by password next time.
  }
}
