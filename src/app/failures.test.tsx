import { Text } from 'react-native';
import { press, renderApp, screen } from '@/testing';
import { lazyComponent } from '@/ui/lazyComponent';
import { Page } from './Page';

const Loaded = () => <Text>Carteira</Text>;

it('loads a screen again when the member asks for it', async () => {
  // React reports what a boundary catches.
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest
    .fn()
    .mockRejectedValueOnce(new TypeError('Failed to fetch'))
    .mockResolvedValue({ Loaded });
  const Screen = lazyComponent(load, 'Loaded');

  await renderApp(
    <Page>
      <Screen />
    </Page>,
  );
  await press('Tentar novamente');
  expect(await screen.findByText('Carteira')).toBeVisible();
  expect(load).toHaveBeenCalledTimes(2);
});
