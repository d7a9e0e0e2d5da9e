import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TabSwitch } from './TabSwitch';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

const mounted = jest.fn();

function Section({ name }: { name: string }) {
  mounted(name);
  return <Text>{`conteúdo ${name}`}</Text>;
}

it('shows the section that the indicator arrives at, and none it was called away from', async () => {
  render(
    <TabSwitch initialValueIndex={2} options={['dia', 'semana', 'mês']}>
      <Section name="dia" />
      <Section name="semana" />
      <Section name="mês" />
    </TabSwitch>,
  );

  press('dia');
  press('semana');
  expect(screen.getByText('conteúdo mês')).toBeOnTheScreen();
  expect(await screen.findByText('conteúdo semana')).toBeOnTheScreen();
  expect(mounted).not.toHaveBeenCalledWith('dia');
});

it('tells of a pressed icon at once', async () => {
  const onSwitchTab = jest.fn();
  const icon = (label: string) => ({
    label,
    enable: <Text>{`${label} ativo`}</Text>,
    disable: <Text>{label}</Text>,
  });
  render(
    <TabSwitch onSwitchTab={onSwitchTab} options={[icon('liga'), icon('metas')]}>
      <Text>1</Text>
      <Text>2</Text>
    </TabSwitch>,
  );

  press('metas');
  expect(onSwitchTab).toHaveBeenCalledWith('metas');
  expect(screen.getByText('liga ativo')).toBeOnTheScreen();
  await waitFor(() => expect(screen.getByText('metas ativo')).toBeOnTheScreen());
});
