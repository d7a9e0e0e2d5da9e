import { StyleSheet, View } from 'react-native';
import { type BusySwitchProps, SwitchRow } from '@/ui/kit/SwitchRow';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';

interface ConsentSwitchProps extends Omit<BusySwitchProps, 'title'> {
  titulo: string;
  texto: string;
}

/** A consent that can be given and taken back, with what it means. */
export const ConsentSwitch = ({ titulo, texto, ...state }: ConsentSwitchProps) => (
  <View style={styles.panel}>
    <SwitchRow {...state} title={titulo}>
      <View style={flex}>
        <Text look="heading">{titulo}</Text>
        <Text look="caption">{texto}</Text>
      </View>
    </SwitchRow>
  </View>
);

const styles = StyleSheet.create({
  panel: { backgroundColor: colors.darkWhite, borderRadius: 8, paddingHorizontal: space.m },
});
