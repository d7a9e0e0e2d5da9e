import { useState } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useInView, usePress } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { say } from '@/core/say';
import { Button } from '@/ui/kit/Button';
import { Message } from '@/ui/kit/Message';
import type { Autorizacao } from '../../records';
import { type Revalidacao, revalidarAutorizacao } from '../../services';
import { useReturnToList } from '../../useReturnToList';

const inWords = ({ validade, mensagemProtocolo, mensagemProrrogacao }: Revalidacao) =>
  validade
    ? {
        title: `A data de validade desta autorização foi alterada para ${validade}`,
        message: mensagemProtocolo,
      }
    : { title: mensagemProrrogacao || 'A data de validade desta autorização não foi alterada' };

interface BotaoRevalidarProps {
  autorizacao: Autorizacao;
  /** False: there is time enough. What the answer said still stands there. */
  isDue: boolean;
}

/** Asks for more time to use an authorization. */
export function BotaoRevalidar({ autorizacao, isDue }: BotaoRevalidarProps) {
  const { autorizacao: numero, numeroCartao, validade } = autorizacao;
  const isAllowed = usePermission(F.FUNC_AUTORIZACOES_REVALIDAR);
  const isInView = useInView();
  const returnToList = useReturnToList();
  const [answer, setAnswer] = useState<Revalidacao>({});
  const [isTold, setTold] = useState(false);

  const [revalidate, isBusy] = usePress(revalidarAutorizacao, {
    // Whoever went to the other tab or back meanwhile is told there.
    taken(revalidacao) {
      const type = revalidacao.validade ? 'success' : 'warning';
      if (!isInView()) say(type, inWords(revalidacao).title);
    },
    done(revalidacao) {
      setAnswer(revalidacao);
      setTold(true);
    },
  });

  function ask() {
    if (numero && numeroCartao) void revalidate(numero, numeroCartao, validade);
  }

  if (!isAllowed) return null;
  return (
    <>
      {isDue && numero ? (
        <Button label="Alterar validade" loading={isBusy} onPress={ask} type="green" />
      ) : null}
      <Message
        {...inWords(answer)}
        isVisible={isTold}
        next={returnToList}
        onClose={() => setTold(false)}
      />
    </>
  );
}
