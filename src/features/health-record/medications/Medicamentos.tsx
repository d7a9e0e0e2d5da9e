/*
 * Shows the member's medicines as one page with three tabs: the day's doses, the medicines and the
 * prescriptions. The tabs get no props from here; each brings its own content.
 */
import { StyleSheet, View } from 'react-native';
import { ContentHeader } from '@/ui/kit/ContentHeader';
import { TabSwitch } from '@/ui/kit/TabSwitch';
import { colors, space } from '@/ui/theme';
import { Agenda } from './agenda/Agenda';
import { Medicacao } from './lists/Medicacao';
import { Receitas } from './lists/Receitas';

/**
 * In the order of the children of TabSwitch: moving one means moving the other.
 */
const TABS = ['Agenda', 'Medicação', 'Receitas'];

export const Medicamentos = () => (
  <View style={styles.page}>
    <ContentHeader title="Medicamentos" />
    <TabSwitch contentStyle={styles.tab} options={TABS} style={styles.tabs}>
      <Agenda />
      <Medicacao />
      <Receitas />
    </TabSwitch>
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white, flex: 1 },
  tabs: { marginHorizontal: space.m, marginTop: space.s },
  // Its list brings the space around it.
  tab: { paddingBottom: 0, paddingTop: 0 },
});
