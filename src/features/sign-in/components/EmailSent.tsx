import type { ReactNode } from 'react';
import { Message } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

interface EmailSentProps {
  /** Where the link for a new password went. The dialog shows while there is one. */
  email: string | undefined;
  /** The owner forgets the address. */
  onClose: () => void;
  next?: () => void;
  footer?: ReactNode;
}

export const EmailSent = ({ email, onClose, next, footer }: EmailSentProps) => (
  <Message
    dismissible={false}
    footer={footer}
    isVisible={email !== undefined}
    message={
      <Text color={colors.gray} look="lead">
        Um e-mail foi enviado para{' '}
        <Text color={colors.gray} look="heading">
          {email}
        </Text>{' '}
        para a criação de uma nova senha.{'\n\n'}
        Caso não tenha recebido, veja sua caixa de spam.
      </Text>
    }
    next={next}
    onClose={onClose}
    title="E-mail enviado"
  />
);
