/*
 * Tests both clubs through the rendered app: the benefits club with its sign-up, sign-in and
 * outside site, and the club of advantages with its list and details. The backend's usual answers
 * serve where a test sets none, and an answer set with `backend.answer` goes before them. The
 * results are read from the addresses handed to the phone, the POST calls logged, the toasts and
 * the web pages loaded.
 */
import { UNKNOWN_MESSAGE } from '@/core/http';
import {
  back,
  backend,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';

const CLUB = '/beneficiario/app/v1/programa-relacionamento/clube-beneficio';
const ADVANTAGES = '/singular/app/v1/clube-vantagem/beneficiario';
/**
 * The `&amp;` is there on purpose: `siteIn` hands on the address as it is written in the page,
 * without decoding it.
 */
const SITE = 'https://clube.example/entrar?x=1&amp;y=2';
const MARINA = 501;

/**
 * `siteIn` splits this at 'action=' and takes what stands between the next two quotes. The quoted
 * `title` behind the address checks that later quotes don't get into it.
 */
const page = (address: string) =>
  `<form method="post" action="${address}"><b title="x"></b></form>`;
const opened = () => phone.calls('links.open').map(({ args }) => args[0]);
const sent = (path: RegExp) =>
  backend.log.filter((call) => call.method === 'POST' && path.test(call.path));

describe('the benefits club', () => {
  const open = () => renderApp('ClubeBeneficios', { as: 'marina' });

  // Starts from the club's first screen. The confirmation repeats the password unless a test
  // passes another one.
  async function signUp(senha: string, confirmacao = senha) {
    await press('Criar Conta');
    await type('Seu e-mail', 'marina@example.com');
    await type('Sua senha', senha);
    await type('Confirmar senha', confirmacao);
    await press('REGISTRAR');
  }

  it('leads from a sign-up to a sign-in, and by that to its site', async () => {
    await open();
    await signUp('segredo');
    await waitFor(() => expect(toasts()).toEqual(['Cadastro realizado com sucesso.']));
    await isAt('ClubeBeneficios');
    await press('LOGIN');
    await type('Usuário', 'marina@example.com');
    // Five characters, one below the minimum of six, so the form holds the sign-in back and no
    // login call is logged.
    await type('Senha', '12345');
    await press('ENTRAR');
    await screen.findByText('Mínimo 6 caracteres');
    expect(sent(/login$/)).toEqual([]);

    await type('Senha', 'segredo');
    await press('ENTRAR');
    await waitFor(() => expect(opened()).toEqual([expect.stringMatching(/clube\?entrada=1$/)]));
    await isAt('ClubeBeneficios');
  });

  it('is opened by who is registered, with a fresh token and the address as it is written', async () => {
    backend.answer({
      method: 'GET',
      path: `${CLUB}/verificar-registro`,
      body: { registrado: true, texto: 'Bem-vinda' },
    });
    await open();
    await screen.findByText('Bem-vinda');
    expect(screen.queryByText('Criar Conta')).toBeNull();
    // The token that the member holds stops being accepted, so the press on ACESSAR has to get
    // through with a new one.
    backend.revoke(MARINA);
    await press('ACESSAR');
    await waitFor(() => expect(opened()).toHaveLength(1));

    backend.answer({ method: 'GET', path: CLUB, body: page(SITE) });
    await press('ACESSAR');
    // The first address is the backend's usual one and may be anything; the second must equal
    // `SITE` to the letter.
    await waitFor(() => expect(opened()).toEqual([expect.anything(), SITE]));
  });

  // Neither body passes `leadsOn`: the first has no 'action=' to find an address by, and the
  // second gives 'javascript:alert(1)', which is no web address. The call therefore counts as
  // failed, and nothing is opened.
  it.each([
    ['a page of something on the way', '<html>Bad gateway</html>'],
    ['an address that is none of the web', page('javascript:alert(1)')],
  ])('opens nothing for %s, and says so', async (_, body) => {
    backend.answer({
      method: 'GET',
      path: `${CLUB}/verificar-registro`,
      body: { registrado: true },
    });
    backend.answer({ method: 'GET', path: CLUB, body });
    await open();
    await press('ACESSAR');
    await isAt('Suporte');
    expect(opened()).toEqual([]);
  });

  it('tells why it is not known whether there is an account, and asks again', async () => {
    // This failure is used up by the first check, so the retry gets the usual answer, that of a
    // member without an account.
    backend.answer({ method: 'GET', path: `${CLUB}/verificar-registro`, status: 500 });
    await open();
    await isAt('Suporte');
    await back();
    await screen.findByText(/^Não foi possível verificar o seu registro/);
    await press('Tentar novamente');
    await screen.findByText('LOGIN');
  });

  it('sends a sign-up as it is typed, nothing included, and keeps it when it is refused', async () => {
    await open();
    await press('Criar Conta');
    await press('REGISTRAR');
    await isAt('Suporte');
    await back();
    await type('Seu e-mail', 'marina@example.com');
    await type('Sua senha', 'segredo');
    await type('Confirmar senha', 'segredos');
    await press('REGISTRAR');
    await isAt('Suporte');
    await back();
    // Both attempts reach the back end, in this order: the untouched form as an empty object, then
    // the one whose passwords differ by a letter.
    expect(sent(/registrar$/).map(({ body }) => body)).toEqual([
      {},
      { email: 'marina@example.com', senha: 'segredo', confirmaSenha: 'segredos' },
    ]);
    // After the refusal and the way back, the form must still hold what was typed.
    expect(screen.getByLabelText('Seu e-mail')).toHaveProp('value', 'marina@example.com');
  });

  it('tells a refused sign-in in two messages, and stays', async () => {
    await open();
    await press('LOGIN');
    await type('Usuário', 'marina');
    await type('Senha', 'segredo');
    await press('ENTRAR');
    // The first message is the back end's reason, told by the call itself; the second is added by
    // `signIn`, so their order matters.
    await waitFor(() =>
      expect(toasts()).toEqual([
        'Usuário ou senha inválidos.',
        'Não foi possível realizar o login.',
      ]),
    );
    await isAt('EntrarClubeBeneficios');
  });

  it('signs up once though the answer is lost', async () => {
    await open();
    // The sign-up arrives but its answer doesn't. The service then looks for `registrado` in the
    // registration check instead of sending again, hence the single POST expected below.
    loseAnswer(/registrar$/);
    await signUp('segredo');
    await waitFor(() => expect(toasts()).toEqual(['Cadastro realizado com sucesso.']));
    expect(toasts()).not.toContain(UNKNOWN_MESSAGE);
    expect(sent(/registrar$/)).toHaveLength(1);
  });
});

describe('the club of advantages', () => {
  const open = () => renderApp('ClubeCorvia', { as: 'marina' });
  // Sets the next answer for the list of benefits; several calls are answered in the order in
  // which they were made.
  const answer = (body: unknown) => backend.answer({ method: 'GET', path: ADVANTAGES, body });

  it('shows the highlighted benefits above all, and the text of one with its picture', async () => {
    await open();
    await screen.findByText('Outros benefícios.');
    // A highlighted benefit stands in the carousel and in its row, any other in its row alone.
    expect(screen.getAllByText('Cinema pela metade do preço')).toHaveLength(2);
    expect(screen.getAllByText('Curso de inglês')).toHaveLength(1);
    await press('Cinema pela metade do preço');
    await isAt('DetalhesClubeVantagens');
    // The last page loaded must hold the picture as inline data and the text after it; the `s`
    // flag lets the pattern run across line breaks between them.
    await waitFor(() =>
      expect(phone.calls('webPage.load').at(-1)?.args[0]).toEqual({
        html: expect.stringMatching(/data:image\/png;base64,.*50% de desconto/s),
      }),
    );
  });

  it('bears the name that the cooperative gave it, and has no heading without highlights', async () => {
    // Not highlighted, and with neither picture nor text: the list gets no heading, and the
    // details load no web page.
    answer([{ id: 1, nome: 'Teatro', imagem: '', texto: '', destaque: false }]);
    await open();
    await screen.findByText('Clube Vale');
    await press('Teatro');
    await isAt('DetalhesClubeVantagens');
    expect(screen.queryByText('Outros benefícios.')).toBeNull();
    expect(phone.calls('webPage.load')).toEqual([]);
  });

  it('asks again for a picture that is all there is to a benefit', async () => {
    // Without a text the picture is all there is, so its failed download fails the whole page. The
    // retry finds the picture, as the failure set below is used up.
    answer([{ id: 1, nome: 'Teatro', imagem: '/clube/cinema.png', texto: '' }]);
    backend.answer({ method: 'GET', path: '/singular/clube/{arquivo}', status: 500 });
    await open();
    await press('Teatro');
    await press('Tentar novamente');
    await waitFor(() => expect(phone.calls('webPage.load')).toHaveLength(1));
    expect(toasts()).toEqual([]);
  });

  it('tells a failure from a club without benefits', async () => {
    // Empties the name that the cooperative gave its club, so the title falls back to 'CLUBE
    // CORVIA'.
    backend.change(501, { record: { singular: { interfaceClubeVantagem: '' } } });
    // An object where a list is expected counts as a failure and brings the retry, while the empty
    // list that follows brings the text for no benefits.
    answer({ erro: 'x' });
    answer([]);
    await open();
    await press('Tentar novamente');
    await screen.findByText('Nenhum benefício encontrado.');
    expect(screen.getByText('CLUBE CORVIA')).toBeVisible();
  });
});
