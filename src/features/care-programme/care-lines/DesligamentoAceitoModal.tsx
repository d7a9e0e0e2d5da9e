/*
 * Tells the member that leaving a care line has succeeded. Whether it is visible, how it closes
 * and what comes next are handed on to Message as they are, so the parent keeps control.
 */
import type { Maybe } from '@/core/maybe';
import { Message, type MessageProps } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

interface DesligamentoAceitoModalProps
  extends Pick<MessageProps, 'isVisible' | 'onClose' | 'next'> {
  /** Of the care line. */
  title: Maybe<string>;
}

/**
 * The title taken out here goes into the sentence; the dialog's own heading is fixed.
 */
export const DesligamentoAceitoModal = ({ title, ...message }: DesligamentoAceitoModalProps) => (
  <Message {...message} label="Fechar" title="Desligamento">
    <Text color={colors.gray} look="lead" style={{ marginVertical: space.s }}>
      Seu desligamento na linha de cuidado{' '}
      <Text color={colors.gray} look="lead" weight="bold">
        {title}
      </Text>
      , foi realizado com sucesso.
    </Text>
  </Message>
);
