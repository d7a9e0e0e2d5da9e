import { StyleSheet, View } from 'react-native';
import { BoxItem } from '@/ui/kit/BoxItem';
import { Loading } from '@/ui/kit/Loading';
import { Pressable } from '@/ui/kit/Pressable';
import { Switch } from '@/ui/kit/Switch';
import { colors, row, space } from '@/ui/theme';

interface BusySwitchProps {
  /** What is switched. */
  titulo: string;
  value: boolean;
  onChange: (value: boolean) => void;
  /** The last change is on its way, and the next must wait for it. */
  isBusy?: boolean;
}

export const BusySwitch = ({ titulo, value, onChange, isBusy }: BusySwitchProps) => (
  <View style={styles.switch}>
    {/* Its place is kept, lest the texts beside it wrap anew at each change. */}
    <View style={styles.spinner}>{isBusy && <Loading color={colors.green} />}</View>
    <Switch accessibilityLabel={titulo} disabled={isBusy} onValueChange={onChange} value={value} />
  </View>
);

interface SwitchRowProps extends BusySwitchProps {
  subtitulo?: string;
  borderTop?: boolean;
}

/** A row of a box with a switch. Fingers may press all of it. */
export const SwitchRow = ({ subtitulo, borderTop, ...control }: SwitchRowProps) => (
  <Pressable
    accessible={false}
    onPress={control.isBusy ? undefined : () => control.onChange(!control.value)}
    tabIndex={-1}
  >
    <BoxItem
      borderTop={borderTop}
      right={<BusySwitch {...control} />}
      subtitulo={subtitulo}
      titulo={control.titulo}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  switch: { ...row, gap: space.s },
  spinner: { width: 20 },
});
