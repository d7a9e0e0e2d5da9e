import { TextInputSearch } from '@/forms/TextInputSearch';
import { fireEvent, press, renderApp, screen } from '@/testing';
import { ButtonGroup } from './ButtonGroup';
import { FilterButtons } from './FilterButtons';

test('a group reports every press and leaves the selection to its owner', async () => {
  const onChange = jest.fn();
  const options = [
    { name: 'Perto', value: 0 },
    { name: 'Nome', value: 1 },
  ];
  await renderApp(<ButtonGroup onChange={onChange} options={options} value={0} />);
  await press('Nome');
  await press('Perto');
  expect(onChange.mock.calls).toEqual([[1], [0]]);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Perto');
});

test('only chips with a label show, and only those that are not fixed can be removed', async () => {
  const onChange = jest.fn();
  const bairro = Object.freeze({ label: 'Centro', value: 'bairro' });
  const options = [
    { label: 'Vitória', value: 'cidade', fixed: true },
    { label: '', value: 'nome' },
    { label: 'Pediatria', value: 'especialidade', hide: true },
    bairro,
  ];
  await renderApp(<FilterButtons onChange={onChange} options={options} />);
  expect(screen.getByText('Vitória')).toBeOnTheScreen();
  expect(screen.getAllByRole('button')).toHaveLength(1);
  await press('Remover filtro Centro');
  expect(onChange).toHaveBeenCalledWith({ ...bairro, hide: true });
});

test('a search starts with a press, never by typing', async () => {
  const onPress = jest.fn();
  await renderApp(<TextInputSearch label="Nome" onPress={onPress} />);
  await press('Buscar');
  fireEvent.changeText(screen.getByPlaceholderText('Nome'), 'ana');
  fireEvent(screen.getByPlaceholderText('Nome'), 'submitEditing');
  expect(onPress.mock.calls).toEqual([[''], ['ana']]);
});
