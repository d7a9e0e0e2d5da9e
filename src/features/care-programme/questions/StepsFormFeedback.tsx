import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Button, type ButtonProps } from '@/ui/kit/Button';
import { Load, type LoadProps } from '@/ui/kit/Load';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { RespostaExibida } from './records';
import { StepsFormInfoBox } from './StepsFormInfoBox';

interface StepsFormFeedbackProps {
  label: string;
  feedback: string;
  /** Address of a picture. */
  feedbackImage?: Maybe<string>;
  /** Where the feedback leads. */
  infoBoxButton?: Omit<ButtonProps, 'type'>;
  answers?: LoadProps<RespostaExibida[]>['load'];
  buttonLabel?: string;
  /** Without it there is no button at the end. */
  onClose?: () => void;
}

/** What a questionnaire says about the answers it got. */
export const StepsFormFeedback = ({
  label,
  feedback,
  feedbackImage,
  infoBoxButton,
  answers,
  buttonLabel = 'ver questionários',
  onClose,
}: StepsFormFeedbackProps) => (
  <View style={styles.page}>
    <Text>{label}</Text>
    <StepsFormInfoBox button={infoBoxButton} image={feedbackImage} isMain text={feedback} />
    <View style={styles.answers}>
      {answers && (
        <Load block="as suas respostas" load={answers}>
          {(respostas) => respostas.map(drawAnswer)}
        </Load>
      )}
    </View>
    {onClose && <Button label={buttonLabel} onPress={onClose} type="green" />}
  </View>
);

const drawAnswer = (
  { enunciadoPergunta, resposta, textoAlternativa }: RespostaExibida,
  place: number,
) => (
  <View key={place} style={[styles.answer, place > 0 && styles.next]}>
    <Text weight="bold">{enunciadoPergunta}</Text>
    <Text>{resposta || textoAlternativa}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.m },
  // The button stands at the bottom when there is room.
  answers: { flexGrow: 1 },
  answer: { gap: space.xs, paddingVertical: space.s },
  next: { borderColor: colors.menuBorderGray, borderTopWidth: 1 },
});
