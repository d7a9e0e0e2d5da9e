/*
 * Shows one answered dose again, with its time, day and dosage, and asks anew whether it was
 * taken. It holds no state: the parent opens it by passing a dose and closes it by taking the dose
 * away, which it has to do after an answer as well as on onClose.
 */
import { StyleSheet, View } from 'react-native';
import { type Dia, formatDate } from '@/core/format';
import { useToday } from '@/core/hooks';
import { Button } from '@/ui/kit/Button';
import { InputIconCustom } from '@/ui/kit/InputIconCustom';
import { Notice } from '@/ui/kit/Notice';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, flex, row, space } from '@/ui/theme';
import { dosageOf } from '../dosage';
import type { AgendamentoMedicamento } from '../records';
import { DoseTag } from './DoseTag';
import { timeOf } from './doses';
import { YesOrNoButtons } from './YesOrNoButtons';

interface AgendaEditModalProps {
  /**
   * The day that the dose belongs to, which may differ from the one the agenda shows by now.
   */
  dia: Dia;
  /** Open while there is one. */
  dose: AgendamentoMedicamento | undefined;
  onAnswer: (wasTaken: boolean) => void;
  onClose: () => void;
}

/** Changes what was said of a dose. Only its buttons close it. */
export function AgendaEditModal({ dia, dose, onAnswer, onClose }: AgendaEditModalProps) {
  // Undefined without a dose or a starting time; the sentence below then leaves the time out.
  const time = dose && timeOf(dose);
  // Gives "Agendado para às 13:10, hoje" for today, and "Agendado para às 13:10, 03/05/24" for
  // another day. Without a time it is "Agendado para hoje".
  const day = dia === useToday() ? 'hoje' : formatDate(dia, 'DD/MM/YY');
  return (
    <Notice
      footer={
        <>
          <YesOrNoButtons nome={dose?.nome} onPress={onAnswer} />
          <Button label="fechar" onPress={onClose} type="transparentTextGreen" />
        </>
      }
      isVisible={Boolean(dose)}
      name={dose?.nome}
    >
      {dose && (
        <View style={styles.rows}>
          <View style={styles.row}>
            <Text color={colors.darkestGray} look="strong" style={flex} weight="bold">
              {dose.nome}
            </Text>
            <DoseTag dose={dose} />
          </View>
          <View style={styles.row}>
            <InputIconCustom icon={{ name: 'clock' }} />
            <Text look="detail" style={flex}>
              {[`Agendado para ${time ? `às ${time}, ` : ''}${day}`, dosageOf(dose)]
                .filter(Boolean)
                .join('\n')}
            </Text>
          </View>
        </View>
      )}
    </Notice>
  );
}

const styles = StyleSheet.create({
  rows: { gap: space.s },
  row: {
    ...row,
    ...borderWithRadius,
    backgroundColor: colors.darkWhite,
    borderColor: colors.lightGray,
    gap: space.s,
    padding: space.s,
  },
});
