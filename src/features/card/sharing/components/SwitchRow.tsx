import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Loading } from '@/ui/kit/Loading';
import { Pressable } from '@/ui/kit/Pressable';
import { Switch } from '@/ui/kit/Switch';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';

interface SwitchRowProps {
  title: string;
  picture?: ReactNode;
  /** The lines under the title. */
  children?: ReactNode;
  value: boolean;
  onPress: () => void;
  isBusy?: boolean;
}

/** A switch whose whole row can be pressed. To keyboards and screen readers it is one control. */
export function SwitchRow({ title, picture, children, value, onPress, isBusy }: SwitchRowProps) {
  return (
    <View style={styles.row}>
      <Pressable
        accessible={false}
        onPress={isBusy ? undefined : onPress}
        style={[styles.row, styles.label]}
        tabIndex={-1}
      >
        {picture}
        <View style={flex}>
          <Text look="strong">{title}</Text>
          {children}
        </View>
      </Pressable>
      {isBusy && <Loading />}
      <Switch accessibilityLabel={title} disabled={isBusy} onValueChange={onPress} value={value} />
    </View>
  );
}

export const AccessIcon = ({ isOn }: { isOn: boolean }) =>
  isOn ? <svgIcons.IconPersonalCardGreen /> : <svgIcons.IconPersonalCardGray />;

const styles = StyleSheet.create({
  row: { ...row, gap: space.m },
  label: { flex: 1, paddingVertical: space.m },
});
