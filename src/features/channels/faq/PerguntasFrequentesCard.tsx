import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { Icon } from '@/ui/icons/Icon';
import { BoxItem } from '@/ui/kit/BoxItem';
import { Shadow } from '@/ui/kit/Shadow';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { GrupoPerguntas } from './perguntas';
import type { PerguntasFrequentesRoutes } from './routes';

interface PerguntasFrequentesCardProps extends GrupoPerguntas {
  expanded: boolean;
  onToggle: () => void;
}

/** The questions about one feature, which open under its name. */
export function PerguntasFrequentesCard({
  title,
  data,
  expanded,
  onToggle,
}: PerguntasFrequentesCardProps) {
  const navigation = useNavigation<PerguntasFrequentesRoutes>();

  return (
    <Shadow style={styles.card}>
      <Touchable aria-expanded={expanded} onPress={onToggle} style={styles.title}>
        <Text look="strong" style={flex}>
          {title}
        </Text>
        <View style={[styles.arrow, expanded && styles.down]}>
          <Icon color={colors.green} name="arrow-right" size={12} />
        </View>
      </Touchable>
      {expanded &&
        data.map((pergunta, place) => (
          <BoxItem
            key={String(place)}
            onPress={() => navigation.navigate('PerguntasFrequentesDetalhes', { pergunta })}
            titulo={pergunta.tema || title}
          />
        ))}
    </Shadow>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.white,
    borderColor: colors.lightGray,
    borderRadius: 8,
    borderWidth: 1,
    marginBottom: space.m,
    paddingHorizontal: space.s,
  },
  title: {
    ...row,
    gap: space.s,
    minHeight: 56,
    paddingHorizontal: space.s,
    paddingVertical: space.s,
  },
  // Above those of the questions.
  arrow: { marginRight: space.s },
  down: { transform: [{ rotate: '90deg' }] },
});
