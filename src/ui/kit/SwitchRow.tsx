import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, row, space } from '../theme';
import { BoxItem } from './BoxItem';
import { Loading } from './Loading';
import { Pressable } from './Pressable';
import { Switch } from './Switch';

export interface BusySwitchProps {
  /** What is switched. */
  title: string;
  /** What holds. While a change is on its way, the switch shows what was pressed. */
  value: boolean;
  onChange: (value: boolean) => void;
  /** The last change is on its way, and the next must wait for it. */
  isBusy?: boolean;
  /** It waits for something that shows its progress elsewhere. */
  disabled?: boolean;
}

function useKeptPress<Control extends BusySwitchProps>(control: Control): Control {
  const { value, isBusy = false, onChange } = control;
  const [pressed, keep] = useState<boolean>();
  // Ended, or it only led to a question.
  if (!isBusy && pressed !== undefined) keep(undefined);
  return {
    ...control,
    value: pressed ?? value,
    onChange(next) {
      keep(next);
      onChange(next);
    },
  };
}

export const BusySwitch = (control: BusySwitchProps) => <Control {...useKeptPress(control)} />;

const Control = ({ title, value, onChange, isBusy, disabled }: BusySwitchProps) => (
  <View style={styles.switch}>
    {/* Its place is kept, lest the texts beside it wrap anew at each change. */}
    <View style={styles.spinner}>{isBusy && <Loading color={colors.green} />}</View>
    <Switch
      accessibilityLabel={title}
      disabled={isBusy || disabled}
      onValueChange={onChange}
      value={value}
    />
  </View>
);

interface SwitchRowProps extends BusySwitchProps {
  subtitle?: string;
  borderTop?: boolean;
  /** What stands beside the switch where this is no row of a `Box`. */
  children?: ReactNode;
}

/**
 * A switch with what it switches. Fingers may press all of the row; to keyboards and screen readers
 * it is one control.
 */
export function SwitchRow({ subtitle, borderTop, children, ...props }: SwitchRowProps) {
  const control = useKeptPress(props);
  const { title, value, isBusy, disabled, onChange } = control;
  return (
    <Pressable
      accessible={false}
      onPress={isBusy || disabled ? undefined : () => onChange(!value)}
      tabIndex={-1}
    >
      {children ? (
        <View style={styles.row}>
          {children}
          <Control {...control} />
        </View>
      ) : (
        <BoxItem
          borderTop={borderTop}
          isNamed
          right={<Control {...control} />}
          subtitulo={subtitle}
          titulo={title}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { ...row, gap: space.m, paddingVertical: space.m },
  switch: { ...row, gap: space.s },
  spinner: { width: 20 },
});
