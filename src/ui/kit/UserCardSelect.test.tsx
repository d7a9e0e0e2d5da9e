import { nameOf } from '@/core/member';
import { beneficiario } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { act, press, renderApp, screen, waitFor } from '@/testing';
import { UserCardSelect } from './UserCardSelect';

it('starts with the own card and reports each choice; a visitor has none', async () => {
  const onChange = jest.fn();
  await renderApp(<UserCardSelect onChange={onChange} />, { as: 'marina' });
  const { beneficiario: member } = getState();
  const [own, other] = member.cartoes ?? [];
  expect(onChange.mock.calls).toEqual([[own]]);

  await press('Marina Souza Prado');
  await press(nameOf(other));
  expect(onChange).toHaveBeenLastCalledWith(other);
  await waitFor(() => expect(screen.queryByText('DEPENDENTES')).toBeNull());

  act(() => dispatch(beneficiario({ ...member, visitante: true })));
  expect(screen.queryByRole('button')).toBeNull();
});

it('shows whole names: only their ends tell father and son apart', async () => {
  await renderApp(<UserCardSelect />, { as: 'marina' });
  const { beneficiario: member } = getState();
  const nome = 'Antônio José Prado Filho';
  act(() =>
    dispatch(
      beneficiario({ ...member, cartoes: member.cartoes?.map((card) => ({ ...card, nome })) }),
    ),
  );
  await press(nome);
  await screen.findByText('DEPENDENTES');
  const names = screen.getAllByText(nome, { includeHiddenElements: true });
  expect(names.filter(({ props }) => props.numberOfLines)).toEqual([]);
});
