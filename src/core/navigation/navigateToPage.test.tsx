import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { act, back, currentRoute, isAt, phone, press, renderApp, screen, type } from '@/testing';
import { createStack } from './createStack';
import { useNavigation, useParams } from './hooks';
import { convertAndNavigateToPage, type Navigator, navigateToPage } from './pages';
import { openFromAnywhere } from './reference';
import type { Routes } from './routes';

let navigation: Navigator;

function Here() {
  navigation = useNavigation();
  return null;
}

const open = (page: string, params?: object) =>
  act(async () => convertAndNavigateToPage(navigation, page, params));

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

const Inner = createStack<Record<string, object | undefined>>();

/** Something that was begun, and tells for whom. */
function Form() {
  const { of } = useParams<{ Form: { of: string } }, 'Form'>();
  const [begunFor] = useState(of);
  return <Text>{`For ${begunFor}`}</Text>;
}

const Page = () => (
  <Inner.Navigator>
    <Inner.Screen component={Here} name="List" />
    <Inner.Screen component={Form} name="Form" />
  </Inner.Navigator>
);

const Around = () => (
  <Inner.Navigator>
    <Inner.Screen component={Page} name="Page" />
    <Inner.Screen component={Here} name="Other" />
  </Inner.Navigator>
);

it('begins a covered page afresh for another subject, and comes back to it when asked to', async () => {
  await renderApp(<Around />, { as: 'marina' });
  const go = (name: string, of?: string, options?: object) => {
    const params = of ? { screen: 'Form', params: { of } } : undefined;
    return act(async () => navigation.dispatch(CommonActions.navigate(name, params, options)));
  };
  await go('Page', 'Rui');
  await go('Other');
  await go('Page', 'Ana');
  expect(screen.getByText('For Ana')).toBeVisible();
  await back();
  expect(currentRoute().name).toBe('Other');
  await go('Page', 'Rui', { pop: true });
  expect(screen.getByText('For Rui')).toBeVisible();
  await back();
  expect(currentRoute().name).toBe('List');
});

/** As a page is whose code comes a moment later. */
function Late() {
  const [isHere, setHere] = useState(false);
  useEffect(() => setHere(true), []);
  return isHere && <Page />;
}

const Start = () => (
  <Inner.Navigator>
    <Inner.Screen component={Here} name="Start" />
    <Inner.Screen component={Late} name="Late" />
  </Inner.Navigator>
);

it('opens a page once at a double tap, also one that is a stack of its own', async () => {
  await renderApp(<Start />, { as: 'marina' });
  for (const _ of ['first', 'second'])
    await act(async () => navigateToPage(navigation, { page: 'Late' }));
  expect(currentRoute().name).toBe('List');
  await back();
  expect(currentRoute().name).toBe('Start');
});

it('shows a begun form again before the way home ends it, also one whose code was there', async () => {
  await renderApp('Perfil', { as: 'marina' });
  for (const _ of ['loaded', 'at once']) {
    const params = { isNew: true, atribute: 'pressao_arterial' } as const;
    await act(async () => void openFromAnywhere('Medicoes', { screen: 'Medicao', params }));
    await screen.findByLabelText('Observações');
    await type('Observações', 'Sentada');
    for (const page of ['NoticiasPage', 'Home'])
      await act(async () => phone.emit('push.onOpened', { page }));
    await press('Cancelar');
    await isAt('Medicao');
    await back();
    await press('Sim, sair');
    await isAt('Perfil');
  }
});
