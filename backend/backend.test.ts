/*
 * Drives the backend in process through axios, using the paths an app would call, and checks
 * tokens, the test controls, registration and above all that one fact reads the same on the
 * different endpoints that show it. Each call of setUp builds a backend with its own clock, and
 * wait moves that clock on without real time passing. Within one setUp the state builds up, so the
 * order of the steps in a test matters. Many checks define a small reader such as seen, call it,
 * change something, and call it again.
 */
import axios from 'axios';
import { validatePis } from '@/core/format';
import { createBackend } from './backend';
import { brDay, isoOf } from './dates';
import { inProcess } from './inProcess';
import { cooperatives } from './seeds/cooperatives';

/**
 * Has to carry the same value as the oauthBasic that setUp gives to createBackend.
 */
const CLIENT = 'Basic YXBwOmxvY2Fs';
/**
 * Many expected values hang on this moment, such as bills due on 10/03/2027 and 2026 as the last
 * full year. At 15:00 UTC it is still 10 March in time zones up to UTC+8.
 */
const NOW = new Date('2027-03-10T15:00:00Z');

function setUp(now = NOW) {
  // The backend receives a function rather than a date, so it sees the new time as soon as wait
  // reassigns now.
  const backend = createBackend({ now: () => now, oauthBasic: 'YXBwOmxvY2Fs' });
  // With validateStatus set to null, axios resolves for refusals as well, and a test can read
  // their status and body without catching anything.
  const http = axios.create({ adapter: inProcess(backend), baseURL: '/api', validateStatus: null });
  const as = (authorization: string) => ({ headers: { Authorization: authorization } });

  // Lays the status beside the fields of the body, so a caller can read access_token, error or
  // status from one object.
  async function token(fields: Record<string, string>) {
    const { status, data } = await http.post(
      'jwt/oauth/token',
      new URLSearchParams(fields),
      as(CLIENT),
    );
    return { status, ...data };
  }
  // The default password fits the seeded accounts that the tests sign in with.
  const signIn = (username: string, password = 'abc12345') =>
    token({ grant_type: 'password', username, password });
  /** Asks as a member who has just signed in. */
  async function member(username: string, password?: string) {
    // The token is fetched once. After a wait beyond its life the helper goes on sending the old
    // one, so a test that moves far ahead has to call member again.
    const bearer = as(`Bearer ${(await signIn(username, password)).access_token}`);
    return {
      get: (path: string) => http.get(path, bearer),
      post: (path: string, body?: unknown) => http.post(path, body, bearer),
    };
  }
  return {
    ...backend,
    http,
    as,
    token,
    signIn,
    member,
    app: { post: (path: string, body: unknown) => http.post(path, body, as(CLIENT)) },
    // Adds to the current time, so several waits in one test accumulate.
    wait: (minutes: number) => {
      now = new Date(now.getTime() + minutes * 60_000);
    },
  };
}

const RECORD = 'jwt/app/v1/configuracao/BENEFICIARIO';
const CONTACTS = 'zelora/app/v3/contatos-emergencia';

describe('tokens', () => {
  // A wrong password and an unknown person both give 400. The CPF is accepted with its
  // punctuation.
  test.each([
    ['the e-mail', 'marina@example.com', 'abc12345', 200],
    ['a CPF with points', '123.456.789-09', 'abc12345', 200],
    ['a wrong password', 'marina@example.com', 'errada', 400],
    ['nobody', 'ninguem@example.com', 'abc12345', 400],
  ])('sign in with %s', async (_, username, password, status) => {
    expect((await setUp().signIn(username, password)).status).toBe(status);
  });

  test('a refusal has the form of the token endpoint', async () => {
    // The endpoint answers in the OAuth form, with the backend's own code SEG-68 carried inside
    // error_description.
    expect(await setUp().signIn('marina@example.com', '')).toMatchObject({
      error: 'invalid_grant',
      error_description: 'SEG-68: E-mail, CPF ou senha incorretos.',
    });
  });

  test('end with their life or when revoked, and are renewed until the refresh token is too', async () => {
    const { as, control, http, signIn, token, wait } = setUp();
    const first = await signIn('marina@example.com');
    // Reading the record serves as the probe of whether an access token is still accepted.
    const ask = (access: string) => http.get(RECORD, as(`Bearer ${access}`));
    expect((await ask(first.access_token)).data.usuario.nome).toBe('Marina Souza Prado');

    // After 61 minutes the access token has run out, while the refresh token still brings a new
    // one.
    wait(61);
    expect((await ask(first.access_token)).status).toBe(401);
    const refresh = { grant_type: 'refresh_token', refresh_token: first.refresh_token };
    const second = await token(refresh);
    expect((await ask(second.access_token)).status).toBe(200);

    // Without a second argument revoke ends the access token but spares the refresh token, which
    // is why the next refresh succeeds.
    control.revoke(501);
    expect((await ask(second.access_token)).status).toBe(401);
    expect((await ask((await token(refresh)).access_token)).status).toBe(200);

    // With true the refresh token goes as well, and asking with it is refused with SEG-22.
    control.revoke(501, true);
    expect((await token(refresh)).error_description).toContain('SEG-22');
  });

  test('of a second contract act for it, but not for the holder', async () => {
    const { as, http, member } = setUp();
    const marina = await member('marina@example.com');
    const contracts = (await marina.get('beneficiario/app/v1/contratos')).data;
    // One sign-in lists two contracts, her own 501 and 777, which she can act for after a further
    // login.
    expect(contracts.map(({ id }: { id: number }) => id)).toEqual([501, 777]);

    // The login to 777 returns a separate token. It reads the record of 777 but gets 401 for the
    // list of contracts.
    const { data } = await marina.post('seguranca/app/v1/registro/contrato/login', { id: 777 });
    const rui = as(`Bearer ${data.access_token}`);
    expect((await http.get(RECORD, rui)).data.usuario.id).toBe(777);
    expect((await http.get('beneficiario/app/v1/contratos', rui)).status).toBe(401);
  });
});

describe('controls', () => {
  test('replace the next answers, delay or cut them, and log who asked', async () => {
    const { control, member } = setUp();
    const marina = await member('marina@example.com');
    const path = 'noticia/app/v1/noticias/0100/Beneficiario/count';
    // Queued answers are used up in order: two with status 503, then one cut connection, and after
    // that the real answer with its count of 2.
    control.answer({ method: 'GET', path, status: 503, body: { errorCode: 'GEN-9' }, times: 2 });
    control.answer({ method: 'GET', path, drop: true });

    // The path is asked for without and then with a leading slash. Both must match the queued
    // answer, or the sequence below would shift.
    expect((await marina.get(path)).data).toEqual({ errorCode: 'GEN-9' });
    expect((await marina.get(`/${path}`)).status).toBe(503);
    // A cut connection has no status at all, so it rejects even though validateStatus is null.
    await expect(marina.get(path)).rejects.toMatchObject({ code: 'ERR_NETWORK' });
    expect((await marina.get(path)).data).toEqual({ quantidade: 2 });

    // An unknown path is logged with its double slash folded, its query split off and missing set.
    // The entry before it is the last count, credited to member 501.
    await marina.get('nada//disso?a=1');
    expect(control.log.slice(-2)).toMatchObject([
      { path: `/${path}`, credential: 501 },
      { path: '/nada/disso', query: { a: '1' }, missing: true },
    ]);
  });

  test('change a member and forget everything at a reset', async () => {
    const { control, handle, member } = setUp();
    // The change names just uf inside singular, and nome must survive, so the patch has to merge
    // nested objects rather than replace them.
    const change = { record: { singular: { uf: 'SP' } }, authorities: ['ben_faq'], expiresIn: 5 };
    // Goes to handle directly because control routes lie outside the /api base of the axios
    // client.
    await handle(
      new Request('http://localhost/control/users/501', {
        method: 'PATCH',
        body: JSON.stringify(change),
      }),
    );
    // Signs in again on each call, so the second reading does not depend on a token from before
    // the reset.
    const singular = async () =>
      (await (await member('marina@example.com')).get(RECORD)).data.singular;
    expect(await singular()).toMatchObject({ uf: 'SP', nome: 'CORVIA VALE' });
    control.reset();
    expect(await singular()).toMatchObject({ uf: 'ES' });
    // After the reset the log holds two entries, the new sign-in and the reading of the record.
    // Anything older is gone.
    expect(control.log).toHaveLength(2);
  });
});

describe('registration', () => {
  // The mother is given by first name in lower case and that is enough, while another name is
  // refused with SEG-12.
  const GABRIELA = {
    cpf: '82292302420',
    cartao: '09010000000008019',
    nascimento: '1990-03-05',
    nomeMae: 'maria',
    validade: '2030-12-31',
  };

  test('of a member ends at the home once the e-mail is confirmed', async () => {
    const { app, as, control, http, member } = setUp();
    // The same question is asked at both ends of the test: SEG-8 before the registration, a list
    // with one login after it.
    const logins = async () =>
      (await app.post('seguranca/private/v1/registro/usuario/emails', GABRIELA)).data;
    expect((await logins()).errorCode).toBe('SEG-8');

    const check = 'seguranca/private/v2/registro/validar-registro';
    expect((await app.post(check, { ...GABRIELA, nomeMae: 'Joana' })).data.errorCode).toBe(
      'SEG-12',
    );
    expect((await app.post(check, GABRIELA)).status).toBe(200);

    // The e-mail has a capital letter, and validade arrives as a full timestamp although the check
    // above took a plain day. Registration has to accept both.
    const access = { email: 'Gabi@example.com', senha: 'minhasenha1' };
    const sent = { ...GABRIELA, ...access, validade: '2030-12-31T03:00:00.000Z' };
    const registered = await app.post('seguranca/private/v2/registro/registrar', sent);
    const bearer = as(`Bearer ${registered.data.access_token}`);
    // The token from registering already works, but the account stays PENDENTE until the code is
    // confirmed.
    expect((await http.get(RECORD, bearer)).data.usuario.situacao).toBe('PENDENTE');

    // Signs in by CPF with the new password, which shows that a pending account can do so.
    const gabriela = await member(GABRIELA.cpf, access.senha);
    const confirm = (code = '') => gabriela.post(`seguranca/app/v1/validar-chave-acesso/${code}`);
    // %2F is an encoded slash. It has to stay part of the code and lead to the refusal for a wrong
    // code, not to some other route.
    expect((await confirm('A%2F1')).data.errorMessage).toBe('SEG-49: Código inválido');
    expect((await confirm(control.world.outbox[0]?.code)).status).toBe(200);
    expect((await gabriela.get(RECORD)).data.usuario.situacao).toBe('ATIVO');

    // Once registered, the same details that passed the check are refused with SEG-11.
    expect((await app.post(check, GABRIELA)).data.errorCode).toBe('SEG-11');
    expect(await logins()).toHaveLength(1);
  });

  test('opens with a code that went to the address of now', async () => {
    const { control, member } = setUp();
    const pending = await member('email@example.com');
    const emails = { emailNovo: 'certo@example.com', confirmEmail: 'certo@example.com' };
    // Changing the address makes the code that went to the old one useless.
    await pending.post('seguranca/app/v1/alterar-email', emails);
    await member('certo@example.com');
    const { outbox } = control.world;
    // Exactly two messages are expected, the first to the old address and the second to the new
    // one. Their positions are used to pick the codes below.
    expect(outbox.map(({ to }) => to)).toEqual(['email@example.com', 'certo@example.com']);
    const open = async (code = '') =>
      (await pending.post(`seguranca/app/v1/validar-chave-acesso/${code}`)).status;
    // The entries are awaited from left to right. The outdated code has to be tried first, because
    // the second one opens the account.
    expect([await open(outbox[0]?.code), await open(outbox[1]?.code)]).toEqual([422, 200]);
  });

  test('of a visitor leads to appointments and to the cooperative, without a card', async () => {
    const { app, member } = setUp();
    // This card number belongs to a visitor: it serves as the key in the paths below although no
    // plan stands behind it.
    const IVA = { cpf: '11144477735', cartao: '09020000000077771', nascimento: '1995-06-15' };
    const access = { email: 'iva@example.com', senha: 'abc12345' };
    const about = { nome: 'Iva Luz', sexo: 'F', codigoSingular: '0902' };
    await app.post('seguranca/private/v2/registro/registrar-visitante', {
      ...IVA,
      ...access,
      ...about,
    });
    const iva = await member(access.email);
    const agenda = `beneficiario/app/v1/agenda-online/${IVA.cartao}`;
    // Takes the first free slot on offer rather than a fixed time, so the test does not depend on
    // how the slots are laid out.
    const [slot] = (await iva.get(`${agenda}/horarios?codigoConsultorio=C1`)).data;
    // The slot carries bare digits, and booking wants an ISO time. With 20270311 and 0930 the two
    // replacements give 2027-03-11T09:30:00Z.
    const day = slot.dataDisponibilidade.replace(/(....)(..)(..)/, '$1-$2-$3');
    const hour = slot.horaDisponibilidade.replace(/(..)(..)/, '$1:$2');
    const { atendimentoId } = slot;
    const horarioAtendimento = `${day}T${hour}:00Z`;
    await iva.post(`${agenda}/agendar`, { singular: '0902', atendimentoId, horarioAtendimento });
    expect((await iva.get(`${agenda}/historico`)).data).toHaveLength(1);

    const doctors = 'agenda/app/v1/agenda-medica';
    // Requesting a doctor takes two steps: the first returns an opened request, and the second
    // sends it back whole with the chosen doctors added.
    const opened = await iva.post(`${doctors}/agendamento/cadastrarAtendimento/${IVA.cartao}`);
    const asked = { ...opened.data, medicosMobileVOs: [{ cdCooperado: 100 }] };
    await iva.post(`${doctors}/agendamento/cadastrarAgendamento/${IVA.cartao}`, asked);
    const requests = (await iva.get(`${doctors}/consulta/listConsultaAgenda/${IVA.cartao}`)).data;
    // The name was registered as Iva Luz and is expected in capitals here.
    expect(requests.listEmAndamento).toMatchObject([{ txNomeBeneficiario: 'IVA LUZ', qtTotal: 1 }]);

    const message = { idMotivoContato: 3, assunto: 'Recepção', mensagem: 'Muito bom.' };
    // A message to the cooperative needs contact details next to its text, and it must be accepted
    // from someone without a plan.
    const reached = { telefone: '47999990001', email: access.email, ibge: 4215802 };
    const sent = { ...message, ...reached, cartao: IVA.cartao };
    expect((await iva.post('beneficiario/app/v1/contatos', sent)).data.ok).toBe(true);
  });

  test('a forgotten password is changed once with the link that was sent', async () => {
    const { app, control, signIn } = setUp();
    await app.post('seguranca/private/v2/registro/recuperar-senha', { id: 501 });
    // Cuts the token out of the link in the message, as there is no other way for the test to
    // learn it.
    const token = control.world.outbox[0]?.link?.split('token=')[1];
    const change = { token, senha: 'novasenha1', confirmaSenha: 'novasenha1' };
    const path = 'seguranca/private/v2/registro/alterar-senha';
    expect((await app.post(path, change)).data).toBe(true);
    // The second use of the same token is refused with SEG-94, and the sign-in below shows that
    // the first one took effect.
    expect((await app.post(path, change)).data.errorCode).toBe('SEG-94');
    expect((await signIn('marina@example.com', 'novasenha1')).status).toBe(200);
  });
});

test('the home of every member finds all it asks for', async () => {
  const { control, member } = setUp();
  const marina = await member('marina@example.com');
  const card = '01000000000123458';
  // A new request on the home screen has to be added here by hand, as nothing derives this list.
  const paths = [
    'notificacao-push/app/v1/notificacao-push/beneficiario/count',
    'beneficiario/app/v1/notificacao/avaliacao/count',
    'singular/app/v1/selo-consumidor/0100',
    `boleto/app/v1/boletoeletronico/beneficiario/${card}`,
    `beneficiario/app/v1/cartoes/bloqueados/${card}`,
    'beneficiario/app/v1/compartilhamento/cartao/beneficiario',
    'beneficiario/app/v1/compartilhamento/cartao/mesmo/contrato/consulta',
    `autorizacao/app/v1/autorizacoes/${card}/resumo`,
    `beneficiario/app/v1/boletos/beneficiario/${card}`,
    'autorizacao/app/v1/solicitacoes/quantidade/pendentes',
    'singular/app/v1/banner/foto?file=campanha.png',
    'positivacao/app/v1/positivacao/beneficiario',
    `positivacao/app/v1/positivacao/beneficiario/${card}/enderecos`,
    'zelora/app/v3/notificacoes/badges',
    'zelora/app/v3/home/alertas',
    'zelora/app/v3/questionarios/perfil-saude',
    'singular/app/v1/termo-consentimento/permissao-acesso-titular',
    'singular/app/v1/campanhas-institucionais/beneficiario/abertura',
    'beneficiario/app/v1/notificacao/home',
    'beneficiario/app/v1/nps/habilitar',
    'autorizacao/app/v1/solicitacoes/home',
    'beneficiario/app/v1/cartoes/permissoes',
  ];
  // Sends the requests side by side, so none of them may rely on another having come first.
  const statuses = await Promise.all(paths.map(async (path) => (await marina.get(path)).status));
  // Comparing the filtered list with an empty one makes a failure print the offending statuses.
  // Both 200 and 204 count as success.
  expect(statuses.filter((status) => status !== 200 && status !== 204)).toEqual([]);
  // The log catches paths for which no route exists, whatever status they were answered with.
  expect(control.log.filter(({ missing }) => missing)).toEqual([]);
});

test('every cooperative has doctors in its cities', async () => {
  const { as, http } = setUp();
  // Ends in codigoIbge= so that the loop can append the code of each city. The client credential
  // is enough here, without a member.
  const path = 'guia-medico/app/v1/guia-medico/especialidades?tipoPrestador=1&codigoIbge=';
  // Walks through every city of every cooperative, so adding a city without doctors to the seeds
  // makes this fail.
  for (const { singular } of cooperatives)
    for (const { codigoIbge } of singular.cidades)
      expect((await http.get(path + codigoIbge, as(CLIENT))).data).toContain(10);
});

test('a card photo comes back as it was sent', async () => {
  const { as, http, signIn } = setUp();
  const bearer = as(`Bearer ${(await signIn('marina@example.com')).access_token}`);
  const path = 'cartaovirtual/app/v1/cartoes/foto/01000000000123458';
  const form = new FormData();
  // Three known bytes are enough to show that the upload is stored unchanged along with its type.
  form.append('foto', new Blob([new Uint8Array([1, 2, 3])], { type: 'image/png' }), 'eu.png');
  await http.post(path, form, bearer);
  // Asks for an array buffer because axios would otherwise decode the body as text, and the bytes
  // could not be compared.
  const { data, headers } = await http.get(path, { ...bearer, responseType: 'arraybuffer' });
  expect([...new Uint8Array(data)]).toEqual([1, 2, 3]);
  expect(headers['content-type']).toBe('image/png');
});

test('an old register fills every column, but leaves what the member has sent', async () => {
  const livia = await setUp().member('cadastro@example.com');
  const { data } = await livia.get(RECORD);
  const [card] = data.cartoes;
  // This account shows the awkward values an app must cope with: a phone with a leading zero,
  // names padded with blanks, a dash for a second phone and a date made of zeros.
  expect(data.usuario.celular).toBe('011-98765-4321');
  // The plan name is filled with blanks to 30 characters, and the social name is a blank rather
  // than missing.
  expect(card).toMatchObject({ nomeSocial: ' ', plano: 'PLANO VIDA'.padEnd(30) });
  expect(card.singular.telefoneAtendimento2).toBe('-');

  const complaints = `manifestacao/app/v1/manifestacoes?beneficiario=${card.numero}`;
  expect((await livia.get(complaints)).data[0].dataHoraConclusao).toBe('00/00/0000 00:00');

  // The blanks around Tia must come back as they were sent, since the padding applies to the
  // register and not to what the member enters.
  const contact = { nome: 'Ana Lima', parentescoEspecialidade: ' Tia  ' };
  await livia.post(CONTACTS, contact);
  const { list } = (await livia.get(CONTACTS)).data;
  expect(list).toMatchObject([contact]);
});

describe('one fact has one value everywhere:', () => {
  const B = 'beneficiario/app/v1';
  const CAIO = '01000000000777008';

  // Holds just the fields that these checks read; the real answer has more.
  interface Bill {
    doc: number;
    valor: number;
    valorPago: number;
    situacaoDesc: string;
    vencimento: string;
    contrato: { numero: string };
  }

  test('how a contract is paid, and from which account', async () => {
    const { member, wait } = setUp();
    const caio = await member('caio@example.com');
    // Puts the answers of three endpoints side by side: the next bill, the card in the record and
    // the debit settings. A change that reaches only some of them shows up as a mixed row.
    const seen = async () => {
      const [coming] = (await caio.get(`${B}/boletos/beneficiario/${CAIO}`)).data;
      const [card] = (await caio.get(RECORD)).data.cartoes;
      const { dados } = (await caio.get(`${B}/debito-automatico/${CAIO}`)).data;
      return [coming.debitoAutomatico, card.formaPagamento, dados.conta, coming.vencimento];
    };
    expect(await seen()).toEqual([false, 'BOLETO', undefined, '10/03/2027']);

    const account = { instituicao: '001', agencia: '1234', conta: '777' };
    const holder = { dia: 15, nomeTitular: 'Caio Dias', tipoDocumento: 'CPF', documento: '1' };
    await caio.post(`${B}/debito-automatico/${CAIO}`, { ...account, ...holder });
    // Right after the request the account is already shown, but the bill and the card still say
    // BOLETO and the due day is still the 10th.
    expect(await seen()).toEqual([false, 'BOLETO', '777', '10/03/2027']);
    wait(3);
    // Three minutes later the debit is in force, and the due date has moved to the 15th, the dia
    // that was asked for.
    expect(await seen()).toEqual([true, 'DEBITO_CONTA', '777', '15/03/2027']);

    await caio.post(`${B}/debito-automatico/${CAIO}/solicitar`, { ...account, conta: '888' });
    // A request for another account leaves 777 in use until it is approved in its turn.
    expect(await seen()).toEqual([true, 'DEBITO_CONTA', '777', '15/03/2027']);
    wait(3);
    expect(await seen()).toEqual([true, 'DEBITO_CONTA', '888', '15/03/2027']);

    await caio.post(`${B}/debito-automatico/${CAIO}/cancelar`);
    // Cancelling works at once, without a wait. The chosen due day outlives the debit, so the bill
    // stays on the 15th.
    expect(await seen()).toEqual([false, 'BOLETO', undefined, '15/03/2027']);
  });

  test('since when somebody is in their plan, and with whom', async () => {
    const { member } = setUp();
    const marina = await member('marina@example.com');
    const get = async (path: string) => (await marina.get(`${B}/${path}`)).data;
    const MARINA = '01000000000123458';
    const [card] = (await marina.get(RECORD)).data.cartoes;
    const { plano } = await get(`beneficiarios/${MARINA}/detalhes`);
    // Asks whether the named list has entries, which lets one loop check two different kinds of
    // statement.
    const has = async (path: string, list: string) => (await get(path))[list].length > 0;
    expect([card.vigencia, plano.dataContratacao, card.carencias]).toEqual([
      '01/01/2021',
      '01/01/2021',
      [],
    ]);
    // The plan began on 01/01/2021, so both December 2020 and the discharge for 2020 must be
    // empty, while the same questions for 2021 must not be.
    for (const [year, isCovered] of [
      [2020, false],
      [2021, true],
    ] as const) {
      expect(await has(`beneficiarios/quitacao/${year}`, 'faturas')).toBe(isCovered);
      const uses = `beneficiarios/${MARINA}/utilizacoes/${year}12`;
      expect(await has(uses, 'lancamentos')).toBe(isCovered);
    }
    const [contract] = await get('contratos');
    // The names linked to the contract are compared in order, with the member herself first.
    expect(contract.nomesVinculados).toEqual(['MARINA SOUZA PRADO', 'RUI PRADO', 'JOÃO PRADO']);
  });

  test('what a new card costs', async () => {
    const { member } = setUp();
    const caio = await member('caio@example.com');
    const coming = async () => (await caio.get(`${B}/boletos/beneficiario/${CAIO}`)).data[0];
    // The bill is read before the order, so the check is on the difference and not on a fixed
    // price.
    const before = await coming();
    const anexos = [{ id: 5, contents: '/9j/' }];
    const order = {
      beneficiarioCartao: CAIO,
      idMotivo: 1,
      idFormaEntrega: 1,
      endereco: {},
      anexos,
    };
    await caio.post(`${B}/cartoes/segundavia`, order);
    const after = await coming();
    // The new card adds 25.5 to the bill that is already coming. Amounts are floating point, hence
    // toBeCloseTo.
    expect(after.valor).toBeCloseTo(before.valor + 25.5);
    // The barcode must change along with the amount, otherwise the old slip would still be the one
    // paid.
    expect(after.codigoBarra).not.toBe(before.codigoBarra);
    const invoice = `${B}/boletos/detalhamento/boleto/${CAIO}/${after.doc}`;
    // Only one person is on this contract, so their part equals the whole bill, and the card
    // stands as the last line of the details.
    const [part] = (await caio.get(invoice)).data.beneficiarios;
    expect(part.valorTotal).toBe(after.valor);
    expect(part.detalhes.at(-1)).toMatchObject({ valor: 25.5 });
  });

  test('what a contract is billed', async () => {
    const { as, http, member } = setUp();
    const marina = await member('marina@example.com');
    const MARINA = '01000000000123458';
    const due = (await marina.get(`${B}/boletos/beneficiario/${MARINA}`)).data;
    const { data } = await marina.post('seguranca/app/v1/registro/contrato/login', { id: 777 });
    const rui = as(`Bearer ${data.access_token}`);
    const [ruis] = (await http.get(`${B}/boletos/beneficiario/01000000000222006`, rui)).data;
    // The bill that 777 reads with its own token must be found, field for field, among those
    // Marina reads.
    expect(due).toContainEqual(ruis);

    const paid = (await marina.get(`${B}/boletos/beneficiario/${MARINA}/pagos`)).data;
    const declared = (await marina.get(`${B}/beneficiarios/quitacao/2026`)).data.faturas;
    const tax = (await marina.get(`${B}/beneficiarios/impostorenda/2026`)).data.IR.beneficiarios;
    const asPaid = ({ doc, valorPago }: Bill) => [`${doc}`, valorPago];
    const asDeclared = ({ fatura, valor }: Record<string, unknown>) => [fatura, valor];
    // Keeps the bills of contract 111 that fall due in 2026, because the list of paid bills also
    // holds those of contract 222.
    const ofYear: Bill[] = paid.filter(
      ({ contrato, vencimento }: Bill) => contrato.numero === '111' && /2026$/.test(vencimento),
    );
    const settled = ofYear.filter(({ situacaoDesc }) => situacaoDesc === 'Pago');
    // Twelve bills were paid that year, eleven of them in full. The remaining one makes the
    // discharge and the tax statement differ.
    expect([settled.length, ofYear.length]).toEqual([11, 12]);
    // The declaration runs in the opposite order to the paid list, so it is reversed before the
    // numbers and amounts are compared.
    expect(declared.map(asDeclared).reverse()).toEqual(settled.map(asPaid));

    expect(paid.map(({ contrato }: Bill) => contrato.numero)).toContain('222');

    const invoice = `${B}/boletos/detalhamento/boleto/${MARINA}/${settled[0]?.doc}`;
    // Flattens the lines of all the people on the bill and keeps those with a month of use, which
    // are the charges for co-payment.
    const charged: { valor: number; competenciaUtilizacao?: string }[] = (
      await marina.get(invoice)
    ).data.beneficiarios
      .flatMap(({ detalhes }: { detalhes: object[] }) => detalhes)
      .filter((line: object) => 'competenciaUtilizacao' in line);
    // The month is taken from the bill itself, so the check needs no assumption about how long
    // after the use it is billed.
    const month = charged[0]?.competenciaUtilizacao;
    const { total: used, lancamentos } = (
      await marina.get(`${B}/beneficiarios/${MARINA}/coparticipacao/${month}`)
    ).data;
    // The charges on the bill and the co-payment statement for that month come from different
    // endpoints and must add up to the same sum.
    expect(charged.reduce((sum, { valor }) => sum + valor, 0)).toBeCloseTo(used);
    // João has not let his mother see what he uses.
    const joaos = lancamentos.filter(({ nome }: { nome: string }) => nome === 'JOÃO PRADO');
    // His uses arrive as one merged line. Its amount is matched with the last charge on the bill,
    // which relies on him being listed last there.
    expect(joaos).toEqual([
      expect.objectContaining({
        evento: 'Diversos',
        nomePrestador: 'Diversos',
        valorCoparticipacao: charged.at(-1)?.valor,
      }),
    ]);

    // The first entry of the tax statement is hers. Each of its three reimbursements must appear
    // among her requests, with the same amount and a date in 2026.
    const [own] = tax;
    const asked = (await marina.get(`${B}/reembolsos/${MARINA}`)).data;
    expect(own.reembolso).toHaveLength(3);
    for (const { valorReembolso: valor } of own.reembolso)
      expect(asked).toContainEqual(
        expect.objectContaining({ valor, dataSolicitacao: expect.stringMatching(/^2026/) }),
      );
    const total = (list: { valorPago: number }[]) =>
      list.reduce((sum, { valorPago }) => sum + valorPago, 0);
    // The tax statement counts the partly paid bill at what was really paid, so its total is
    // compared with all twelve bills and not with the eleven settled ones.
    expect(total(tax)).toBeCloseTo(total(ofYear));
  });

  test('that a visitor has no plan', async () => {
    const { member } = setUp();
    const marta = await member('visitante@example.com');
    const { cartoes, usuario } = (await marta.get(RECORD)).data;
    const get = async (path: string) => (await marta.get(path)).data;
    // Five endpoints must answer a visitor with an empty list rather than with an error or with
    // someone else's data.
    expect([
      cartoes,
      await get(`${B}/boletos/beneficiario/${usuario.cartao}`),
      await get(`${B}/boletos/beneficiario/${usuario.cartao}/pagos`),
      await get(`${B}/notificacao`),
      await get('beneficiario/app/v3/beneficiarios/alteracao-cadastral'),
    ]).toEqual([[], [], [], [], []]);
    const told = await get('notificacao-push/app/v1/notificacao-push/beneficiario?page=0');
    // Searches the whole answer as text, so a mention of a bill, plan, card or authorisation is
    // caught in whichever field it stands.
    expect(JSON.stringify(told)).not.toMatch(/boleto|plano|cartão|autoriza/i);
  });

  test('whose cards a dependant sees', async () => {
    const { member } = setUp();
    const [marina, joao] = [await member('marina@example.com'), await member('joao@example.com')];
    // Reduces the cards to first names, in the order in which the record lists them.
    const seen = async () => {
      const { cartoes } = (await joao.get(RECORD)).data;
      return cartoes.map(({ nome }: { nome: string }) => nome.split(' ')[0]);
    };
    const on = { configuracao: 'ACESSO_DEPENDENTE', valor: true };
    await marina.post(`${B}/configuracoes`, on);
    // The permission opens the cards of the contract's other dependant to João, but not the card
    // of the holder who gave it.
    expect(await seen()).toEqual(['JOÃO', 'RUI']);
  });

  test('what somebody is called, once the register has it', async () => {
    const { as, http, signIn, wait } = setUp();
    const caio = as(`Bearer ${(await signIn('caio@example.com')).access_token}`);
    const path = 'beneficiario/app/v3/beneficiarios/alteracao-cadastral';
    const sent = { nome: 'CLARA DIAS', nomeSocial: 'CLARA', celular: '27988887777' };
    // Uses http directly because the member helper offers no put.
    await http.put(path, { numero: CAIO, ...sent }, caio);
    const get = async (path: string) => (await http.get(`${B}/${path}`, caio)).data;
    const seen = async () => {
      const { cartoes, usuario } = (await http.get(RECORD, caio)).data;
      return [cartoes[0].nome, cartoes[0].nomeSocial, usuario.celular];
    };
    // Collects the name from seven places: the bill, its details, the tax statement, the
    // discharge, the contract, the consent terms and the notices.
    const named = async () => {
      const [bill] = await get(`boletos/beneficiario/${CAIO}`);
      const invoice = await get(`boletos/detalhamento/boleto/${CAIO}/${bill.doc}`);
      const terms = await get(`beneficiarios/${CAIO}/termo-consentimento-lgpd`);
      return [
        bill.contrato.nomeTitular,
        invoice.beneficiarios[0].nome,
        (await get('beneficiarios/impostorenda/2026')).IR.beneficiarios[0].nome,
        (await get('beneficiarios/quitacao/2026')).responsavel,
        (await get('contratos'))[0].nomesVinculados[0],
        terms.at(-1).beneficiarioResponsavel.toUpperCase(),
        (await get('notificacao'))[0].nome,
      ];
    };
    // Right after the change has been sent, the old name and phone still stand everywhere, as the
    // register has not approved it yet.
    expect(await seen()).toEqual(['CAIO DIAS', '', '11987654321']);
    expect(await named()).toEqual(Array(7).fill('CAIO DIAS'));
    wait(3);
    expect(await seen()).toEqual(['CLARA DIAS', 'CLARA', '27988887777']);
    // Once approved, the new name also appears on papers for 2026, so they use the current name
    // and not the one at the time of the bill.
    expect(await named()).toEqual(Array(7).fill('CLARA DIAS'));
  });

  test('what the register has on somebody', async () => {
    const { member } = setUp();
    const read = async (username: string): Promise<Record<string, string>[]> =>
      (await (await member(username)).get('beneficiario/app/v3/beneficiarios/alteracao-cadastral'))
        .data;
    const marinas = await read('marina@example.com');
    const [joao] = await read('joao@example.com');
    // The third person Marina reads is João, who must have the same e-mail and PIS there as when
    // he reads himself.
    expect(marinas[2]).toMatchObject({ email: 'joao@example.com', pis: joao?.pis });

    // Three people from Marina's list and one from Caio's make four numbers, which must all
    // differ.
    const numbers = [...marinas, ...(await read('caio@example.com'))].map(({ pis }) => pis);
    expect(new Set(numbers).size).toBe(4);
    // The first number, Marina's own, is expected to fail the app's check, and the other three to
    // pass it.
    expect(numbers.map(validatePis)).toEqual([false, true, true, true]);

    const [mother] = (await (await member('marina@example.com')).get(CONTACTS)).data.list;
    // Her emergency contact is the mother named in the register. The case is levelled because the
    // two places write it differently.
    expect(mother.nome.toUpperCase()).toBe(marinas[0]?.nomeMae);
  });

  test('where somebody lives, once a move is approved', async () => {
    const { member, wait } = setUp();
    const marina = await member('marina@example.com');
    const DATA = 'beneficiario/app/v3/beneficiarios/alteracao-cadastral';
    // Reads the address in two places, the register and the form for a second card, next to the
    // state of the request.
    const seen = async () => {
      const [{ enderecos, situacaoDesc }] = (await marina.get(DATA)).data;
      const { endereco } = (await marina.get(`${B}/cartoes/segundavia/config`)).data;
      return [situacaoDesc, enderecos[0].endereco, endereco.endereco];
    };
    const form = new FormData();
    form.append('numero', '01000000000123458');
    // Form fields carry their position in the name, so the backend has to rebuild the list of
    // addresses from keys such as enderecos[0].endereco.
    form.append('enderecos[0].id', '7');
    form.append('enderecos[0].endereco', 'RUA NOVA');
    await marina.post(`${DATA}/automatizado`, form);
    // While the request waits, its state shows already but both places keep the old street.
    expect(await seen()).toEqual(['Aguardando aprovação', 'RUA DAS FLORES', 'RUA DAS FLORES']);
    wait(3);
    expect(await seen()).toEqual(['Aprovada', 'RUA NOVA', 'RUA NOVA']);
  });

  test('what was used, and what it costs', async () => {
    const { member } = setUp();
    const marina = await member('marina@example.com');
    const get = async (path: string) => (await marina.get(`${B}/${path}`)).data;
    const MARINA = '01000000000123458';

    interface Use {
      evento: string;
      data: string;
      quantidade: number;
      valorCoparticipacao: number;
    }
    // Gathers three months of her uses as the reference for the notices, exams and simulated
    // prices below.
    const uses: Use[] = [];
    for (const month of ['202701', '202702', '202703'])
      uses.push(...(await get(`beneficiarios/${MARINA}/utilizacoes/${month}`)).lancamentos);

    const notices: { evento: string; data: string; numero: string }[] = await get('notificacao');
    // Narrows the notices to her own card and to January to March 2027, the months collected
    // above; others would have no counterpart.
    const own = notices.filter(
      ({ data, numero }) => numero === MARINA && /0[123]\/2027$/.test(data),
    );
    // Guards against an empty list, with which the loop below would pass without checking
    // anything.
    expect(own.length).toBeGreaterThan(2);
    for (const { data, evento } of own)
      expect(uses).toContainEqual(expect.objectContaining({ data, evento }));

    const exams: { itens: { codigo: string }[] }[] = await get(
      `exames/${MARINA}/online?dataInicial=20270101&dataFinal=20270331`,
    );
    expect(exams.length).toBeGreaterThan(2);
    // What an exam calls codigo is the evento of the use.
    for (const { codigo } of exams.flatMap(({ itens }) => itens))
      expect(uses).toContainEqual(expect.objectContaining({ evento: codigo }));

    const { preestabelecidos } = await get(`simulacoes-coparticipacao/${MARINA}/pre-estabelecido`);
    // The simulation gives a price for one unit: a use with a quantity of 2 must cost twice that
    // co-payment.
    for (const { evento, valorCoparticipacao } of preestabelecidos as Use[])
      for (const use of uses.filter((each) => each.evento === evento))
        expect(use.valorCoparticipacao).toBeCloseTo(use.quantidade * valorCoparticipacao);
  });

  // These days lie at the edges of the calendar: the start of a year, a leap day and the last day
  // of a month. The first ones leave hardly any past days in the current month.
  test.each(['2027-01-01', '2027-01-02', '2027-01-06', '2028-02-29', '2027-03-31'])(
    'what was used lately, on %s',
    async (today) => {
      const marina = await setUp(new Date(`${today}T15:00:00Z`)).member('marina@example.com');
      const get = async (path: string) => (await marina.get(`${B}/${path}`)).data;
      const MARINA = '01000000000123458';
      const month = today.slice(0, 7).replace('-', '');
      const { lancamentos } = await get(`beneficiarios/${MARINA}/utilizacoes/${month}`);
      const days: string[] = lancamentos.map(({ data }: { data: string }) => isoOf(data));
      // On 2027-01-01 the statement for 202701 must still list more than three uses, all dated
      // earlier. A use can therefore belong to a later month than its date says.
      expect(days.length).toBeGreaterThan(3);
      // Sorting a set and reversing it checks two things at once: the newest comes first, and no
      // day occurs twice.
      expect(days).toEqual([...new Set(days)].sort().reverse());
      // ISO dates compare correctly as text. The comparison is strict, so nothing may be dated
      // today.
      expect(days.every((day) => day < today)).toBe(true);

      const waiting = (await get('notificacao')).slice(0, 2);
      const asUsed = ({ data, evento }: Record<string, string>) => [data, evento];
      // The two newest notices must be about the two newest uses, in the same order.
      expect(waiting.map(asUsed)).toEqual(lancamentos.slice(0, 2).map(asUsed));

      const [finished] = await get(`agenda-online/${MARINA}/historico`);
      expect(finished.status).toBe('FINALIZADO');
      // A finished appointment counts as a use, so the statement must hold one on that day with
      // that provider.
      expect(lancamentos).toContainEqual(
        expect.objectContaining({
          data: brDay(finished.horarioAtendimento),
          nomePrestador: finished.nomePrestador,
        }),
      );
    },
  );

  test('what somebody has written about', async () => {
    const { member } = setUp();
    const caio = await member('caio@example.com');
    const sent = { idMotivoContato: 2, idAssuntoContato: 21, mensagem: 'Esperei duas horas.' };
    const reached = { telefone: '27999990001', email: 'caio@example.com', ibge: 3200201 };
    const { data } = await caio.post(`${B}/contatos`, { ...sent, ...reached, cartao: CAIO });
    const [protocol] = (
      await caio.get(`beneficiario/app/v2/manifestacoes?beneficiario=${CAIO}&motivo=2`)
    ).data;
    // The message is sent with numbers for its reason and subject and is read back with the reason
    // in words.
    expect(protocol).toMatchObject({ motivo: 'Reclamação', manifesto: sent.mensagem });
    expect(data.mensagemProtocolo).toContain(protocol.protocolo);
  });

  test('who pays for a new card: whoever orders it', async () => {
    const { member } = setUp();
    const [marina, caio] = [await member('marina@example.com'), await member('caio@example.com')];
    // Reads the next bill of both contracts, so a charge that lands on the wrong one is noticed.
    const coming = async () => {
      const bills: Bill[] = (await marina.get(`${B}/boletos/beneficiario/01000000000123458`)).data;
      // Bills of contract 222 also appear in her list, so her own is picked by its number.
      const [own] = bills.filter(({ contrato }) => contrato.numero === '111');
      return [own?.valor, (await caio.get(`${B}/boletos/beneficiario/${CAIO}`)).data[0].valor];
    };
    const [marinas = 0, caios] = await coming();
    // The access code lets Marina order for a card that is not hers.
    await marina.post('jwt/app/v1/login/acesso/interno', { codigoAcesso: 'EF34GH' });
    await marina.get(RECORD);
    const anexos = [{ id: 5, contents: '/9j/' }];
    const order = { idMotivo: 1, idFormaEntrega: 1, endereco: {}, anexos };
    for (const beneficiarioCartao of [CAIO, '01000000000999116'])
      await marina.post(`${B}/cartoes/segundavia`, { ...order, beneficiarioCartao });
    // Two cards at 25.5 each add 51 to the bill of the one who ordered, although one of them is
    // Caio's. His bill stays the same.
    expect(await coming()).toEqual([expect.closeTo(marinas + 51), caios]);
  });

  test('how a contract is paid that was taken from the wages', async () => {
    const { as, handle, http, member, wait } = setUp();
    const marina = await member('marina@example.com');
    const { data } = await marina.post('seguranca/app/v1/registro/contrato/login', { id: 777 });
    const rui = as(`Bearer ${data.access_token}`);
    const CARD = '01000000000222006';
    const coming = async () => (await http.get(`${B}/boletos/beneficiario/${CARD}`, rui)).data[0];
    // Includes the wait, so the debit has been approved by the time this returns.
    const askForDebit = async () => {
      const account = { instituicao: '001', agencia: '1234', conta: '777', dia: 15 };
      const holder = { nomeTitular: 'Rui Prado', tipoDocumento: 'CPF', documento: '1' };
      await http.post(`${B}/debito-automatico/${CARD}`, { ...account, ...holder }, rui);
      wait(3);
    };
    // Takes doc out separately, as it is needed to build the address of the slip.
    const { doc, ...before } = await coming();
    expect(before).toMatchObject({ descontoEmFolha: true, vencimento: '10/03/2027' });
    // A bill taken from the wages is not paid by slip, so it must not have a barcode at all.
    expect(before).not.toHaveProperty('codigoBarra');

    // Setting up a debit and cancelling it again does not lead back to the wages: the contract
    // ends up with an ordinary slip, due on the 15th.
    await askForDebit();
    await http.post(`${B}/debito-automatico/${CARD}/cancelar`, {}, rui);
    // The address is written out in full because it is also compared with the link on the bill
    // below.
    const slip = `http://localhost/api/boleto/documentos/777/${doc}/boleto.pdf`;
    const text = await (await handle(new Request(slip))).text();
    expect(text).toContain('Vencimento: 15/03/2027');
    const bill = await coming();
    expect(bill).toMatchObject({ debitoAutomatico: false, descontoEmFolha: false, link: slip });
    // The slip and the bill must carry the same barcode, or the member would pay something else
    // than what the app shows.
    expect(text).toContain(bill.codigoBarra);

    await askForDebit();
    expect(await coming()).toMatchObject({ debitoAutomatico: true, descontoEmFolha: false });
    // Due later, it still stands after those of her own contract.
    const { data: due } = await marina.get(`${B}/boletos/beneficiario/01000000000123458`);
    // The list is grouped by contract before date, so the bill of 222 stays last.
    expect(due.map(({ contrato }: Bill) => contrato.numero)).toEqual(['111', '111', '222']);
  });

  test('that a bill was paid by today', async () => {
    // The clock stands one day after the due date of 10 June, the tightest case: the payment may
    // be dated today but not later.
    const caio = await setUp(new Date('2027-06-11T15:00:00Z')).member('caio@example.com');
    const [last] = (await caio.get(`${B}/boletos/beneficiario/${CAIO}/pagos`)).data;
    expect([last.vencimento, last.pagamento]).toEqual(['10/06/2027', '11/06/2027']);
  });

  test('what the register has on somebody, whoever reads it and by whichever card', async () => {
    const { as, http, member, wait } = setUp();
    const [MARINA, RUI, JOAO] = ['01000000000123458', '01000000000678905', '01000000000555013'];
    const DATA = 'beneficiario/app/v3/beneficiarios/alteracao-cadastral';
    const [marina, joao] = [await member('marina@example.com'), await member('joao@example.com')];
    const { data } = await marina.post('seguranca/app/v1/registro/contrato/login', { id: 777 });
    const rui = as(`Bearer ${data.access_token}`);
    // Also asserts on each call that Marina's view of both dependants equals what they read about
    // themselves, so every later use repeats that comparison.
    const seen = async () => {
      const [, second, third] = (await marina.get(DATA)).data;
      const [own] = (await joao.get(DATA)).data;
      const [other] = (await http.get(DATA, rui)).data;
      // Compares the fields that can be changed here and leaves out the rest.
      const about = ({ nome, email, celular, enderecos }: Record<string, unknown>) => ({
        nome,
        email,
        celular,
        enderecos,
      });
      expect([about(third), about(second)]).toEqual([about(own), about(other)]);
      const [{ endereco, celular }] = own.enderecos;
      return [own.nome, own.celular, celular, endereco, other.nome];
    };
    // Sends a change as a form on behalf of either member and then waits. The default of three
    // minutes is enough for the approval.
    const change = async (
      by: Pick<typeof marina, 'post'>,
      fields: Record<string, string>,
      minutes = 3,
    ) => {
      const form = new FormData();
      for (const [name, value] of Object.entries(fields)) form.append(name, value);
      await by.post(`${DATA}/automatizado`, form);
      wait(minutes);
    };
    expect(await seen()).toEqual([
      'JOÃO PRADO',
      '(11) 98765-4321',
      '11987654321',
      'RUA DAS FLORES',
      'RUI PRADO',
    ]);

    await change(joao, { numero: JOAO, nome: 'JOÃO LIMA', celular: '27988887777' });
    const address = { 'enderecos[0].id': '7', 'enderecos[0].endereco': 'RUA NOVA' };
    // Marina changes the address alone, and the name and phone that João has just changed must
    // survive it.
    await change(marina, { numero: JOAO, ...address });
    await change(marina, { numero: RUI, nome: 'RUI LIMA' });
    // The phone sent without punctuation now stands both on the person and on the address, so one
    // change has to reach the two.
    expect(await seen()).toEqual([
      'JOÃO LIMA',
      '27988887777',
      '27988887777',
      'RUA NOVA',
      'RUI LIMA',
    ]);
    expect((await http.get(RECORD, rui)).data.usuario.nome).toBe('RUI LIMA');

    // Each form goes out whole: what was left as it was takes nothing back.
    const { numero, nome } = (await http.get(DATA, rui)).data[0];
    const byRui = { post: (path: string, form: unknown) => http.post(path, form, rui) };
    // Waits one minute instead of three, so the second change follows closely on the first.
    await change(marina, { numero: RUI, nome: 'RUI REIS' }, 1);
    // Sends the old name RUI LIMA along with a new phone. As that name is what he had read, it
    // does not count as a change.
    await change(byRui as typeof marina, { numero, nome, celular: '27977776666' });
    const [both] = (await http.get(DATA, rui)).data;
    // Both changes must hold, the name from Marina and the phone from Rui.
    expect([both.nome, both.celular]).toEqual(['RUI REIS', '27977776666']);

    // The masked form keeps the area code and the last four digits: 27988887777 becomes (27)
    // *****-7777.
    expect((await joao.get(RECORD)).data.usuario.celularMascara).toBe('(27) *****-7777');

    await change(marina, { numero: MARINA, nome: 'MARINA LIMA', nomeSocial: 'MARI' });
    const { cartoes } = (await marina.get(RECORD)).data;
    // Registers a further contract after the change of name. Its record must start with the new
    // names and not with those from the seeds.
    const added = await marina.post('seguranca/app/v1/registro/registrar-contrato', {
      cartao: '09020000000123459',
      nascimento: '1985-02-01',
      validade: cartoes[0].validade,
      nomeMae: 'Ana Maria Souza',
    });
    const third = (await http.get(RECORD, as(`Bearer ${added.data.access_token}`))).data;
    expect([third.usuario.nome, third.cartoes[0].nomeSocial]).toEqual(['MARINA LIMA', 'MARI']);

    const sent = { idMotivoContato: 3, assunto: 'Equipe', mensagem: 'Fui bem atendida.' };
    const reached = { telefone: '27999990001', email: 'marina@example.com', ibge: 3200201 };
    await marina.post(`${B}/contatos`, { ...sent, ...reached, cartao: MARINA });
    const [protocol] = (
      await marina.get(`beneficiario/app/v2/manifestacoes?beneficiario=${MARINA}`)
    ).data;
    const caio = await member('caio@example.com');
    const [share] = (await caio.get(`${B}/compartilhamento/cartao/terceiros`)).data;
    // The new name has to reach a protocol of her own and also the card she shares, as seen by
    // Caio.
    expect([protocol.beneficiario.nome, share.nome]).toEqual(['MARINA LIMA', 'MARINA LIMA']);
  });

  test('whose uses and exams somebody sees, while a card comes and goes', async () => {
    const [MARINA, JOAO] = ['01000000000123458', '01000000000555013'];
    const { as, http, member, signIn } = setUp();
    const marina = await member('marina@example.com');
    const joao = as(`Bearer ${(await signIn('joao@example.com')).access_token}`);
    const PERMISSION = `${B}/cartoes/${MARINA}/permissao`;
    // Splits the notices into João's and the others, so the test can show that his come and go
    // while the rest stay as they are.
    const seen = async () => {
      await marina.get(RECORD);
      const uses: Record<string, unknown>[] = (await marina.get(`${B}/notificacao`)).data;
      const period = 'dataInicial=20260101&dataFinal=20270310';
      const { status, data } = await marina.get(`${B}/exames/${JOAO}/online?${period}`);
      const ofJoao = uses.filter(({ numero }) => numero === JOAO);
      const others = uses.filter(({ numero }) => numero !== JOAO);
      // A refused request and an empty list both count as having no exams to see.
      return { others, hasUses: ofJoao.length > 0, hasExams: status === 200 && data.length > 0 };
    };
    const [latest] = (await seen()).others;
    const { idEvento, autorizacao } = latest ?? {};
    const answer = { idEvento, autorizacao, beneficiario: MARINA, utilizado: false };
    // Answers the newest notice with the statement that the service was not used. This is done
    // first, so the later comparisons also show that the answer is kept.
    await marina.post(`${B}/notificacao/confirmar`, answer);
    const before = await seen();
    expect(before).toMatchObject({ hasUses: false, hasExams: false });
    // The answered notice changes its state and asks for nothing more, while its other fields
    // remain.
    expect(before.others[0]).toEqual({ ...latest, situacao: 2, confirmar: false, avaliar: false });

    // João gives the permission himself with his own token, and the path names Marina's card as
    // the one that may see.
    await http.put(PERMISSION, { idTermoConsentimento: 9 }, joao);
    expect(await seen()).toEqual({ others: before.others, hasUses: true, hasExams: true });
    await http.delete(PERMISSION, joao);
    // Taking the permission back must restore exactly the view from before it was given.
    expect(await seen()).toEqual(before);
  });

  test('on which day something was used, the newest first, past midnight and early in a month', async () => {
    // Built from local parts, where month 0 is January, so it is 23:45 on 1 January in whatever
    // time zone the tests run.
    const { member, wait } = setUp(new Date(2027, 0, 1, 23, 45));
    const caio = await member('caio@example.com');
    const get = async (path: string) => (await caio.get(`${B}/${path}`)).data;
    const read = async (): Promise<string[][]> => {
      const exams = await get(`exames/${CAIO}/online?dataInicial=20260101&dataFinal=20270102`);
      const semester = 'tipoExtrato=SEMESTRAL&competenciaFinal=202701';
      // The path gives the first month and the query the last, which makes six months from 202608
      // to 202701.
      const { lancamentos } = await get(`beneficiarios/${CAIO}/utilizacoes/202608?${semester}`);
      // Returns three lists of days. The exam dates are taken as they are, the other two are
      // converted by isoOf so that sorting as text works.
      return [
        exams.map(({ solicitacao }: { solicitacao: string }) => solicitacao),
        ...[lancamentos, await get('notificacao')].map((uses) =>
          uses.map(({ data }: { data: string }) => isoOf(data)),
        ),
      ];
    };
    const lists = await read();
    for (const days of lists) {
      expect(days.length).toBeGreaterThan(9);
      // Only the order is checked here, so several entries may share a day.
      expect(days).toEqual([...days].sort().reverse());
    }
    // Thirty minutes later it is 00:15 on 2 January. The lists must not shift although the date
    // has changed.
    wait(30);
    expect(await read()).toEqual(lists);
  });

  test('what a bill charges for uses, also on a server that runs into a new month', async () => {
    const { member, wait } = setUp(new Date(2026, 11, 29, 12));
    // Asks for the notices before the month changes, so that the backend has already worked with
    // uses in December.
    await (await member('caio@example.com')).get(`${B}/notificacao`);
    // Four days in minutes, which moves noon on 29 December to noon on 2 January, into a new month
    // and a new year.
    wait(4 * 24 * 60);
    // The first token has long run out by now, so a fresh sign-in is needed.
    const caio = await member('caio@example.com');
    const get = async (path: string) => (await caio.get(`${B}/${path}`)).data;
    const paid: { doc: number }[] = await get(`boletos/beneficiario/${CAIO}/pagos`);
    // Takes the first four of the paid bills, so the comparison covers several months and not just
    // the newest.
    for (const { doc } of paid.slice(0, 4)) {
      const { beneficiarios } = await get(`boletos/detalhamento/boleto/${CAIO}/${doc}`);
      // The charge for uses is expected as the second line of the details. Its month is then asked
      // for as a co-payment statement, which must give the same total.
      const { competenciaUtilizacao, valor } = beneficiarios[0].detalhes[1];
      expect(
        await get(`beneficiarios/${CAIO}/coparticipacao/${competenciaUtilizacao}`),
      ).toMatchObject({ total: valor });
    }
  });
});
