import { signOut } from '@/core/session';
import {
  act,
  advance,
  back,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  signIn,
  toasts,
  waitFor,
} from '@/testing';
import { followInstructions, waitForPhoto } from '../testFaces';

const ENROLMENT = '/positivacao/app/v1/positivacao/beneficiario';
const DOCUMENT = `${ENROLMENT}/cadastro`;
const RECORD = '/jwt/app/v1/configuracao/BENEFICIARIO';
const TERMS = '/beneficiario/app/v1/beneficiarios/{numeroCartao}/termo-consentimento-lgpd';
const ANSWER = '/beneficiario/app/v1/beneficiarios/termo-consentimento-lgpd';
const VERA = 513;

const sent = (path: string) =>
  backend.log
    .filter((call) => call.method === 'POST' && call.path === path)
    .map(({ body }) => body);

async function photograph(side: RegExp) {
  await screen.findByText(side);
  await advance(1000);
  await press('Tirar foto');
  await press('Sim, continuar');
}

async function photographDocument() {
  await press('Continuar');
  await press(/^RG/);
  await photograph(/Frente do documento/);
  await photograph(/Verso do documento/);
}

async function showFace() {
  await press('Próximo');
  await advance(1000);
  await press('Continuar');
  await followInstructions();
  await waitForPhoto();
}

it('holds a member whose document has expired until document and face are known', async () => {
  await renderApp(undefined, { as: 'vencido' });
  await screen.findByText(/Sua atualização cadastral expirou/);
  await photographDocument();
  await showFace();
  await press('Fechar');
  await advance(1000);

  await isAt('Home');
  const photo = expect.stringMatching(/^\/9j\//);
  expect(sent(DOCUMENT)).toEqual([expect.objectContaining({ imagem: photo, imagemVerso: photo })]);
  expect(sent(ENROLMENT)).toEqual([expect.objectContaining({ imagem: photo })]);
});

it("sends nobody's document in the name of who signs in while the phone is being located", async () => {
  let locate = (_: object) => {};
  phone.answer('position.current', () => new Promise((resolve) => (locate = resolve)));
  await renderApp(undefined, { as: 'vencido' });
  await photographDocument();
  await waitFor(() => expect(phone.calls('position.current')).toHaveLength(1));
  await act(signOut);
  await act(() => signIn('marina'));
  await act(async () => locate({ latitude: 1, longitude: 1, accuracy: 1 }));
  await advance(1000);
  expect(sent(DOCUMENT)).toEqual([]);
});

it('begins with the front again for who comes back from the next step', async () => {
  await renderApp(undefined, { as: 'vencido' });
  await photographDocument();
  await press('Próximo');
  await isAt('IntroPositivar');
  await back();
  await photograph(/Frente do documento/);
  expect(await screen.findByText(/Verso do documento/)).toBeVisible();
});

it('lets nobody take the photos twice because their record could not be had', async () => {
  await renderApp(undefined, { as: 'vencido' });
  backend.answer({ method: 'GET', path: RECORD, status: 500, times: 2 });
  await photographDocument();
  await showFace();
  await press('Fechar');
  await advance(1000);
  await press('Tentar novamente');
  await isAt('Home');
});

it('lets nobody take the photos twice whose record hears of them late', async () => {
  await renderApp(undefined, { as: 'vencido' });
  const before = structuredClone(backend.world.member(VERA)?.record);
  backend.answer({ method: 'GET', path: RECORD, body: before, times: 3 });
  await photographDocument();
  await showFace();
  await press('Fechar');
  await waitFor(async () => {
    await advance(3000);
    expect(currentRoute().name).toBe('Home');
  });
});

it('lets nobody take photos twice whose answers were lost', async () => {
  await renderApp(undefined, { as: 'vencido' });
  loseAnswer(/beneficiario\/cadastro$/);
  await photographDocument();
  loseAnswer(/positivacao\/beneficiario$/);
  await showFace();
  await press('Fechar');
  await advance(1000);
  await isAt('Home');
  // Each photo of the face uses up a try.
  expect(sent(ENROLMENT)).toHaveLength(1);
});

it('begins again with the front when the document was refused, and leads to help', async () => {
  const body = { errorMessage: 'Documento ilegível' };
  backend.answer({ method: 'POST', path: DOCUMENT, status: 422, body, times: 2 });
  await renderApp(undefined, { as: 'vencido' });
  await photographDocument();
  await screen.findByText('Documento ilegível');
  await press('Precisa de ajuda?');
  await isAt('Suporte');
  expect(currentRoute().params).toMatchObject({ errorString: JSON.stringify(body) });
  await press('Voltar');
  await photograph(/Frente do documento/);
  await press('Tirar foto');
  await press('Não, tirar outra');
  await photograph(/Verso do documento/);
  expect(await screen.findByText('Tudo certo!')).toBeTruthy();
});

it('leaves a member who has tried too often to the people who look into it', async () => {
  const blocked = { errorCode: 'POS-3', errorMessage: 'POS-3: Tentativas esgotadas' };
  backend.answer({ method: 'POST', path: ENROLMENT, status: 422, body: blocked, times: 2 });
  await renderApp(undefined, { as: 'vencido' });
  await photographDocument();
  await showFace();
  // The back end's record doesn't know of it yet.
  await waitFor(async () => {
    await advance(3000);
    expect(screen.getByText('Ok, tentar novamente')).toBeOnTheScreen();
  });
  await press('Ok, tentar novamente');

  backend.change(VERA, { record: { usuario: { bloqueadoPorTentativasPositivacao: true } } });
  await followInstructions();
  await waitForPhoto();
  await screen.findByText(/Você excedeu as tentativas/);
  await press('Voltar para o início');
  expect(await screen.findByText('Criar nova conta')).toBeTruthy();
});

it('keeps the document in view while it is sent, whatever is pressed', async () => {
  await renderApp(undefined, { as: 'vencido' });
  await press('Continuar');
  await press(/^RG/);
  await photograph(/Frente do documento/);
  const answer = holdAnswers(/beneficiario\/cadastro$/);
  await photograph(/Verso do documento/);
  await back();
  expect(toasts()).toEqual([expect.stringMatching(/^O envio ainda não terminou/)]);
  expect(screen.getByLabelText('Foto do documento')).toBeVisible();
  await answer();
  await press('Próximo');
  await isAt('IntroPositivar');
});

it('shows a member inside the app that the enrolment is done', async () => {
  await renderApp('ConfirmacaoIdentidade', { as: 'fabio' });
  expect(await screen.findByText('Confirmação de identidade realizada')).toBeTruthy();
  await press('Voltar');
  expect(currentRoute().name).toBe('Home');
});

it.each([
  [{ status: 204 }, true],
  [{ status: 403 }, true],
  [{ status: 500 }, true],
  [{ drop: true }, false],
])(
  'takes the document though the service tells of no enrolment by %j: %p',
  async (answer, goesOn) => {
    backend.answer({ method: 'GET', path: ENROLMENT, ...answer, times: 9 });
    await renderApp(undefined, { as: 'vencido' });
    await press(goesOn ? 'Continuar' : 'Tentar novamente');
    await screen.findByText(goesOn ? 'Escolha o documento' : 'Tentar novamente');
    expect(toasts()).toEqual([]);
  },
);

it('asks for consent once, and not for the sake of a list that cannot be had', async () => {
  backend.answer({ method: 'GET', path: TERMS, status: 500 });
  await renderApp(undefined, { as: 'carla' });
  await press('Continuar');
  await screen.findByText('Escolha o documento');
  await press('Voltar');

  await press('Continuar');
  await press('Aceitar');
  expect(sent(ANSWER)).toEqual([]);
  await press('Eu li e aceito os termos acima');
  await press('Aceitar');
  await isAt('SelecionarTipoDocumento');
  expect(sent(ANSWER)).toEqual([expect.objectContaining({ idTermo: 1, aceite: true })]);
});

it('keeps the term open while the consent is on its way, and asks for a new tick after a failure', async () => {
  await renderApp(undefined, { as: 'carla' });
  await press('Continuar');
  await press('Eu li e aceito os termos acima');
  backend.answer({
    method: 'POST',
    path: ANSWER,
    status: 422,
    body: { errorCode: 'BEN-9', errorMessage: 'Agora não' },
  });
  const answer = holdAnswers(/termo-consentimento-lgpd/);
  await press('Aceitar');
  expect(screen.getByRole('button', { name: 'Fechar' })).toBeDisabled();
  await answer();
  expect(toasts()).toEqual(['Agora não']);
  expect(screen.getByRole('checkbox')).not.toBeChecked();

  await press('Eu li e aceito os termos acima');
  await press('Aceitar');
  await isAt('SelecionarTipoDocumento');
  expect(toasts()).toEqual(['Termo consentido com sucesso!']);
});

it.each([
  ['without its text', { tipo: 'CONSENTIMENTO_POSITIVACAO_BENEFICIARIO', status: 'PENDENTE' }],
  ['that is none', null],
])('tells of a term %s, and goes on without a consent', async (_, termo) => {
  backend.answer({ method: 'GET', path: TERMS, body: [termo] });
  await renderApp(undefined, { as: 'carla' });
  await press('Continuar');
  await isAt('SelecionarTipoDocumento');
  expect(toasts()).toEqual([expect.stringMatching(/termo de positivação facial/i)]);
  expect(sent(ANSWER)).toEqual([]);
});
