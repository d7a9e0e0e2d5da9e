import { act, currentRoute, renderApp } from '@/testing';
import { createStack } from './createStack';
import { useNavigation } from './hooks';
import { convertAndNavigateToPage, type Navigator } from './pages';
import { openFromAnywhere } from './reference';
import type { Routes } from './routes';

let navigation: Navigator;

function Here() {
  navigation = useNavigation();
  return null;
}

const open = (page: string, params?: object) =>
  act(async () => convertAndNavigateToPage(navigation, page, params));
const back = () => act(async () => (navigation as ReturnType<typeof useNavigation>).pop());

it('opens a named page afresh above what is open, once at a double tap, and no unknown one', async () => {
  await renderApp(<Here />, { as: 'marina', routes: ['Notificacoes', 'Noticias'] });
  for (const page of ['', 'Unknown']) await open(page);
  expect(currentRoute().name).toBe('Screen');

  await open('NotificacoesPage', { a: 1 });
  await open('NotificacoesPage', { b: 2 });
  await open('NoticiaPage', { id: 5 });
  await open('NoticiaPage', { id: 5 });
  expect(currentRoute()).toEqual({
    name: 'Noticias',
    params: { screen: 'DetalhesNoticia', params: { id: 5 } },
  });
  await back();
  expect(currentRoute()).toEqual({ name: 'Notificacoes', params: { b: 2 } });
  await back();
  expect(currentRoute()).toEqual({ name: 'Notificacoes', params: { a: 1 } });
});

const Stack = createStack<Record<string, undefined>>();

const Pages = () => (
  <Stack.Navigator>
    <Stack.Screen component={Here} name="Screen" />
    <Stack.Screen component={Here} name="Details" />
  </Stack.Navigator>
);

it('opens another screen of the stack in view, though its first one has the same name', async () => {
  await renderApp(<Pages />, { as: 'marina' });
  const openScreen = (params?: object) =>
    act(async () => void openFromAnywhere('Screen' as keyof Routes, params as undefined));
  await openScreen({ screen: 'Details' });
  expect(currentRoute().name).toBe('Details');
  await openScreen();
  expect(currentRoute().name).toBe('Screen');
});
