import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate, toDia } from '@/core/format';
import { useToday } from '@/core/hooks';
import {
  horaDe,
  hourHasCome,
  hourValidation,
  momentoEm,
  todayTomorrowOrYesterday,
} from '@/features/timeline';
import { HourInput } from '@/forms/inputs/HourInput';
import { InputDateTime } from '@/forms/inputs/InputDateTime';
import { LabelError } from '@/forms/Label';
import { Button } from '@/ui/kit/Button';
import { InputIconCustom, InputIconCustomElement } from '@/ui/kit/InputIconCustom';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, flex, row, space } from '@/ui/theme';

interface DateInputProps {
  /** Names the sheet in which it is changed. */
  modalTitle: string;
  value: Date;
  onChange: (moment: Date) => void;
}

/** When something was measured: a line that says it, and a sheet to change it. */
export function DateInput({ modalTitle, value, onChange }: DateInputProps) {
  const [isOpen, setOpen] = useState(false);
  const today = useToday();
  const day = todayTomorrowOrYesterday(value, today, true);
  const isThisYear = today.startsWith(String(value.getFullYear()));
  const text = formatDate(value, `DD [de] MMMM ${isThisYear ? '' : '[de] YYYY '}[às] HH:mm`);
  const close = () => setOpen(false);

  return (
    <>
      <Touchable
        accessibilityHint="Altera a data"
        onPress={() => setOpen(true)}
        style={styles.line}
      >
        <InputIconCustom icon={{ name: 'calendar' }} />
        <Text look="detail" style={flex}>
          {day ? `${day}, ${text}` : text}
        </Text>
        <InputIconCustom icon={{ name: 'pencil-edit' }} />
      </Touchable>
      <ModalBottom
        header={{ label: modalTitle, showCloseButton: false }}
        modal={{ isVisible: isOpen, onBackdropPress: close }}
      >
        <DateSheet
          onSave={(moment) => {
            onChange(moment);
            close();
          }}
          value={value}
        />
      </ModalBottom>
    </>
  );
}

interface DateSheetProps {
  value: Date;
  onSave: (moment: Date) => void;
}

/** Begins anew each time it opens: what was left without saving is gone. */
function DateSheet({ value, onSave }: DateSheetProps) {
  const [dia, setDia] = useState(toDia(value));
  const [hora, setHora] = useState(horaDe(value));
  const [error, setError] = useState('');

  function findError() {
    if (!hora) return 'Preencha todos os campos.';
    if (!hourValidation(hora)) return 'Horário inválido.';
    return hourHasCome(dia, hora) ? '' : 'Data não pode ser futura.';
  }

  function save() {
    const found = findError();
    setError(found);
    if (!found) onSave(momentoEm(dia, hora));
  }

  return (
    <>
      <View style={styles.fields}>
        <View style={styles.day}>
          <InputDateTime
            label="Dia"
            onChange={(next) => {
              setDia(next);
              setError('');
            }}
            right={InputIconCustomElement({ name: 'calendar' })}
            value={dia}
          />
        </View>
        <HourInput
          containerStyle={flex}
          label="Horário"
          onChange={(next) => {
            setHora(String(next));
            setError('');
          }}
          right={InputIconCustomElement({ name: 'clock-outline', size: 20 })}
          value={hora}
        />
      </View>
      <LabelError error={error} />
      <Button label="salvar" onPress={save} style={styles.save} type="green" />
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    ...row,
    ...borderWithRadius,
    backgroundColor: colors.white,
    borderColor: colors.borderLightGray,
    gap: space.s,
    minHeight: 44,
    padding: space.s,
  },
  fields: { flexDirection: 'row', gap: space.s },
  // Ten characters, however large they are.
  day: { flex: 1.3 },
  save: { marginTop: space.m },
});
