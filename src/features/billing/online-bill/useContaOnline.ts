import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { digitsOf } from '@/core/format';
import { isStale, useInView, useLoad, usePress } from '@/core/hooks';
import { failure, keepAsker, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import type { Usuario } from '@/core/member';
import { say } from '@/core/say';
import { dispatch } from '@/core/store';
import { changesOf } from '@/forms/engine/changes';
import type { useComplaint } from '@/forms/useComplaint';
import { contaOnline } from '../topics';
import { type Choices, choicesOf, objectionTo } from './choices';
import { type BoletoEletronico, cadastrarBoletoEletronico, getBoletoEletronico } from './services';
import { loadSignUp, serviceMark } from './signUp';

const CHANGED = 'Este serviço mudou. Confira-o novamente.';

interface Result {
  title: string;
  message: Maybe<string>;
}

function titleOf(excluir: boolean, { tsSolicitacao }: BoletoEletronico) {
  if (excluir) return 'Conta online removido com sucesso.';
  return `Conta Online ${tsSolicitacao ? 'atualizado' : 'cadastrado'} com sucesso.`;
}

/** A card's sign-up, what the member is making of it, and the way to send that. */
export function useContaOnline(
  cartao: string,
  ownCpf: Usuario['cpf'],
  complain: ReturnType<typeof useComplaint>,
) {
  const signUp = useLoad(loadSignUp, [cartao, false], { of: contaOnline });
  const record = signUp.data ?? {};

  /** What the member has chosen otherwise. All else is what is in force. */
  const [chosen, setChosen] = useState<Partial<Choices>>({});
  const choices = { ...choicesOf(record), ...chosen };
  const [result, setResult] = useState<Result>();
  const isInView = useInView();

  async function request(excluir: boolean, read: BoletoEletronico) {
    const ask = keepAsker();
    // All channels go out: old ones would undo what another phone has chosen.
    const asked = isStale(signUp) ? await getBoletoEletronico(cartao, excluir) : success(record);
    // Who gives it up needs no answer to that.
    const now = asked.ok || !excluir ? asked : success(record);
    if (!now.ok) return now;
    // The member gives up the sign-up that they have read of, not a later one.
    if (excluir && now.data.tsSolicitacao !== read.tsSolicitacao) {
      await signUp.reload();
      return failure(CHANGED);
    }
    const today = { ...choicesOf(now.data), ...chosen };
    const objection = excluir ? undefined : objectionTo(today);
    if (objection) {
      await signUp.reload();
      complain(objection);
      return { ...failure(objection), shown: true };
    }
    const { app, email, celular } = today;
    const channels = { email: email.value, celular: celular.value, app };
    return ask(() => cadastrarBoletoEletronico({ cartao, ...channels, excluir }));
  }

  const [send, isSaving] = usePress(request, {
    taken({ boletoEletronico: next, mensagemProtocolo }, excluir) {
      const title = titleOf(excluir, record);
      if (isInView()) setResult({ title, message: mensagemProtocolo });
      else say('success', title);
      setChosen({});
      dispatch(serviceMark(!excluir));
      if (next) signUp.update(() => next);
    },
  });

  return {
    signUp,
    cpf: digitsOf(record.cpfResponsavelFinanceiro || ownCpf),
    choices,
    /** The member has chosen something else than what is in force. */
    isChanged: !isEqual(choices, choicesOf(record)),
    choose: (change: Partial<Choices>) =>
      setChosen(changesOf({ ...choices, ...change }, choicesOf(record))),
    send,
    isSaving,
    result,
    closeResult: () => setResult(undefined),
  };
}
