import type { ReactNode } from 'react';
import { Confirm } from '@/ui/kit/Confirm';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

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
  <Confirm
    cancelOnBackdropPress={false}
    confirmOnHide
    footer={footer}
    isVisible={email !== undefined}
    message={
      <Text color={colors.gray} size={16}>
        Um e-mail foi enviado para{' '}
        <Text color={colors.gray} size={16} weight="semibold">
          {email}
        </Text>{' '}
        para a criação de uma nova senha.{'\n\n'}
        Caso não tenha recebido, veja sua caixa de spam.
      </Text>
    }
    onCancel={onClose}
    onConfirm={onClosed}
    showCancelButton={false}
    title="E-mail enviado"
  />
);
