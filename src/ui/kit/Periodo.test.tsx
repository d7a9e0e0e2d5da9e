import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { phone } from '@/platform/phone';
import { WithStore } from '@/testing/WithStore';
import { Periodo } from './Periodo';

afterEach(() => phone.reset());

const isClosed = () => waitFor(() => expect(screen.queryByText('Selecionar')).toBeNull());

it('offers the years of its bounds and reports the first day of the chosen one', async () => {
  phone.clock.set(new Date(2026, 6, 20));
  const onChange = jest.fn();
  render(
    <Periodo
      maxDate={new Date(2025, 0, 1)}
      minDate={new Date(2021, 0, 1)}
      month={false}
      onChange={onChange}
      placeholder="Filtrar período"
      value={new Date(2024, 0, 1)}
    />,
    { wrapper: WithStore },
  );
  fireEvent.press(screen.getByText('2024'));
  expect(screen.queryByLabelText('Mês')).toBeNull();
  expect(screen.getAllByText(/^20\d\d$/).map((year) => year.props.children)).toEqual(
    expect.arrayContaining(['2021', '2022', '2023', '2024', '2025']),
  );
  expect(screen.queryByText('2026')).toBeNull();

  fireEvent.press(screen.getByText('2023'));
  await waitFor(() => expect(screen.getByLabelText('Ano').props['aria-valuetext']).toBe('2023'));
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Selecionar'));
  expect(onChange).toHaveBeenCalledWith(new Date(2023, 0, 1));
  await isClosed();
});

it('opens on the current month while nothing is chosen, and turns by no other hand', async () => {
  phone.clock.set(new Date(2026, 6, 20));
  const onChange = jest.fn();
  const periodo = (value?: Date) => (
    <Periodo onChange={onChange} placeholder="Filtrar período" value={value} />
  );
  const { rerender } = render(periodo(), { wrapper: WithStore });
  fireEvent.press(screen.getByText('Filtrar período'));
  rerender(periodo(new Date(2026, 8, 1)));
  fireEvent.press(screen.getByText('Selecionar'));
  expect(onChange).toHaveBeenCalledWith(new Date(2026, 6, 1));
  await isClosed();
});

it('takes both wheels where they come to rest at once', async () => {
  const onChange = jest.fn();
  render(<Periodo onChange={onChange} value={new Date(2026, 6, 1)} />, { wrapper: WithStore });
  fireEvent.press(screen.getByText('julho / 2026'));
  await act(async () => {
    for (const name of ['maio', '2024']) fireEvent.press(screen.getByText(name));
  });
  fireEvent.press(screen.getByText('Selecionar'));
  expect(onChange).toHaveBeenCalledWith(new Date(2024, 4, 1));
  await isClosed();
});
