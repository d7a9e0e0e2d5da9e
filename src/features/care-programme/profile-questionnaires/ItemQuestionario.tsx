/*
 * Renders one health profile questionnaire as a pressable row with a status icon, its title and an
 * arrow. The row holds no state: `respondido` picks both the icon and the status read aloud, and a
 * press goes straight to the caller's `onPress`.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { tituloDe } from '../questionnaires/texts';
import type { QuestionarioPerfilSaude } from './services';

interface ItemQuestionarioProps {
  item: QuestionarioPerfilSaude;
  onPress: () => void;
}

export function ItemQuestionario({ item, onPress }: ItemQuestionarioProps) {
  const titulo = tituloDe(item);
  // A null or missing `respondido` counts as unanswered, so 'Gestação' is then read aloud as
  // 'Gestação, não respondido'.
  return (
    <Touchable
      accessibilityLabel={`${titulo}, ${item.respondido ? 'respondido' : 'não respondido'}`}
      onPress={onPress}
      style={styles.row}
    >
      {item.respondido ? (
        <Icon color={colors.lightLimeGreen2} name="check-circle" size={20} />
      ) : (
        <Icon color={colors.yellow} name="info" size={20} />
      )}
      <Text look="heading" numberOfLines={2} style={styles.title}>
        {titulo}
      </Text>
      <Icon color={colors.green} name="arrow-right" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { ...row, gap: space.m, minHeight: 70, paddingVertical: space.s },
  title: { flex: 1 },
});
