import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { Icon } from '@/ui/icons/Icon';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, flex, row, space } from '@/ui/theme';

interface ItemLocalRealizacaoProps {
  nome: string;
  bairros: string[];
  selected: boolean;
  onPress: () => void;
}

export const ItemLocalRealizacao = ({
  nome,
  bairros,
  selected,
  onPress,
}: ItemLocalRealizacaoProps) => (
  <Touchable
    accessibilityRole="radio"
    activeOpacity={0.6}
    aria-checked={selected}
    onPress={onPress}
    style={[styles.place, selected && styles.chosen]}
  >
    <View style={styles.texts}>
      <Text look="heading">{nome}</Text>
      {bairros.length > 0 && (
        <View style={styles.where}>
          <Icon color={colors.grayLight} name="marker" size={13} />
          <Text look="caption" style={flex}>
            {capitalizeString(bairros.join(', '))}
          </Text>
        </View>
      )}
    </View>
    <View style={!selected && styles.unseen}>
      <Icon color={colors.green} name="check-circle" size={20} />
    </View>
  </Touchable>
);

const BARS = Array.from({ length: 6 }, () => ({ height: 50 }));

export const LocalRealizacaoLoading = () => <Skeleton blocks={BARS} />;

const styles = StyleSheet.create({
  place: {
    ...row,
    ...borderWithRadius,
    backgroundColor: colors.lightGray7,
    borderColor: colors.lightGray7,
    gap: space.s,
    marginBottom: space.s,
    padding: space.m,
  },
  chosen: { backgroundColor: colors.white, borderColor: colors.green },
  texts: { flex: 1, gap: space.xs },
  where: { ...row, gap: space.xs },
  // It keeps its room, so that a name doesn't break anew under the finger.
  unseen: { opacity: 0 },
});
