import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollapseArrow } from '@/ui/kit/CollapseArrow';
import { Touchable } from '@/ui/kit/Touchable';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import type { Prestador } from '../records';
import { factsOf } from './texts';

/** The provider's legal data, folded away until it is asked for. */
export function SaberMais({ prestador }: { prestador: Prestador }) {
  const [isOpen, setOpen] = useState(false);

  return (
    <View>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.toggle}>
        <Text color={colors.green} look="strong">
          Saber mais
        </Text>
        <CollapseArrow inverted={isOpen} />
      </Touchable>
      {isOpen && (
        <View style={styles.facts}>
          {factsOf(prestador).map(([title, value]) => (
            <View key={title}>
              <Text look="label">{title}</Text>
              <Text look="detail">{value}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  toggle: { ...row, gap: space.s, minHeight: TOUCH_SIZE },
  facts: {
    gap: space.s,
    marginBottom: space.s,
    padding: space.m,
    borderRadius: 8,
    backgroundColor: colors.darkWhite,
  },
});
