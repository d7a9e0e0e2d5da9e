import { usePress } from '@/core/hooks';
import { type Cartao, nameOf } from '@/core/member';
import { say } from '@/core/say';
import { deleteCartao as dropCartao, useUsuario } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { Confirm } from '@/ui/kit/Confirm';
import { deleteCartao } from '../services';

interface ConfirmRemovalProps {
  /** Nothing: closed. */
  cartao: Cartao | undefined;
  onClose: () => void;
  onRemoved: () => void;
}

/** Asks before it takes an additional card off the login. */
export function ConfirmRemoval({ cartao, onClose, onRemoved }: ConfirmRemovalProps) {
  const dispatch = useAppDispatch();
  const own = useUsuario()?.cartao;

  const [remove] = usePress(deleteCartao, {
    taken(_, __, numero) {
      dispatch(dropCartao(numero));
      say('success', 'Cartão removido');
      onRemoved();
    },
  });

  async function confirm() {
    if (own && cartao?.numero) await remove(own, cartao.numero);
    onClose();
  }

  return (
    <Confirm
      confirmLabel="Excluir"
      confirmType="destructive"
      isVisible={cartao !== undefined}
      message="Tem certeza que deseja excluir?"
      onCancel={onClose}
      onConfirm={confirm}
      subtitle={nameOf(cartao)}
      title="Remover cartão"
    />
  );
}
