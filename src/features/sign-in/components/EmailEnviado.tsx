import type { ReactNode } from 'react';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { DoneDialog } from './DoneDialog';

interface EmailEnviadoProps {
  /** Where the link for a new password went. The dialog shows while there is one. */
  email: string | undefined;
  /** "Ok" was pressed: the owner forgets the address. */
  onClose: () => void;
  /** The dialog has gone after "Ok". */
  onClosed?: () => void;
  footer?: ReactNode;
}

export const EmailEnviado = ({ email, onClose, onClosed, footer }: EmailEnviadoProps) => (
  <DoneDialog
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
    onClose={onClose}
    onClosed={onClosed}
    title="E-mail enviado"
  />
);
