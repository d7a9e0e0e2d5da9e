import { CommonActions, type NavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { usePress } from '@/core/hooks';
import { isInDoubt } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { findTermoPorTipo, getListTermos } from '@/features/identity';
import { clock } from '@/platform/clock';
import { type ContaDebito, postAlteracaoContaDebito } from './services';

const BETWEEN_DIALOGS = 500;

/** The screens beneath the form know of the former request: the details go, the list asks anew. */
function outdateScreens(state: NavigationState) {
  const routes = state.routes
    .filter(({ name }) => name !== 'DetalhesFormaPagamento')
    .map((route) =>
      route.name === 'Boletos'
        ? { ...route, params: { ...route.params, contaAlterada: true } }
        : route,
    );
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
}

/** From a filled form through the consent to the request, with what its two dialogs need. */
export function useAlteracaoConta(cartao: string) {
  const navigation = useNavigation();
  const [asked, setAsked] = useState<{ conta: ContaDebito; termo: Maybe<string> }>();
  const [sent, setSent] = useState<{ text: Maybe<string> }>();

  const [askConsent] = usePress((_conta: ContaDebito) => getListTermos(cartao), {
    done(termos, conta) {
      const found = findTermoPorTipo(termos, 'CONSENTIMENTO_ENVIO_DADOS_BANCARIOS');
      setAsked({ conta, termo: found?.termo });
    },
  });

  async function post(conta: ContaDebito) {
    const outcome = await postAlteracaoContaDebito(cartao, conta);
    if (outcome.ok || isInDoubt(outcome)) navigation.dispatch(outdateScreens);
    return outcome;
  }

  const [send, isSending] = usePress(post, {
    async taken({ textoRetorno }) {
      setAsked(undefined);
      await clock.sleep(BETWEEN_DIALOGS);
      setSent({ text: textoRetorno });
    },
  });

  return {
    askConsent,
    isSending,
    consent: {
      visible: asked !== undefined,
      termo: asked?.termo,
      onAccept: () => asked && send(asked.conta),
      onClose: () => setAsked(undefined),
    },
    confirmation: {
      isVisible: sent !== undefined,
      text: sent?.text,
      onClose: () => setSent(undefined),
    },
  };
}
