import { StyleSheet } from 'react-native';
import { MenuItemSwitch, type MenuItemSwitchProps } from '@/ui/kit/MenuItemSwitch';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

interface ConsentSwitchProps
  extends Pick<MenuItemSwitchProps, 'value' | 'onChange' | 'disabled' | 'loading'> {
  titulo: string;
  texto: string;
}

/** A consent that can be given and taken back, with what it means. */
export const ConsentSwitch = ({ titulo, texto, ...state }: ConsentSwitchProps) => (
  <MenuItemSwitch
    {...state}
    label={titulo}
    labelComponent={
      <>
        <Text look="heading">{titulo}</Text>
        <Text look="caption">{texto}</Text>
      </>
    }
    style={styles.panel}
  />
);

const styles = StyleSheet.create({
  panel: { backgroundColor: colors.darkWhite, borderRadius: 8 },
});
