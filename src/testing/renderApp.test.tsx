import { Text } from 'react-native';
import { useNavigation, useParams } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { currentRoute, press, renderApp, screen } from '@/testing';

function Greeting() {
  const { usuario } = useAppSelector(({ beneficiario }) => beneficiario);
  const { hora } = useParams<{ Greeting: { hora: string } }, 'Greeting'>();
  const navigation = useNavigation();
  return (
    <Text onPress={() => navigation.goBack()}>
      {hora}, {usuario?.nome}
    </Text>
  );
}

it('draws a screen for a signed-in member', async () => {
  await renderApp(<Greeting />, { as: 'marina', params: { hora: 'Bom dia' } });
  await press('Bom dia, Marina Souza Prado');
  expect(currentRoute().name).toBe('Before');
});

it('opens the app where everybody begins', async () => {
  await renderApp();
  expect(await screen.findByText('Criar nova conta')).toBeVisible();
  expect(currentRoute().name).toBe('Login');
});
