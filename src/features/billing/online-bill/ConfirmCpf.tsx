import { useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { digitsOf } from '@/core/format';
import { InputFrame, inputStyle } from '@/forms/InputFrame';
import { appEvents } from '@/platform/appEvents';
import { Button } from '@/ui/kit/Button';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Text } from '@/ui/Text';
import { colors, FONT_SIZE_MULTIPLIER, space } from '@/ui/theme';

interface ConfirmCpfProps {
  /** Digits, of whoever answers for the contract's bills. */
  cpf: string;
  isVisible: boolean;
  onClose: () => void;
  onConfirm: () => void;
  onMismatch: () => void;
}

const CPF = /^(\d{3})(\d{3})(\d{3})(\d{2})$/;

/** Asks for the three digits of a CPF that it leaves out. */
export function ConfirmCpf({ cpf, isVisible, onClose, onConfirm, onMismatch }: ConfirmCpfProps) {
  const [, first, second, hidden, last] = CPF.exec(cpf) ?? [];

  function check(typed: string) {
    onClose();
    if (typed === hidden) onConfirm();
    else onMismatch();
  }

  return (
    <ModalBottom
      contentStyle={styles.content}
      header={{ label: 'ATUALIZAR SERVIÇO' }}
      modal={{ isVisible, onBackdropPress: onClose }}
    >
      <Text>Para confirmar a operação complete o CPF do responsável.</Text>
      <Gap after={last && `-${last}`} before={first && `${first}.${second}.`} onSubmit={check} />
    </ModalBottom>
  );
}

/** The CPF's digits that the back end hides, and what stands for them until they are typed. */
const HIDDEN = 3;
const PLACEHOLDER = 'X'.repeat(HIDDEN);

interface GapProps {
  before?: string;
  after?: string;
  onSubmit: (typed: string) => void;
}

/** Lives only while the sheet is open, and so do the typed digits. */
function Gap({ before, after, onSubmit }: GapProps) {
  const [typed, setTyped] = useState('');
  const [isFocused, setFocused] = useState(false);
  const input = useRef<TextInput>(null);

  return (
    <>
      <Pressable
        accessible={false}
        onPress={() => appEvents.showKeyboard(input.current)}
        tabIndex={-1}
      >
        <InputFrame focus={isFocused} label="CPF" style={styles.frame}>
          <Text look="lead">{before}</Text>
          <View>
            {/* Gives the field its width, at any size of text. */}
            <Text aria-hidden look="lead" style={styles.measure}>
              {PLACEHOLDER}
            </Text>
            <TextInput
              accessibilityLabel="Três dígitos que faltam no CPF"
              autoComplete="off"
              cursorColor={colors.green}
              keyboardType="number-pad"
              maxFontSizeMultiplier={FONT_SIZE_MULTIPLIER}
              onBlur={() => setFocused(false)}
              onChangeText={(text) => setTyped(digitsOf(text).slice(0, HIDDEN))}
              onFocus={() => setFocused(true)}
              onSubmitEditing={() => onSubmit(typed)}
              placeholder={PLACEHOLDER}
              placeholderTextColor={colors.grayLight}
              ref={input}
              style={styles.input}
              value={typed}
            />
          </View>
          <Text look="lead">{after}</Text>
        </InputFrame>
      </Pressable>
      <Button label="CONFIRMAR" onPress={() => onSubmit(typed)} type="green" />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.m },
  frame: { height: 48 },
  measure: { opacity: 0, padding: space.xs },
  input: {
    ...inputStyle,
    ...StyleSheet.absoluteFill,
    borderBottomColor: colors.green,
    borderBottomWidth: 1,
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlign: 'center',
    width: '100%',
  },
});
