import { Text } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { refreshToken } from '@/core/http';
import { hasPermission, usePermission } from '@/core/permissions';
import { getState } from '@/core/store';
import { act, backend, renderApp, screen } from '@/testing';

const { PAGE_PERGUNTAS_FREQUENTES } = FUNCIONALIDADES;

function Questions() {
  return usePermission(PAGE_PERGUNTAS_FREQUENTES) && <Text>Perguntas</Text>;
}

it('follows the rights that a renewed token brings', async () => {
  await renderApp(<Questions />, { as: 'marina' });
  expect(await screen.findByText('Perguntas')).toBeVisible();

  backend.change(501, { authorities: [] });
  await act(async () => void (await refreshToken()));

  expect(screen.queryByText('Perguntas')).toBeNull();
  expect(hasPermission(PAGE_PERGUNTAS_FREQUENTES)).toBe(false);
  expect(getState().toast).toEqual([]);
  act(() => void hasPermission(PAGE_PERGUNTAS_FREQUENTES, false));
  expect(getState().toast).toMatchObject([{ type: 'warning' }]);
});
