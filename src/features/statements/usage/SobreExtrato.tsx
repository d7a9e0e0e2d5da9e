/*
 * A small round button that opens an explanatory notice. One boolean of local state links them:
 * pressing the button shows the notice, and OK or a dismissal hides it again.
 */
import { useState } from 'react';
import { Button } from '@/ui/kit/Button';
import { CircleButton } from '@/ui/kit/CircleButton';
import { Notice } from '@/ui/kit/Notice';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

/**
 * The button shows only an icon, so this name gives it a label for screen readers; the notice
 * bears the same one.
 */
const NAME = 'Sobre o extrato';

/** Explains why a statement may hold uses of other periods. */
export function SobreExtrato() {
  const [isOpen, setOpen] = useState(false);
  // Shared by the OK button and `onDismiss`, so both ways of leaving the notice end in the same
  // state.
  const close = () => setOpen(false);

  return (
    <>
      <CircleButton
        accessibilityLabel={NAME}
        backgroundColor={colors.transparent}
        borderColor={colors.green}
        icon="info"
        onPress={() => setOpen(true)}
        size={20}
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
