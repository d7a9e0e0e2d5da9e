import { useState } from 'react';
import { Confirm, type ConfirmProps } from '@/ui/kit/Confirm';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { useReturnToList } from '../useReturnToList';

export const DescartarResposta = (when: { asks: boolean; isBusy: boolean }) => (
  <ConfirmLeave
    {...when}
    confirmLabel="Sim, descartar"
    message="Você não enviou sua resposta para o atendimento Corvia, você tem certeza que deseja descartar sua resposta?"
    title="Descartar resposta"
  />
);

type RespostaEnviadaProps = Pick<
  ConfirmProps,
  'title' | 'message' | 'confirmLabel' | 'cancelOnBackdropPress'
>;

/** However it is closed, it leads to the list: on this screen the answer could go a second time. */
export function RespostaEnviada(texts: RespostaEnviadaProps) {
  const [isVisible, setVisible] = useState(true);
  const returnToList = useReturnToList();
  const close = () => setVisible(false);

  return (
    <Confirm
      {...texts}
      isVisible={isVisible}
      modal={{ modalProps: { onModalHide: returnToList } }}
      onCancel={close}
      onConfirm={close}
      showCancelButton={false}
    />
  );
}
