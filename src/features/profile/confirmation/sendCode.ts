import { accepted, type Outcome, outcomeOf } from '@/core/http';
import { enviarToken, type TipoVerificacao } from '@/features/sign-in';

/** Has a code sent. Only an empty answer means that it is on its way. */
export async function sendCode(tipo: TipoVerificacao, email?: string): Promise<Outcome<unknown>> {
  const outcome = accepted(await outcomeOf(enviarToken, tipo, email), (answer) => answer === '');
  // Who sends to an e-mail address explains a failure in a dialog.
  return outcome.ok || tipo === 'SMS' ? outcome : { ...outcome, shown: true };
}

/** What a refusal such as "SEG-49: Código inválido" says, without its code. */
export const reasonIn = (message: string) => message.split(':')[1]?.trimStart();
