import isEqual from 'fast-deep-equal';
import { isStale, useLoad, usePress } from '@/core/hooks';
import { failure, keepAsker, success } from '@/core/http';
import { say } from '@/core/say';
import { useCartaoUsuario, useUsuario } from '@/core/slices';
import { FormaPagamento } from '../services';
import { boletos } from '../topics';
import { isInForce } from './record';
import {
  cancelamentoDebitoAutomatico,
  deleteSolicitacaoDebitoAutomatico,
  getStatusDebitoAutomatico,
  type PedidoDebito,
  type RegistroDebito,
  solicitarDebitoAutomatico,
} from './services';

const CHANGED = 'Sua solicitação mudou. Confira-a novamente.';

const ENDED_TOO = 'O débito automático do seu plano também foi encerrado.';

interface Follow {
  /** After each change another page stands there to be read. */
  startOver: () => void;
  /** The account that was sent is on file. */
  saved: () => void;
  /** None is on file any more. */
  ended: () => void;
}

/** The member's record, and the changes to it. */
export function useDebitoAutomatico({ startOver, saved, ended }: Follow) {
  const cartao = useUsuario()?.cartao ?? '';
  const isDebited = useCartaoUsuario()?.formaPagamento === FormaPagamento.DEBITO_CONTA;
  const debito = useLoad(getStatusDebitoAutomatico, cartao && [cartao], { of: boletos });

  function take(now: RegistroDebito | null | undefined, message: string) {
    if (now?.habilitado != null) debito.update(() => now);
    startOver();
    say('success', message);
  }

  const [request, isSaving] = usePress(
    (pedido: PedidoDebito) => solicitarDebitoAutomatico(cartao, pedido),
    {
      taken(now) {
        saved();
        take(now, 'Solicitação realizada.');
      },
    },
  );

  /** The member gives up what they have read of: not a later request, nor a debit that came of it. */
  async function endRead(read: RegistroDebito) {
    const ask = keepAsker();
    const today = isStale(debito)
      ? await getStatusDebitoAutomatico(cartao)
      : success(debito.data ?? read);
    if (!today.ok) return today;
    if (!isEqual(today.data.solicitacao, read.solicitacao)) {
      await debito.reload();
      return failure(CHANGED);
    }
    const end = isInForce(read) ? cancelamentoDebitoAutomatico : deleteSolicitacaoDebitoAutomatico;
    return ask(() => end(cartao));
  }

  const [cancel, isCancelling] = usePress(endRead, {
    taken(now, read) {
      ended();
      if (isInForce(read)) return take(now, 'Débito automático cancelado.');
      take(now, 'Solicitação cancelada.');
      // Who withdraws an update of their debit may count on the former one.
      if (isDebited && now?.habilitado === false) say('warning', ENDED_TOO);
    },
  });

  return { debito, request, isSaving, cancel, isCancelling };
}
