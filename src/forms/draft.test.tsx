import { TextInput } from 'react-native';
import { createStack, useNavigation } from '@/core/navigation';
import { act, currentRoute, isAt, press, renderApp, screen, type } from '@/testing';
import { Text } from '@/ui/Text';
import { createDraft, GiveUp } from './draft';

type Routes = { Who: undefined; What: undefined; List: undefined };
interface Request {
  who: string;
  what: string;
}

const EMPTY: Request = { who: '', what: '' };
const Stack = createStack<Routes>();
const [RequestDraft, useRequest] = createDraft<Request>();

function Step({ field, next }: { field: keyof Request; next: keyof Routes }) {
  const navigation = useNavigation<Routes>();
  const { data, put } = useRequest();
  return (
    <>
      <TextInput
        accessibilityLabel={field}
        onChangeText={(text) => put({ [field]: text })}
        value={data[field]}
      />
      <Text onPress={() => navigation.navigate(next)}>next</Text>
      <Text onPress={() => navigation.goBack()}>back</Text>
    </>
  );
}

const List = () => {
  const navigation = useNavigation<Routes>();
  return <Text onPress={() => navigation.navigate('Who')}>new</Text>;
};
const Who = () => (
  <>
    <Step field="who" next="What" />
    <GiveUp draft={useRequest()} />
  </>
);
const What = () => <Step field="what" next="What" />;

const Requests = () => (
  <RequestDraft empty={EMPTY}>
    <Stack.Navigator>
      <Stack.Screen component={List} name="List" />
      <Stack.Screen component={Who} name="Who" />
      <Stack.Screen component={What} name="What" />
    </Stack.Navigator>
  </RequestDraft>
);

const textIn = (field: string) => screen.getByLabelText(field).props.value;
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 300)));

it('keeps what was entered on every step, and asks once before it is lost', async () => {
  await renderApp(<Requests />, { as: 'marina' });
  await press('new');
  await type('who', 'Rui');
  await press('next');
  await type('what', 'Exame');
  await press('back');
  await press('next');
  expect(textIn('what')).toBe('Exame');

  await press('back');
  await press('back');
  await press('Cancelar');
  await settle();
  expect([currentRoute().name, textIn('who')]).toEqual(['Who', 'Rui']);

  await press('back');
  await press('Sim, sair');
  await isAt('List');
  await press('new');
  expect(textIn('who')).toBe('');
  await press('back');
  await isAt('List');
});
