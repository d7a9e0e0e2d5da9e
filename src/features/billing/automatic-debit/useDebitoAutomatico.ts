import { useLoad, usePress } from '@/core/hooks';
import { say } from '@/core/say';
import { useUsuario } from '@/core/slices';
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

/** The member's record, and the changes to it. After each, another page stands there to be read. */
export function useDebitoAutomatico(startOver: () => void) {
  const cartao = useUsuario()?.cartao ?? '';
  const debito = useLoad(getStatusDebitoAutomatico, [cartao], { of: boletos });
  const isActive = debito.data !== undefined && isInForce(debito.data);

  function take(now: RegistroDebito | null | undefined, message: string) {
    if (now?.habilitado != null) debito.update(() => now);
    startOver();
    say('success', message);
  }

  const [request, isSaving] = usePress(
    (pedido: PedidoDebito) => solicitarDebitoAutomatico(cartao, pedido),
    { taken: (now) => take(now, 'Solicitação realizada.') },
  );

  const [cancel, isCancelling] = usePress(
    () => (isActive ? cancelamentoDebitoAutomatico : deleteSolicitacaoDebitoAutomatico)(cartao),
    {
      taken: (now) =>
        take(now, isActive ? 'Débito automático cancelado.' : 'Solicitação cancelada.'),
    },
  );

  return { debito, request, isSaving, cancel, isCancelling };
}
