import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors as colorsV2 } from '../colorsV2';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { padding, row } from '../theme';
import { PressArea } from './PressArea';

export interface BoxItemProps {
  /** A text, or an element drawn in its place. */
  titulo?: ReactNode;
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
              size={14}
              weight={highLight ? 'bold' : undefined}
              color={highLight ? colorsV2.red : colorsV2.darkGray}
            >
              {titulo}
            </Text>
          ) : (
            titulo
          )}
          {subtitulo ? (
            <Text size={12} color={colorsV2.black_60}>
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
    marginHorizontal: padding.padding / 2,
    backgroundColor: colorsV2.black_20,
  },
  row: {
    ...row,
    paddingVertical: padding.padding,
    paddingHorizontal: padding.padding / 2,
  },
  texts: { flex: 1 },
  right: { marginLeft: padding.padding / 1.5, paddingHorizontal: padding.padding / 2 },
});
