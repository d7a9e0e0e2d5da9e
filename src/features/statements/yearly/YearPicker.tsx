import { StyleSheet, View } from 'react-native';
import { Periodo, type PeriodoProps } from '@/ui/kit/Periodo';
import { space } from '@/ui/theme';

/** Stands above what scrolls, but inside the same margins. */
export const YearPicker = (picker: PeriodoProps) => (
  <View style={styles.margins}>
    <Periodo {...picker} />
  </View>
);

const styles = StyleSheet.create({ margins: { marginHorizontal: space.m } });
