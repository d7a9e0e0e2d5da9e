import { StyleSheet, View } from 'react-native';
import { BoxItem } from '@/ui/kit/BoxItem';
import { Loading } from '@/ui/kit/Loading';
import { Pressable } from '@/ui/kit/Pressable';
import { Switch } from '@/ui/kit/Switch';
import { colors, row, space } from '@/ui/theme';

interface ChaveProps {
  /** What is switched. */
  titulo: string;
  value: boolean;
  onChange: (value: boolean) => void;
  /** The last change is on its way, and the next must wait for it. */
  isBusy?: boolean;
}

export const Chave = ({ titulo, value, onChange, isBusy }: ChaveProps) => (
  <View style={styles.switch}>
    {/* Its place is kept, lest the texts beside it wrap anew at each change. */}
    <View style={styles.spinner}>{isBusy && <Loading color={colors.green} />}</View>
    <Switch accessibilityLabel={titulo} disabled={isBusy} onValueChange={onChange} value={value} />
  </View>
);

interface BoxChaveProps extends ChaveProps {
  subtitulo?: string;
  borderTop?: boolean;
}

/** A row of a box with a switch. Fingers may press all of it. */
export const BoxChave = ({ subtitulo, borderTop, ...chave }: BoxChaveProps) => (
  <Pressable
    accessible={false}
    onPress={chave.isBusy ? undefined : () => chave.onChange(!chave.value)}
    tabIndex={-1}
  >
    <BoxItem
      borderTop={borderTop}
      right={<Chave {...chave} />}
      subtitulo={subtitulo}
      titulo={chave.titulo}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  switch: { ...row, gap: space.s },
  spinner: { width: 20 },
});
