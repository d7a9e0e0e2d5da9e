import { Text } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { refreshToken } from '@/core/http';
import {
  getCardapios,
  hasPermission,
  useCheckPermissions,
  usePermission,
} from '@/core/permissions';
import { getState } from '@/core/store';
import { act, backend, renderApp, screen } from '@/testing';

const { PAGE_PERGUNTAS_FREQUENTES } = FUNCIONALIDADES;

function Questions() {
  return usePermission(PAGE_PERGUNTAS_FREQUENTES) && <Text>Perguntas</Text>;
}

function Menu() {
  const isAllowed = useCheckPermissions();
  const entries = Object.entries({ Ajuda: [PAGE_PERGUNTAS_FREQUENTES], Sair: undefined });
  return entries.map(([label, codes]) => isAllowed(codes) && <Text key={label}>{label}</Text>);
}

it('follows the rights that a renewed token brings', async () => {
  await renderApp(
    <>
      <Questions />
      <Menu />
    </>,
    { as: 'marina' },
  );
  expect(await screen.findByText('Perguntas')).toBeVisible();
  expect(screen.getByText('Ajuda')).toBeVisible();

  backend.change(501, { authorities: [] });
  await act(async () => void (await refreshToken()));

  expect(screen.queryByText(/Perguntas|Ajuda/)).toBeNull();
  expect(screen.getByText('Sair')).toBeVisible();
  expect(hasPermission(PAGE_PERGUNTAS_FREQUENTES)).toBe(false);
  expect(getState().toast).toEqual([]);
  act(() => void hasPermission(PAGE_PERGUNTAS_FREQUENTES, false));
  expect(getState().toast).toMatchObject([{ type: 'warning' }]);
});

it.each([
  [
    'a name with accents',
    Buffer.from('{"nome":"Conceição 😀 ÿ?>","authorities":["ben_faq"]}'),
    ['ben_faq'],
  ],
  [
    'a damaged name',
    Buffer.from('{"nome":"Jo\xe3o","authorities":["ben_faq"]}', 'latin1'),
    ['ben_faq'],
  ],
  ['no rights', Buffer.from('{}'), []],
  ['no claims', Buffer.from('?'), []],
])('reads the rights of a token with %s', (_, claims, codes) => {
  expect(getCardapios(`e30.${claims.toString('base64url')}.`)).toEqual(codes);
});
