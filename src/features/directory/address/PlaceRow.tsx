import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { joined } from '@/core/format';
import { abrirEnderecoNoMapa, type Endereco, isGiven } from '@/core/util/contact';
import type { Coordinates } from '@/platform/position';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { distanceTo } from './position';
import { dial } from './reach';
import { distanceText, formatTelefone } from './texts';

interface PlaceRowProps {
  name: string;
  onPress: () => void;
  /** Stands behind the name. */
  right?: ReactNode;
  /** A `PlaceLine` for each of its addresses. */
  children?: ReactNode;
}

/** Hundreds of these scroll on slow phones: few views, and none that is animated. */
export const PlaceRow = ({ name, onPress, right, children }: PlaceRowProps) => (
  // A button holds no other: for screen readers and keyboards the name stands for the row.
  <Pressable accessible={false} onPress={onPress} style={styles.item} tabIndex={-1}>
    <View style={styles.head}>
      <Text accessibilityRole="button" look="heading" onPress={onPress} style={styles.name}>
        {name}
      </Text>
      {right}
    </View>
    {children}
  </Pressable>
);

interface PlaceLineProps {
  /** The address as it is to be read. */
  place: string;
  endereco: Endereco;
  /** From where the distance counts. */
  here?: Coordinates;
}

/** One address in a list, with the phone and the way to it. */
export function PlaceLine({ place, endereco, here }: PlaceLineProps) {
  const { fone1, ddd } = endereco;

  return (
    <View style={row}>
      <Text color={colors.grayLight} look="detail" style={styles.address}>
        {joined(' - ', place, distanceText(distanceTo(endereco, here)))}
      </Text>
      {isGiven(fone1) ? (
        <Action
          icon="phone"
          name={`Ligar: ${formatTelefone(fone1, ddd)}`}
          onPress={() => dial(fone1, ddd)}
        />
      ) : null}
      <Action
        icon="map-marker-alt"
        name={`Abrir no mapa: ${place}`}
        onPress={() => abrirEnderecoNoMapa(endereco)}
      />
    </View>
  );
}

const Action = ({ icon, name, onPress }: { icon: IconName; name: string; onPress: () => void }) => (
  <Pressable
    accessibilityLabel={name}
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.action, pressed && styles.pressed]}
  >
    <Icon color={colors.green} name={icon} size={18} />
  </Pressable>
);

const styles = StyleSheet.create({
  item: {
    paddingLeft: space.m,
    paddingRight: space.s,
    paddingBottom: space.s,
    borderBottomWidth: 1,
    borderColor: colors.lightGray2,
  },
  head: { ...row, minHeight: TOUCH_SIZE },
  name: { ...flex, paddingVertical: 11, textAlign: 'left' },
  address: { ...flex, paddingRight: space.s, paddingVertical: space.xs },
  /** The white rim is part of the target, and keeps neighbours apart. */
  action: {
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TOUCH_SIZE / 2,
    borderWidth: 3,
    borderColor: colors.white,
    backgroundColor: colors.lightGreen,
  },
  pressed: { backgroundColor: colors.greenLight2 },
});
