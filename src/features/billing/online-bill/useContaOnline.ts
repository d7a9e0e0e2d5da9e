import { useState } from 'react';
import { digitsOf } from '@/core/format';
import { useInView, useLoadByKey, usePress } from '@/core/hooks';
import { isInDoubt } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import type { Usuario } from '@/core/member';
import { say } from '@/core/say';
import { clock } from '@/platform/clock';
import { type Choices, choicesOf } from './choices';
import { type BoletoEletronico, cadastrarBoletoEletronico } from './services';
import { loadSignUp, markMenu } from './signUp';

const WHILE_SHEET_CLOSES = 250;

interface Result {
  title: string;
  message: Maybe<string>;
}

function titleOf(excluir: boolean, { tsSolicitacao }: BoletoEletronico) {
  if (excluir) return 'Conta online removido com sucesso.';
  return `Conta Online ${tsSolicitacao ? 'atualizado' : 'cadastrado'} com sucesso.`;
}

/** A card's sign-up, what the member is making of it, and the way to send that. */
export function useContaOnline(cartao: string, ownCpf: Usuario['cpf']) {
  // A second look is quiet: the member has just been told how their request went.
  const [looks, setLooks] = useState(0);
  const lookAgain = () => setLooks((count) => count + 1);
  const signUp = useLoadByKey(cartao, (card) => loadSignUp(card, looks > 0), { refresh: looks });
  const record = signUp.data ?? {};

  const [draft, setDraft] = useState<Choices>();
  const choices = draft ?? choicesOf(record);
  const [result, setResult] = useState<Result>();
  const isInView = useInView();

  async function request(excluir: boolean) {
    const { app, email, celular } = choices;
    const channels = { email: email.value, celular: celular.value, app };
    await clock.sleep(WHILE_SHEET_CLOSES);
    const answer = await cadastrarBoletoEletronico({ cartao, ...channels, excluir });
    if (isInDoubt(answer)) lookAgain();
    return answer;
  }

  const [send, isSaving] = usePress(request, {
    taken({ boletoEletronico: next, mensagemProtocolo }, excluir) {
      const title = titleOf(excluir, record);
      if (isInView()) setResult({ title, message: mensagemProtocolo });
      else say('success', title);
      markMenu(!excluir);
      setDraft(undefined);
      if (!next) return lookAgain();
      const cpf = next.cpfResponsavelFinanceiro || record.cpfResponsavelFinanceiro;
      signUp.update(() => ({ ...next, cpfResponsavelFinanceiro: cpf }));
    },
  });

  return {
    signUp,
    cpf: digitsOf(record.cpfResponsavelFinanceiro || ownCpf),
    choices,
    choose: (change: Partial<Choices>) => setDraft({ ...choices, ...change }),
    send,
    isSaving,
    result,
    closeResult: () => setResult(undefined),
  };
}
