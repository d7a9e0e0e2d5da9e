import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icons/Icon';
import { TextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, row, space } from '../theme';
import { Touchable } from './Touchable';

export interface ModalBottomOptionProps {
  label: string;
  extraLabel?: string;
  icon?: { name?: IconName; size?: number; color?: string };
  border?: boolean;
  onPress?: () => void;
}

/** A choice in a sheet. */
export function ModalBottomOption({
  label,
  extraLabel,
  icon,
  border = true,
  onPress,
}: ModalBottomOptionProps) {
  return (
    <Touchable onPress={onPress} style={[styles.option, border && styles.border]}>
      <View style={styles.labels}>
        <Text style={TextStyleGuide}>{label}</Text>
        {extraLabel ? <Text style={[TextStyleGuide, styles.extraLabel]}>{extraLabel}</Text> : null}
      </View>
      <Icon
        color={icon?.color ?? colors.darkGray}
        name={icon?.name ?? 'chevron-right'}
        size={icon?.size ?? 14}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  option: { ...row, paddingVertical: space.m },
  border: { borderTopColor: colors.lightGray, borderTopWidth: 1 },
  labels: { flex: 1 },
  extraLabel: { color: colors.grayLight, fontSize: 13, lineHeight: 18 },
});
