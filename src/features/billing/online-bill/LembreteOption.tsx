import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formataTelefone, phoneDigits } from '@/core/format';
import { useUsuario } from '@/core/slices';
import { Checkbox } from '@/forms/Checkbox';
import { Form } from '@/forms/Form';
import { Icon } from '@/ui/icons/Icon';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { type Lembrete, lembreteFor } from './choices';

const CANAIS = {
  celular: {
    label: 'Celular',
    title: 'ALTERAR CELULAR',
    type: 'mobile-phone',
    question: 'Número para lembrete por celular',
    show: formataTelefone,
    read: phoneDigits,
  },
  email: {
    label: 'Email',
    title: 'ALTERAR EMAIL',
    type: 'email',
    question: 'Email para lembrete',
    show: String,
    read: String,
  },
} as const;

interface LembreteOptionProps {
  canal: keyof typeof CANAIS;
  lembrete: Lembrete;
  onChange: (lembrete: Lembrete) => void;
  disabled: boolean;
}

/** A reminder to tick, with the sheet that asks where it shall go. */
export function LembreteOption({ canal, lembrete, onChange, disabled }: LembreteOptionProps) {
  const { label, title, type, question, show, read } = CANAIS[canal];
  const { isTicked, value } = lembrete;
  const own = useUsuario()?.[canal];
  const [isAsking, setAsking] = useState(false);

  function tick(isWanted: boolean) {
    onChange({ isTicked: isWanted, value: '' });
    setAsking(isWanted);
  }

  function closeWith(address: string | undefined) {
    onChange(lembreteFor(address));
    setAsking(false);
  }

  const edit = (
    <Touchable
      accessibilityLabel={`Alterar ${label.toLowerCase()}: ${show(value)}`}
      disabled={disabled}
      onPress={() => setAsking(true)}
      style={styles.edit}
    >
      <Text look="detail" style={styles.value}>
        {show(value)}
      </Text>
      <Icon color={colors.green} name="pencil" size={16} />
    </Touchable>
  );

  return (
    <>
      <Checkbox
        after={value ? edit : undefined}
        disabled={disabled}
        label={label}
        onChange={tick}
        style={styles.option}
        touchableStyle={value ? optionStyles.boxBeside : optionStyles.box}
        value={isTicked}
      />
      <ModalBottom
        header={{ label: title, close: () => closeWith(value) }}
        modal={{ isVisible: isAsking, dismissible: false }}
      >
        <Form
          campos={[{ type, field: { name: canal, required: true }, props: { label: question } }]}
          initialState={{ [canal]: value || own || '' }}
          onSubmit={(values) => closeWith(read(values[canal]))}
          submitButton={{ label: 'CONFIRMAR', type: 'green' }}
        />
      </ModalBottom>
    </>
  );
}

const HEIGHT = 56;

export const optionStyles = StyleSheet.create({
  box: { minHeight: HEIGHT },
  /** Leaves the rest of its line to what stands after it. */
  boxBeside: { flex: undefined, flexBasis: 'auto', flexGrow: 0, flexShrink: 0, minHeight: HEIGHT },
});

const styles = StyleSheet.create({
  option: { columnGap: space.m, justifyContent: 'space-between' },
  edit: { ...row, flexShrink: 1, gap: space.s, minHeight: 44, minWidth: 0 },
  value: { flexShrink: 1, minWidth: 0, textAlign: 'right' },
});
