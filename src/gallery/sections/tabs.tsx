/*
 * Puts switches and three kinds of tabs on one page and exports it as a section. The switches
 * share one flag, while the tab groups are independent of it. The routed tabs have a
 * NavigationContainer of their own, which holds their navigation state; React Navigation refuses a
 * container nested in another unless it is made independent, so mind where this section is
 * mounted.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Switch } from '@/ui/kit/Switch';
import { TabSwitch } from '@/ui/kit/TabSwitch';
import { TabSwitchV2 } from '@/ui/kit/TabSwitchV2';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import type { Section } from '../Section';

/**
 * The const assertion keeps the names as literals, which the icon's name needs; a plain array
 * would widen them to string.
 */
const icons = (['calendar', 'clock', 'user'] as const).map((name) => ({
  label: name,
  enable: <Icon name={name} size={20} color={colors.green} />,
  disable: <Icon name={name} size={20} color={colors.gray} />,
}));

function Tabs() {
  // Drives a switch and its mirror image: at false the first is off and the second on, and a press
  // on either swaps both.
  const [on, setOn] = useState(false);
  return (
    <View style={styles.page}>
      <View style={styles.row}>
        <Switch accessibilityLabel="Avisos" value={on} onValueChange={setOn} />
        <Switch
          accessibilityLabel="Avisos, ao contrário"
          value={!on}
          onValueChange={() => setOn(!on)}
        />
        <Switch accessibilityLabel="Parado" value disabled />
        <Text>{on ? 'Ligado' : 'Desligado'}</Text>
      </View>
      <View style={styles.part}>
        <TabSwitch options={['Dia', 'Semana', 'Mês']}>
          <Text>Os dados de hoje</Text>
          <Text>Os dados da semana</Text>
          <Text>Os dados do mês</Text>
        </TabSwitch>
      </View>
      <View style={styles.part}>
        <TabSwitch options={icons} initialValueIndex={2}>
          <Text>Agenda</Text>
          <Text>Horários</Text>
          <Text>Perfil</Text>
        </TabSwitch>
      </View>
      <View style={styles.part}>
        <NavigationContainer>
          <TabSwitchV2
            screens={[
              {
                name: 'imagem',
                options: { title: 'Imagem' },
                // A render function written inline, so it is a new one each time the flag above
                // changes.
                children: () => <Text>Imagens</Text>,
              },
              {
                name: 'laboratorio',
                options: { title: 'Laboratório' },
                initialParams: { tabBadge: true },
                // Draws the tab that also receives tabBadge through its initial parameters.
                children: () => <Text>Exames de sangue</Text>,
              },
            ]}
          />
        </NavigationContainer>
      </View>
    </View>
  );
}

export const Abas: Section = { title: 'Chaves e abas', Content: Tabs };

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  part: { height: 140 },
});
