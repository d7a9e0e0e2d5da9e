import { apiClient, service } from '@/core/http';
import { createStack, useNavigation } from '@/core/navigation';
import { clock } from '@/platform/clock';
import {
  act,
  advance,
  back,
  backend,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  open,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { Text } from '@/ui/Text';
import type { ArquivoAnexo } from './attachments/arquivoAnexo';
import { FotosAnexo } from './attachments/FotosAnexo';
import { type ArquivoEnvio, postAnexo } from './attachments/postAnexo';
import { useSending } from './attachments/useSending';
import { createDraft, GiveUp, partOf } from './draft';
import { Form } from './Form';

const RECORDS = '/pedidos';
const PHOTOS = '/pedidos/{id}/fotos';

type Routes = { List: undefined; What: undefined; Photos: undefined };
interface Request {
  what: string;
  phone?: string;
  photos: ArquivoAnexo[];
}

const EMPTY: Request = { what: '', photos: [] };
const Stack = createStack<Routes>();
const [RequestDraft, useRequest] = createDraft<Request>();
const taken = jest.fn();

const create = service(RECORDS, (url, data: Omit<Request, 'photos'>) =>
  apiClient.post<{ id: number }>(url, { data, ifLost: 'unknown' }),
);
const upload = service(PHOTOS, (url, file: ArquivoEnvio, isLast: boolean, owner: { id: number }) =>
  postAnexo<object>({ url, vars: owner }, file, isLast, { ifLost: 'unknown' }),
);

function List() {
  const navigation = useNavigation<Routes>();
  return <Text onPress={() => navigation.navigate('What')}>new</Text>;
}
function What() {
  const navigation = useNavigation<Routes>();
  const draft = useRequest();
  return (
    <Form
      campos={[
        { type: 'text', field: 'what', props: { label: 'what' } },
        { type: 'text', field: 'phone', props: { label: 'phone' } },
      ]}
      draft={draft}
      initialState={{ phone: '41' }}
      onSubmit={() => navigation.navigate('Photos')}
      submitButton={{ label: 'next' }}
    >
      <GiveUp draft={draft} />
    </Form>
  );
}
function Photos() {
  const navigation = useNavigation<Routes>();
  const draft = useRequest();
  const { photos, ...request } = draft.data;
  const { send, arrived, notice, uploader } = useSending({
    draft,
    create,
    upload,
    taken,
    done: () => navigation.navigate('List'),
  });
  return (
    <>
      <FotosAnexo arrived={arrived} draft={partOf(draft, 'photos')} />
      <Text onPress={() => draft.put({ what: 'Consulta' })}>correct</Text>
      <Text onPress={() => send(request, photos)}>send</Text>
      <Text
        onPress={() => {
          draft.put({ phone: '43' });
          void send({ ...request, phone: '43' }, photos);
        }}
      >
        correct and send
      </Text>
      {notice}
      {uploader}
    </>
  );
}
const Requests = () => (
  <RequestDraft empty={EMPTY}>
    <Stack.Navigator>
      <Stack.Screen component={List} name="List" />
      <Stack.Screen component={What} name="What" />
      <Stack.Screen component={Photos} name="Photos" />
    </Stack.Navigator>
  </RequestDraft>
);

const answer = (path: string, script: object = {}) =>
  backend.answer({ method: 'POST', path, body: { id: 7 }, ...script });
const refusal = { status: 422, body: { errorCode: 'PED-1', errorMessage: 'Ainda não.' } };
const posted = () =>
  backend.log.filter(({ method }) => method === 'POST').map(({ path }) => path.split('/').at(-1));

/** Fills in both steps. */
async function enter() {
  await renderApp(<Requests />, { as: 'marina', routes: ['Suporte', 'Perfil'] });
  await press('new');
  await type('what', 'Exame');
  await press('next');
  await choosePhoto();
  await expectPhotos(1);
  backend.log = [];
}

async function choosePhoto() {
  await press('ADICIONAR FOTO');
  await press('Escolher foto da galeria');
}

const expectPhotos = (count: number) =>
  waitFor(() => expect(screen.queryAllByLabelText(/^Foto anexada/)).toHaveLength(count));

async function failToSend(arriving = 0) {
  answer(RECORDS);
  if (arriving) answer(PHOTOS, { times: arriving });
  answer(PHOTOS, refusal);
  await press('send');
  await isAt('Suporte');
  await back();
  await screen.findByText(/^O envio não foi concluído/);
}

async function expectNewOneEmpty() {
  await isAt('List');
  await press('new');
  expect(screen.getByLabelText('what').props.value).toBe('');
  await press('next');
  expect(screen.queryByLabelText(/^Foto anexada/)).toBeNull();
  expect(screen.queryByText(/^O envio não foi concluído/)).toBeNull();
}

it('keeps the photos when an earlier step is changed, and asks before all is lost', async () => {
  await enter();
  await back();
  await type('what', 'Exames');
  await press('next');
  await screen.findByLabelText(/^Foto anexada/);
  await back();
  await back();
  await screen.findByText(/o que você preencheu será perdido/);
  await press('Sim, sair');
  await expectNewOneEmpty();
});

it('shows on the step beneath what a later one has corrected, and sends that', async () => {
  await renderApp(<Requests />, { as: 'marina' });
  await press('new');
  await press('next');
  await press('correct');
  await back();
  expect(screen.getByLabelText('what').props.value).toBe('Consulta');
  await press('next');
  answer(RECORDS);
  await press('send');
  await expectNewOneEmpty();
  expect(backend.log.find(({ path }) => path.endsWith(RECORDS))?.body).toEqual({
    what: 'Consulta',
    phone: '41',
  });
});

it('goes on with the record that is there after a step back', async () => {
  await enter();
  await failToSend();
  await back();
  await press('next');
  await screen.findByText(/^O envio não foi concluído/);
  answer(PHOTOS);
  await press('send');
  await expectNewOneEmpty();
  expect(posted()).toEqual(['pedidos', 'fotos', 'fotos']);
});

/** One that arrives when what this returns is called. */
async function chooseSlowPhoto() {
  let arrive = (_: File) => {};
  const photo = new Promise<File>((resolve) => {
    arrive = resolve;
  });
  phone.answer('pickers.choosePhoto', () => photo);
  await choosePhoto();
  return () => act(async () => arrive(new File(['x'], 'b.png', { type: 'image/png' })));
}

it('waits for a photo that is still made small, whoever sends or leaves', async () => {
  await enter();
  const attach = await chooseSlowPhoto();
  await press('send');
  await back();
  expect(toasts()).toContain('Aguarde a foto ser anexada');
  expect([currentRoute().name, posted()]).toEqual(['Photos', []]);

  await attach();
  await expectPhotos(2);
  answer(RECORDS);
  answer(PHOTOS, { times: 2 });
  await press('send');
  await expectNewOneEmpty();
  expect(posted()).toEqual(['pedidos', 'fotos', 'fotos']);
});

it('lets go of who waits for a photo that never comes, and tells of one that fails', async () => {
  await enter();
  const attachFirst = await chooseSlowPhoto();
  await back();
  await attachFirst();
  await expectPhotos(2);

  // Each photo has its own time.
  await advance(10_000);
  const attach = await chooseSlowPhoto();
  await advance(6000);
  await back();
  expect(currentRoute().name).toBe('Photos');
  await advance(15_000);
  await back();
  expect(currentRoute().name).not.toBe('Photos');
  await press('next');
  await attach();
  await expectPhotos(2);

  phone.fail('pickers.choosePhoto', 'failed');
  await choosePhoto();
  await waitFor(() =>
    expect(toasts()).toContain('Não foi possível anexar o arquivo, tente novamente'),
  );
});

it('sends the others without a photo that never comes', async () => {
  await enter();
  const attach = await chooseSlowPhoto();
  await press('send');
  await advance(15_000);
  expect(toasts()).toContain('O arquivo não chegou. Tente anexá-lo novamente.');
  phone.answer('pickers.choosePhoto', new File(['x'], 'c.png', { type: 'image/png' }));
  await choosePhoto();
  await expectPhotos(2);
  answer(RECORDS);
  answer(PHOTOS, { times: 2 });
  // Late, it would be shown with those that are sent, and not go along.
  await attach();
  await expectPhotos(2);
  await press('send');
  await expectNewOneEmpty();
  expect(posted()).toEqual(['pedidos', 'fotos', 'fotos']);
});

it('sends no photo twice when the one that failed is taken away', async () => {
  await enter();
  await choosePhoto();
  await expectPhotos(2);
  await failToSend(1);
  await screen.findByText(/Já recebemos 1 anexo\. Envie novamente para continuar/);
  await press(/^Remover foto/);
  await press('Sim, remover');
  await expectPhotos(1);
  await press('send');
  await expectNewOneEmpty();
  expect(posted()).toEqual(['pedidos', 'fotos', 'fotos']);
});

it('says that a corrected entry makes another record', async () => {
  await enter();
  await failToSend();
  await back();
  await type('what', 'Consulta');
  await press('next');
  await screen.findByText(/um novo registro será feito/);
  answer(RECORDS);
  answer(PHOTOS);
  await press('send');
  await expectNewOneEmpty();
  expect(posted()).toEqual(['pedidos', 'fotos', 'pedidos', 'fotos']);
});

it('knows what the press itself has corrected, though it is drawn only after the answer', async () => {
  await enter();
  answer(RECORDS);
  answer(PHOTOS, refusal);
  await act(async () => {
    fireEvent.press(screen.getByText('correct and send'));
    while (posted().length < 2) await clock.sleep(1);
  });
  await isAt('Suporte');
  await back();
  await screen.findByText(/Envie novamente para continuar de onde parou/);
});

it('forgets a record without its photos when the member gives it up', async () => {
  await enter();
  await failToSend();
  await back();
  await back();
  await screen.findByText('Envio incompleto');
  await press('Sim, sair');
  await expectNewOneEmpty();
});

it('is not left while it is sent, and goes on when the member is back from another page', async () => {
  taken.mockClear();
  await enter();
  answer(RECORDS);
  answer(PHOTOS);
  const release = holdAnswers(/pedidos$/);
  await press('send');
  await waitFor(() => expect(posted()).toEqual(['pedidos']));
  await back();
  expect(currentRoute().name).toBe('Photos');

  await open('Perfil');
  await release();
  await waitFor(() => expect(taken).toHaveBeenCalledTimes(1));
  expect(currentRoute().name).toBe('Perfil');
  await back();
  await expectNewOneEmpty();
});
