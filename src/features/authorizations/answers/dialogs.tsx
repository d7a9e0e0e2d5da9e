import { useState } from 'react';
import { BROKEN_OFF } from '@/forms/progress';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { Message, type MessageProps } from '@/ui/kit/Message';
import { useReturnToList } from '../useReturnToList';

const NOTHING_SENT = {
  title: 'Descartar resposta',
  message:
    'Você não enviou sua resposta para o atendimento Corvia, você tem certeza que deseja descartar sua resposta?',
  confirmLabel: 'Sim, descartar',
};

interface DiscardAnswerProps {
  hasPhotos: boolean;
  /** Some of the answer has arrived, and waits for the rest. */
  isBrokenOff: boolean;
  /** Being sent, or sent: leaving loses nothing. */
  isSafe: boolean;
}

export const DiscardAnswer = ({ hasPhotos, isBrokenOff, isSafe }: DiscardAnswerProps) => (
  <ConfirmLeave
    {...(isBrokenOff ? BROKEN_OFF : NOTHING_SENT)}
    asks={(hasPhotos || isBrokenOff) && !isSafe}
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
