/*
 * Shows switches, switch rows, menu items and tab switches side by side. A single flag feeds all
 * the interactive switches, so flipping one moves the others and shows that they follow their
 * value instead of keeping their own. The tab examples take no part in that flag: they get labels,
 * icon pairs or routes that are built once at module level.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/kit/Box';
import { MenuItem } from '@/ui/kit/MenuItem';
import { MenuItemSwitch } from '@/ui/kit/MenuItemSwitch';
import { Switch } from '@/ui/kit/Switch';
import { SwitchBox } from '@/ui/kit/SwitchBox';
import { SwitchRow } from '@/ui/kit/SwitchRow';
import { TabSwitch } from '@/ui/kit/TabSwitch';
import { TabSwitchV2 } from '@/ui/kit/TabSwitchV2';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import { Example, Examples, inARow } from '../Example';

/**
 * Builds a tab option with the same picture in two colours, green for enable and gray for disable.
 * The name is limited to three literals so that it fits what the icon accepts.
 */
const icon = (label: string, name: 'calendar' | 'clock' | 'user') => ({
  label,
  enable: <Icon name={name} size={20} color={colors.green} />,
  disable: <Icon name={name} size={20} color={colors.gray} />,
});
const icons = [icon('Agenda', 'calendar'), icon('Horários', 'clock'), icon('Perfil', 'user')];

/**
 * Returns a function that draws the text, not the text itself. As it is called at module level,
 * each route keeps the same function however often the flag redraws the examples.
 */
const page = (text: string) => () => <Text style={styles.page}>{text}</Text>;

/**
 * Just the second route carries initialParams, so the tabs can be compared with and without the
 * badge parameter.
 */
const routes = [
  { name: 'imagem', options: { title: 'Imagem' }, children: page('Raio-X e ressonância') },
  {
    name: 'laboratorio',
    options: { title: 'Laboratório' },
    initialParams: { tabBadge: true },
    children: page('Exames de sangue'),
  },
];

export function Switches() {
  // Shared by the whole section. The inverted switch shows !on and ignores the value it is handed:
  // with on at false it appears switched on, and a press sets on to true, which turns it off.
  // Switches with a bare value and disabled stay on whatever this holds.
  const [on, setOn] = useState(false);
  return (
    <Examples>
      <Example of="Switch" style={inARow}>
        <Switch accessibilityLabel="Avisos" value={on} onValueChange={setOn} />
        <Switch accessibilityLabel="Silêncio" value={!on} onValueChange={() => setOn(!on)} />
        <Switch accessibilityLabel="Sempre ligado" value disabled />
        <Text>{on ? 'Avisos ligados' : 'Avisos desligados'}</Text>
      </Example>
      <Example of="SwitchRow">
        <Box marginVertical={false}>
          <SwitchRow borderTop={false} onChange={setOn} title="Autorizações" value={on} />
          <SwitchRow isBusy onChange={setOn} subtitle="Salvando…" title="Notícias" value={on} />
        </Box>
        <SwitchRow onChange={setOn} title="Maria Aparecida" value={on}>
          <View style={flex}>
            <Text look="strong">Maria Aparecida</Text>
            <Text look="note">Fora de uma caixa, com os próprios textos</Text>
          </View>
        </SwitchRow>
      </Example>
      <Example of="SwitchBox">
        <SwitchBox enabled={on} label="Adicionar na agenda" setEnabled={setOn} />
        <SwitchBox
          enabled={on}
          label="Realizado"
          setEnabled={setOn}
          valueText={{ enabled: 'Sim', disabled: 'Não' }}
        />
      </Example>
      <Example of="MenuItem, MenuItemSwitch">
        <MenuItem type="default" label="Alterar minha senha" onPress={() => setOn(!on)} />
        <MenuItemSwitch label="Receber avisos no celular" value={on} onChange={setOn} line />
        <MenuItemSwitch label="Entrar com biometria" value disabled line />
        <MenuItemSwitch label="Salvando…" loading />
      </Example>
      <Example of="TabSwitch" style={styles.tabs}>
        <TabSwitch options={['Dia', 'Semana', 'Mês']}>
          <Text>Os dados de hoje</Text>
          <Text>Os dados da semana</Text>
          <Text>Os dados do mês</Text>
        </TabSwitch>
      </Example>
      <Example of="TabSwitch · ícones" style={styles.tabs}>
        <TabSwitch options={icons} initialValueIndex={2}>
          <Text>Agenda</Text>
          <Text>Horários</Text>
          <Text>Perfil</Text>
        </TabSwitch>
      </Example>
      <Example of="TabSwitchV2" style={styles.routes}>
        <TabSwitchV2 screens={routes} />
      </Example>
    </Examples>
  );
}

/**
 * The negative margin widens the routed tabs by space.m on each side, while page puts the same
 * amount back as padding around the text.
 */
const styles = StyleSheet.create({
  tabs: { height: 100 },
  routes: { height: 140, marginHorizontal: -space.m },
  page: { padding: space.m },
});
