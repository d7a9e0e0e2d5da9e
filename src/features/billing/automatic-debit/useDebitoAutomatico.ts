import { useLoadByKey, usePress } from '@/core/hooks';
import { isInDoubt, type Outcome, success } from '@/core/http';
import { say } from '@/core/say';
import { useUsuario } from '@/core/slices';
import { isInForce } from './registro';
import {
  cancelamentoDebitoAutomatico,
  deleteSolicitacaoDebitoAutomatico,
  getStatusDebitoAutomatico,
  type PedidoDebito,
  type RegistroDebito,
  solicitarDebitoAutomatico,
} from './services';

/** The member's record, and the changes to it. */
export function useDebitoAutomatico() {
  const cartao = useUsuario()?.cartao ?? '';
  const { data, error, reload, update } = useLoadByKey(cartao, getStatusDebitoAutomatico);

  /** Shows what a change has led to. Where its answer doesn't say, or got lost, it asks. */
  async function follow(change: Promise<Outcome<RegistroDebito | undefined>>, message: string) {
    const outcome = await change;
    if (outcome.ok) {
      const answer = outcome.data;
      // Only a load takes away the warning that the last one has left.
      if (answer?.habilitado == null || error) await reload();
      else update(() => answer);
      say('success', message);
    } else if (isInDoubt(outcome)) await reload();
    return outcome;
  }

  const [request, isSaving] = usePress((pedido: PedidoDebito) =>
    follow(solicitarDebitoAutomatico(cartao, pedido), 'Solicitação realizada.'),
  );

  const [cancel, isCancelling] = usePress(() =>
    data && isInForce(data)
      ? follow(cancelamentoDebitoAutomatico(cartao), 'Débito automático cancelado.')
      : follow(deleteSolicitacaoDebitoAutomatico(cartao), 'Solicitação cancelada.'),
  );

  const [retry, isRetrying] = usePress(async () => success(await reload()));

  return { data, error, retry, isRetrying, request, isSaving, cancel, isCancelling };
}
