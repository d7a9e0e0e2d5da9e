import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { TextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, row } from '../theme';
import { Avatar } from './Avatar';
import { PressArea } from './PressArea';

export interface ModalOptionAvatarProps {
  label?: string;
  /** Under the label: what tells two of one name apart. */
  description?: string;
  /** Whose initials stand in the circle. */
  name?: string;
  onPress?: () => void;
  borderBottom?: boolean;
  paddingTop?: boolean;
  paddingBottom?: boolean;
}

/** A person to choose in a sheet. */
export function ModalOptionAvatar({
  label,
  description,
  name,
  onPress,
  borderBottom = true,
  paddingTop = true,
  paddingBottom = true,
}: ModalOptionAvatarProps) {
  return (
    <PressArea
      onPress={onPress}
      style={[
        styles.row,
        borderBottom && styles.border,
        { paddingTop: paddingTop ? 15 : 0, paddingBottom: paddingBottom ? 15 : 0 },
      ]}
    >
      <Avatar name={name} />
      <View style={styles.texts}>
        <Text style={TextStyleGuide}>{capitalizeString(label)}</Text>
        {description ? <Text look="caption">{description}</Text> : null}
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { ...row, minHeight: 50 },
  border: { borderBottomWidth: 1, borderBottomColor: colors.lightGray },
  texts: { flex: 1, paddingHorizontal: 15 },
});
