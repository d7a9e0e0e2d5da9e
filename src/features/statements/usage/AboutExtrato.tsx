/*
 * An icon button and the notice that it opens, tied together by one boolean of local state. The
 * icon sets it to true, while the OK button and the dismissal of the notice share the handler that
 * sets it back.
 */
import { useState } from 'react';
import { Button } from '@/ui/kit/Button';
import { HeaderButtonIcon } from '@/ui/kit/HeaderButtonIcon';
import { Notice } from '@/ui/kit/Notice';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

/**
 * Serves both as the accessibility label of the icon and as the name of the notice.
 */
const NAME = 'Sobre o extrato';

/** Explains why a statement may hold uses of other periods. */
export function AboutExtrato() {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  return (
    <>
      <HeaderButtonIcon
        accessibilityLabel={NAME}
        color={colors.green}
        name="info-outline"
        onPress={() => setOpen(true)}
      />
      <Notice
        footer={<Button label="OK" onPress={close} type="lightGreen" />}
        isVisible={isOpen}
        name={NAME}
        onDismiss={close}
      >
        <Text>
          Nesta lista serão apresentados as utilizações do beneficiário pelo período que a Corvia
          recebeu a cobrança do prestador (hospital, laboratório, médico, etc), portanto podem ser
          listados itens executados ou atendidos em diferentes períodos.
        </Text>
      </Notice>
    </>
  );
}
