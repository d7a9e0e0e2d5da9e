import { Text } from 'react-native';
import { createStack, NavigationService, useNavigation } from '@/core/navigation';
import { act, isAt, press, renderApp, screen, type } from '@/testing';
import { DraftProvider, GiveUp, useDraft } from './draft';
import { Form } from './Form';

type Routes = { List: undefined; Who: undefined; What: undefined };
const EMPTY = { who: '', what: '' };
const Stack = createStack<Routes>();
const useRequest = useDraft<typeof EMPTY>;
const sent = jest.fn();

const List = () => {
  const navigation = useNavigation<Routes>();
  return <Text onPress={() => navigation.navigate('Who')}>new</Text>;
};
function Who() {
  const navigation = useNavigation<Routes>();
  const draft = useRequest();
  return (
    <Form
      campos={[{ type: 'text', field: 'who', props: { label: 'who' } }]}
      initialState={draft.data}
      keep={draft.put}
      onSubmit={() => navigation.navigate('What')}
      submitButton={{ label: 'next' }}
    >
      <GiveUp draft={draft} what="a solicitação" />
    </Form>
  );
}
function What() {
  const navigation = useNavigation<Routes>();
  const draft = useRequest();
  return (
    <Form
      campos={[{ type: 'text', field: 'what', props: { label: 'what' } }]}
      initialState={draft.data}
      keep={draft.put}
      onSubmit={() => {
        sent(draft.data);
        draft.begin();
        navigation.navigate('List');
      }}
      submitButton={{ label: 'send' }}
    />
  );
}
const Requests = () => (
  <DraftProvider empty={EMPTY}>
    <Stack.Navigator>
      <Stack.Screen component={List} name="List" />
      <Stack.Screen component={Who} name="Who" />
      <Stack.Screen component={What} name="What" />
    </Stack.Navigator>
  </DraftProvider>
);
const back = () => act(async () => NavigationService()?.goBack());

it('asks before what was typed on the first step is lost', async () => {
  await renderApp(<Requests />, { as: 'marina' });
  await press('new');
  await type('who', 'Rui');
  await back();
  expect(await screen.findByText('Deseja sair?')).toBeOnTheScreen();
});

it.each(['given up', 'sent'])('begins empty after one was %s', async (end) => {
  await renderApp(<Requests />, { as: 'marina' });
  await press('new');
  await type('who', 'Rui');
  await press('next');
  await type('what', 'Exame');
  if (end === 'sent') await press('send');
  else {
    await back();
    await back();
    await press('Sim, sair');
  }
  await isAt('List');
  if (end === 'sent') expect(sent).toHaveBeenCalledWith({ who: 'Rui', what: 'Exame' });
  await press('new');
  expect(screen.getByLabelText('who').props.value).toBe('');
});
