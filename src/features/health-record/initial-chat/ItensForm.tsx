/*
 * Draws the health topics as tiles that act together as one radio group. It keeps no state: the
 * parent passes in the chosen topic and learns of a press through onChange, and the tile that
 * matches is recoloured and marked as checked. While chosen is undefined, no tile is marked.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { SecaoPerfilSaude } from '../profile/records';
import { perfilSaudeIndex } from '../profile/secoes';

type Topico = SecaoPerfilSaude['key'];

/**
 * The tiles follow this order. The type ensures that each entry is a known key, but not that every
 * key is here, so a new section needs an entry of its own to get a tile.
 */
const TOPICOS: Topico[] = [
  'habitosVida',
  'alergias',
  'historicoDoencas',
  'historicoExames',
  'historicoCirurgias',
  'usoMedicinal',
];

interface ItensFormProps {
  chosen: Topico | undefined;
  onChange: (topico: Topico) => void;
}

/** What the member can tell of, as tiles. */
export const ItensForm = ({ chosen, onChange }: ItensFormProps) => (
  <View accessibilityRole="radiogroup" style={styles.tiles}>
    {TOPICOS.map((topico) => {
      // Pressing the chosen tile reports the same topic again, so a choice can be changed here but
      // not taken back.
      const isChosen = topico === chosen;
      return (
        <Touchable
          accessibilityRole="radio"
          aria-checked={isChosen}
          key={topico}
          onPress={() => onChange(topico)}
          style={[styles.tile, isChosen && styles.chosen]}
        >
          <View style={[styles.badge, isChosen && styles.chosenBadge]}>
            <Icon color={isChosen ? colors.lightLimeGreen4 : colors.green} name="plus" size={30} />
          </View>
          <Text
            color={colors.grayLight}
            look="footnote"
            // Fitted to the tile.
            maxFontSizeMultiplier={1.2}
            style={styles.name}
            weight="bold"
          >
            {perfilSaudeIndex[topico]}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

/**
 * A tile has a border in its own background colour from the start. Choosing it therefore only
 * recolours the border and shifts nothing. The badge is a circle because its radius of 20 is half
 * its side of 40.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s, justifyContent: 'space-evenly' },
  tile: {
    alignItems: 'center',
    backgroundColor: colors.lightGray,
    borderColor: colors.lightGray,
    borderRadius: 8,
    borderWidth: 1,
    gap: space.xs,
    minHeight: 94,
    paddingHorizontal: space.xxs,
    paddingVertical: space.s,
    width: 94,
  },
  chosen: { backgroundColor: colors.lightLimeGreen4, borderColor: colors.green },
  badge: {
    alignItems: 'center',
    backgroundColor: colors.lightLimeGreen4,
    borderRadius: 20,
    height: 40,
    justifyContent: 'center',
    width: 40,
  },
  chosenBadge: { backgroundColor: colors.green },
  name: { textAlign: 'center' },
});
