import { WHATSAPP_URL } from '@/core/config';
import { phoneDigits } from '@/core/format';
import { say } from '@/core/say';
import { callPhone, sendEmail } from '@/core/util/contact';
import { links } from '@/platform/links';
import { isWeb } from '@/platform/schemes';
import { type Digits, formatTelefone } from './texts';

const BRAZIL = '55';
const NO_CALL = 'Não foi possível ligar para este número.';

export async function dial(phone: Digits, ddd: Digits) {
  if (!(await callPhone(formatTelefone(phone, ddd)))) say('error', NO_CALL);
}

export async function chat(phone: Digits, ddd: Digits) {
  const number = phoneDigits(`${ddd ?? ''}${phone}`);
  if (!(await callPhone(number, WHATSAPP_URL + BRAZIL))) say('error', NO_CALL);
}

export const write = (email: string) =>
  sendEmail(email).catch(() => say('warning', 'Desculpe, não foi possível abrir o e-mail.'));

/** Providers register their sites with and without a scheme; no other than the web's is opened. */
export async function visit(site: string) {
  try {
    await links.open(isWeb(site) ? site : `http://${site.trim()}`);
  } catch {
    say('warning', 'Desculpe, não foi possível acessar o site.');
  }
}
