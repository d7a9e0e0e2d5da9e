/*
 * Draws the card of one device, be it connected or just found: names, a tag, a picture, what the
 * caller puts in as children, and last the row that is pressed. The card decides nothing itself;
 * state sets both its colours and the words of DispositivoState, and onPress goes straight through
 * to that row.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import type { ScannedDeviceRecord } from '../../device-layer';
import { chooseImage, namesOf } from '../catalogue';
import { DispositivoState, type ItemState } from './DispositivoState';

interface DispositivoItemProps {
  /**
   * A connected device is passed in here as well, so the card reads just sdk and name.
   */
  dispositivo: ScannedDeviceRecord;
  state: ItemState;
  /** Connects or disconnects it. */
  onPress: () => void;
  /** What can be done with it. */
  children?: ReactNode;
}

export function DispositivoItem({ dispositivo, state, onPress, children }: DispositivoItemProps) {
  const { sdk, name } = dispositivo;
  // A device that is leaving still counts as connected, so the card keeps its green border and tag
  // until the disconnecting is over. 'CONNECTING' doesn't count yet.
  const isConnected = state === 'CONNECTED' || state === 'DISCONNECTING';

  return (
    <View style={[styles.card, isConnected && styles.connected]}>
      <View style={styles.head}>
        <View style={flex}>
          <Text accessibilityRole="header" look="heading">
            {namesOf(sdk).commonName}
          </Text>
          <Text look="caption">{name}</Text>
          <Text
            color={isConnected ? colors.darkGreen : colors.darkGray3}
            look="footnote"
            style={[styles.tag, isConnected && styles.connectedTag]}
            weight="bold"
          >
            {isConnected ? 'CONECTADO' : 'NÃO CONECTADO'}
          </Text>
        </View>
        <Image accessible={false} source={chooseImage(sdk, name)} style={styles.picture} />
      </View>
      {children}
      <View style={styles.divider} />
      <DispositivoState name={name} onPress={onPress} state={state} />
    </View>
  );
}

/** How far the picture stands out above its card. */
const OVERHANG = 30;

/**
 * The picture's negative margin first undoes the card's padding (space.m) and then rises by
 * OVERHANG. The card's own top margin is the same 30, so the picture ends level with the space
 * kept free and doesn't cover what stands above. Change them together. The tag hides its overflow
 * because iOS otherwise doesn't round the background of a text.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.lightGray4,
    borderColor: colors.borderGrayDark,
    borderRadius: 8,
    borderWidth: 1,
    gap: space.s,
    marginTop: OVERHANG,
    padding: space.m,
    paddingBottom: space.s,
  },
  connected: { borderColor: colors.lightLimeGreen },
  head: { flexDirection: 'row', gap: space.m },
  tag: {
    alignSelf: 'flex-start',
    backgroundColor: colors.lightGray9,
    borderRadius: 4,
    marginTop: space.s,
    overflow: 'hidden',
    paddingHorizontal: space.s,
    paddingVertical: space.xxs,
  },
  connectedTag: { backgroundColor: colors.lightGreen4 },
  picture: {
    height: 100,
    marginTop: -OVERHANG - space.m,
    resizeMode: 'contain',
    width: 100,
  },
  divider: { backgroundColor: colors.menuBorderGray, height: 1 },
});
