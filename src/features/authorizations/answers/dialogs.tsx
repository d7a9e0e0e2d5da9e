import { useState } from 'react';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { Message, type MessageProps } from '@/ui/kit/Message';
import { useReturnToList } from '../useReturnToList';

export const DiscardAnswer = ({ asks }: { asks: boolean }) => (
  <ConfirmLeave
    asks={asks}
    confirmLabel="Sim, descartar"
    message="Você não enviou sua resposta para o atendimento Corvia, você tem certeza que deseja descartar sua resposta?"
    title="Descartar resposta"
  />
);

type AnswerSentProps = Pick<MessageProps, 'title' | 'message' | 'label' | 'dismissible'>;

/** However it is closed, it leads to the list: on this screen the answer could go a second time. */
export function AnswerSent(texts: AnswerSentProps) {
  const [isVisible, setVisible] = useState(true);
  const returnToList = useReturnToList();

  return (
    <Message
      {...texts}
      isVisible={isVisible}
      next={returnToList}
      onClose={() => setVisible(false)}
    />
  );
}
