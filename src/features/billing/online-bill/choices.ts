import { digitsOf } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { type BoletoEletronico, isActive } from './services';

/** A reminder, and where it goes. It is ticked without a value while that is being asked for. */
export interface Lembrete {
  isTicked: boolean;
  value: string;
}

export interface Choices {
  app: boolean;
  celular: Lembrete;
  email: Lembrete;
  acceptsTerms: boolean;
}

export const lembreteFor = (value?: Maybe<string>): Lembrete => ({
  isTicked: Boolean(value),
  value: value ?? '',
});

/** What is in force. The terms are accepted anew for every request. */
export function choicesOf(record: BoletoEletronico): Choices {
  const { app, celular, email }: BoletoEletronico = isActive(record) ? record : {};
  return {
    app: Boolean(app),
    celular: lembreteFor(digitsOf(celular) && celular),
    email: lembreteFor(email),
    acceptsTerms: false,
  };
}

/** The first thing that keeps these choices from being sent. */
export function objectionTo({ app, celular, email, acceptsTerms }: Choices) {
  if (celular.isTicked && !celular.value) return 'Verifique o nº do seu celular!';
  if (email.isTicked && !email.value) return 'Verifique o email informado!';
  if (!app && !celular.isTicked && !email.isTicked)
    return 'Selecione ao menos um tipo de recebimento!';
  if (!acceptsTerms) return 'Para confirmar sua inscrição é necessário aceitar os Termos de Uso';
  return undefined;
}
