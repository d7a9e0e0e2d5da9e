import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  Switch,
  View,
  type ViewStyle,
} from 'react-native';
import { MenuTextStyleGuide, TextLeft } from '../styleGuide';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { MenuItem } from './MenuItem';
import { fingersOnly, Pressable } from './Pressable';

/** Browsers have a thumb colour of their own for the switched-on state. */
const thumb = { thumbColor: colors.white, activeThumbColor: colors.white };
const track = { false: colors.grayLight2, true: colors.lightLimeGreen2 };

export interface MenuItemSwitchProps {
  label?: string;
  labelComponent?: ReactNode;
  value?: boolean;
  onChange?: (value: boolean) => void;
  disabled?: boolean;
  loading?: boolean;
  line?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function MenuItemSwitch({
  label,
  labelComponent,
  value,
  onChange,
  disabled,
  loading,
  line = false,
  style,
}: MenuItemSwitchProps) {
  return (
    <MenuItem
      type="custom"
      line={line}
      style={style}
      view={
        <View style={styles.row}>
          <View style={styles.label}>
            {labelComponent ?? <Text style={[MenuTextStyleGuide, TextLeft]}>{label}</Text>}
          </View>
          {loading ? (
            <ActivityIndicator accessibilityLabel="Carregando" color={colors.green} />
          ) : (
            <View>
              {/* The system's switch can't be given a larger touch area: this one lies behind it. */}
              <Pressable
                {...fingersOnly}
                disabled={disabled}
                hitSlop={12}
                onPress={() => onChange?.(!value)}
                style={StyleSheet.absoluteFill}
              />
              <Switch
                accessibilityLabel={label}
                disabled={disabled}
                onValueChange={onChange}
                trackColor={track}
                value={value}
                {...thumb}
              />
            </View>
          )}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: space.m,
    paddingVertical: 12,
  },
  label: { flex: 1, marginRight: 10 },
});
