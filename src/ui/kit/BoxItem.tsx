import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors as colorsV2 } from '../colorsV2';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { row, space } from '../theme';
import { PressArea } from './PressArea';

export interface BoxItemProps {
  /** A text, or an element drawn in its place. */
  titulo?: ReactNode;
  /** What stands at the right bears the title as its name: screen readers say it once. */
  isNamed?: boolean;
  subtitulo?: string;
  /** Stands in place of the arrow; an element that draws nothing leaves the place empty. */
  right?: ReactNode;
  onPress?: () => void;
  borderTop?: boolean;
  disabled?: boolean;
  highLight?: boolean;
}

export function BoxItem({
  titulo,
  isNamed,
  subtitulo,
  right,
  onPress,
  borderTop = true,
  disabled,
  highLight,
}: BoxItemProps) {
  return (
    <>
      {borderTop && <View style={styles.divider} />}
      <PressArea onPress={onPress} disabled={disabled} style={styles.row}>
        <View style={styles.texts}>
          {typeof titulo === 'string' ? (
            <Text
              aria-hidden={isNamed}
              look="detail"
              weight={highLight ? 'bold' : undefined}
              color={highLight ? colorsV2.red : colorsV2.darkGray}
            >
              {titulo}
            </Text>
          ) : (
            titulo
          )}
          {subtitulo ? (
            <Text color={colorsV2.black_60} look="footnote">
              {subtitulo}
            </Text>
          ) : null}
        </View>
        <View style={styles.right}>
          {right ?? <Icon name="thin-arrow-right" size={10} color={colorsV2.black_80} />}
        </View>
      </PressArea>
    </>
  );
}

const styles = StyleSheet.create({
  divider: {
    height: 1,
    marginHorizontal: space.s,
    backgroundColor: colorsV2.black_20,
  },
  row: {
    ...row,
    paddingVertical: space.m,
    paddingHorizontal: space.s,
  },
  texts: { flex: 1 },
  right: { marginLeft: space.m / 1.5, paddingHorizontal: space.s },
});
