/*
 * Shows the home widgets that follow the menu inside a small navigator of their own. Widgets is
 * registered first, then a titled placeholder for each name in PAGES, so the places the widgets
 * lead to exist. Nothing renders until `useMember` reports a signed-in member.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { createStack } from '@/core/navigation';
import { HomeContent } from '@/features/home/components/HomeContent';
import { ITEMS } from '@/features/home/screens/Home';
import { Content } from '@/ui/kit/Content';
import { colors } from '@/ui/theme';
import { useMember } from '../useMember';

/** A widget shows only where the page it leads to exists. */
const PAGES = [
  ...['Autorizacao', 'Boletos', 'LiberacaoGuia', 'GuiaMedico', 'EntreEmContato'],
  ...['Noticias', 'Campanhas', 'ServicoExterno'],
  ...['Questionarios', 'Orientacoes', 'ProgramasSaude', 'PerfilSaudeMenu', 'HistoricoOcorrencias'],
];

const Stack = createStack<Record<string, undefined>>();

/**
 * Starts one past 'MENU', so the order of ITEMS decides what appears. Without 'MENU', indexOf
 * gives -1 and the slice starts at 0, showing the whole list.
 */
const Widgets = () => (
  <ScrollView style={styles.page}>
    <HomeContent items={ITEMS.slice(ITEMS.indexOf('MENU') + 1)} onTop={false} />
  </ScrollView>
);

export function HomeWidgets() {
  const isSignedIn = useMember('avisos');
  if (!isSignedIn) return null;
  return (
    <Stack.Navigator>
      <Stack.Screen component={Widgets} name="Widgets" />
      {PAGES.map((name) => (
        <Stack.Screen key={name} name={name}>
          {() => <Content title={name} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.white } });
