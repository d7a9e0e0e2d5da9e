import { FlatList } from 'react-native';
import { usePagedList } from '@/core/hooks';
import { apiClient, service } from '@/core/http';
import { phone } from '@/platform/phone';
import { RefreshControl } from '@/platform/refreshControl';
import {
  act,
  advance,
  back,
  backend,
  fireEvent,
  holdAnswers,
  open,
  press,
  renderApp,
  screen,
  waitFor,
} from '@/testing';
import { Text } from '../Text';
import { ListContent } from './ListContent';

const getNames = service('names/{page}', (url, page: number) =>
  apiClient.page<string>({ url, vars: { page } }, { hideSupport: true, hideToast: true }),
);

function Names({ hidden }: { hidden?: string }) {
  const names = usePagedList(getNames, []);
  return (
    <ListContent
      above={<Text onPress={() => names.reload()}>Recarregar</Text>}
      empty="Nenhum nome"
      list={{ ...names, data: names.data?.filter((name) => name !== hidden) }}
      renderRow={(name) => <Text>{name}</Text>}
      rowKey={(name) => name}
      title="Nomes"
    />
  );
}

const answer = (page: number, list: string[], totalPages = 1, delay = 0) =>
  backend.answer({
    method: 'GET',
    path: `names/${page}`,
    status: 200,
    body: { list, totalPages },
    times: 1,
    delay,
  });
const fail = (page: number) =>
  backend.answer({ method: 'GET', path: `names/${page}`, status: 500, times: 1 });

// Nothing has a size here: the list neither finds its end nor draws beyond its first rows.
const reachEnd = () => act(async () => screen.UNSAFE_getByType(FlatList).props.onEndReached());
const rows = () => screen.UNSAFE_getByType(FlatList).props.data;
const pull = () => fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
const aWhile = () => act(() => new Promise((resolve) => setTimeout(resolve, 100)));

it('waits, offers to ask again after a failure, and only then says that there is nothing', async () => {
  phone.os = 'ios';
  fail(0);
  await renderApp(<Names />, { as: 'marina' });
  expect(await screen.findByText('Problemas ao carregar')).toBeVisible();
  expect(screen.getByText('Recarregar')).toBeVisible();

  answer(0, [], 0, 200);
  await press('Tentar novamente');
  expect(screen.getByLabelText('Carregando')).toBeVisible();
  expect(screen.queryByText('Nenhum nome')).toBeNull();
  expect(await screen.findByText('Nenhum nome')).toBeVisible();
  expect(screen.queryByLabelText('Carregando')).toBeNull();
  const said = phone.calls('screenReader.announce').map(({ args }) => args[0]);
  expect(said).toEqual([expect.stringMatching(/^Problemas ao carregar/), 'Nenhum nome']);
});

it('asks for the next page near the end, and for one that failed only at a press', async () => {
  answer(0, ['Ana', ...'abcdefghijk'], 2);
  fail(1);
  await renderApp(<Names />, { as: 'marina' });
  await screen.findByText('Ana');
  await aWhile();
  expect(screen.getByLabelText('Carregando')).toBeVisible();

  await reachEnd();
  await screen.findByText('Tentar novamente');
  answer(1, ['Bia'], 2);
  await reachEnd();
  await aWhile();
  expect(screen.getByText('Ana')).toBeVisible();
  expect(rows()).not.toContain('Bia');

  await press('Tentar novamente');
  await waitFor(() => expect(rows()).toContain('Bia'));
  expect(screen.queryByLabelText('Carregando')).toBeNull();
});

it('fills the screen by itself, also past a page of which it shows nothing', async () => {
  for (const [page, name] of ['Ana', 'Bia', 'Caio'].entries()) answer(page, [name], 3);
  await renderApp(<Names hidden="Bia" />, { as: 'marina' });
  expect(await screen.findByText('Caio')).toBeVisible();
});

it('shows a reload only when the member pulled for it, and keeps its rows when that fails', async () => {
  answer(0, ['Ana']);
  await renderApp(<Names />, { as: 'marina' });
  await screen.findByText('Ana');

  answer(0, ['Bia'], 1, 200);
  await press('Recarregar');
  expect(screen.getByText('Ana')).toBeVisible();
  expect(screen.queryByLabelText(/Atualizando|Carregando/)).toBeNull();
  await screen.findByText('Bia');

  fail(0);
  pull();
  expect(screen.getByLabelText('Atualizando')).toBeVisible();
  await waitFor(() => expect(screen.queryByLabelText('Atualizando')).toBeNull());
  expect(screen.getByText('Bia')).toBeVisible();
  expect(screen.queryByText('Problemas ao carregar')).toBeNull();
});

it('shows two rows of the same name as often as they came, however often it is renewed', async () => {
  answer(0, ['Ana', 'Ana']);
  await renderApp(<Names />, { as: 'marina' });
  await screen.findAllByText('Ana');
  for (const list of [
    ['Bia', 'Ana', 'Ana'],
    ['Ana', 'Ana'],
  ]) {
    answer(0, list);
    await press('Recarregar');
    await waitFor(() => expect(rows()).toEqual(list));
  }
  // What React forgets to take away is found by no query.
  expect(JSON.stringify(screen.toJSON()).match(/"Ana"/g)).toHaveLength(2);
});

it('turns its spinner on an iPhone only where it can be seen', async () => {
  phone.os = 'ios';
  const spins = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;
  answer(0, ['Ana']);
  await renderApp(<Names />, { as: 'marina', routes: ['Perfil'] });
  await screen.findByText('Ana');
  await advance(600);

  const release = holdAnswers(/names/);
  pull();
  await waitFor(() => expect(spins()).toBe(true));
  await open('Perfil');
  expect(spins()).toBe(false);
  await back();
  expect(spins()).toBe(false);
  await advance(600);
  expect(spins()).toBe(true);
  await release();
});
