/*
 * Runs the four document screens inside the app against a simulated back end and phone, and checks
 * both what the member sees and which requests leave. `show` opens a screen with its route
 * parameters and empties the log; each test then prepares answers, presses its way through and
 * reads the log. `forms` clears that log as it reads, so the order of the checks is part of the
 * tests. Much of it concerns broken lines, refusals and data that change while a screen is open.
 */
import { HOUR } from '@/core/util/durations';
import {
  act,
  away,
  back,
  backend,
  currentRoute,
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
import { cadastros } from '../topics';
import { createInitialState } from '../values';
import { AnexarDocumentos } from './AnexarDocumentos';
import { AnexarDocumentosIntegracao } from './AnexarDocumentosIntegracao';
import { CorrigirCadastro } from './CorrigirCadastro';
import { ReenviarAnexoIntegracao } from './ReenviarAnexoIntegracao';

/**
 * Reading the register, saving a correction and sending photos share this base, so the tests tell
 * them apart by method and by the rest of the path.
 */
const A = '/beneficiario/app/v3/beneficiarios/alteracao-cadastral';
const PHOTO = `${A}/{id}/envio-anexo`;

/**
 * These ids come back as the `documentos[]` parts of the last photo.
 */
const RG = { id: 1, descricao: 'RG' };
const CNH = { id: 2, descricao: 'CNH' };
const CONTA = { id: 3, descricao: 'Conta de luz' };
const anexos = [
  { descricao: 'Nome', documentos: [RG, CNH] },
  { descricao: 'Endereço', documentos: [CONTA] },
];

const NO = { errorCode: 'BEN-1', errorMessage: 'Tente mais tarde.' };

/**
 * Just the shape is checked: word characters and the ending, as in `abc1.jpg`.
 */
const JPG = expect.stringMatching(/^\w+\.jpg$/);

/** The forms that reached the back end since the last look, part by part. */
function forms() {
  // A form is logged as an array of parts, which sets it apart from the other bodies.
  const sent = backend.log.filter(({ body }) => Array.isArray(body));
  // Empties the whole log, not just the forms. Whatever counts other requests, such as
  // `corrections`, has to be read first.
  backend.log = [];
  return sent.map(({ body }) =>
    (body as { name: string; value?: string; file?: string }[]).map(({ name, value, file }) => [
      name,
      value ?? file,
    ]),
  );
}

/**
 * The parts expected for one photo. `photoParts(true, [3, 2])` gives the photo, `envioConcluido`
 * as 'true', `idAnexo`, then one `documentos[]` for 3 and another for 2. Without ids there are no
 * such parts.
 */
const photoParts = (isLast: boolean, ids: number[] = []) => [
  ['foto', JPG],
  ['envioConcluido', String(isLast)],
  ['idAnexo', '901'],
  ...ids.map((id) => ['documentos[]', String(id)]),
];

const show = async (element: React.ReactElement, params: object, as = 'cadastro') => {
  phone.answer('alerts.choose', 1);
  // 1 is the second button of the alert, “Enviar”, so a sending is confirmed unless a test answers
  // otherwise.
  phone.answer('alerts.show', 1);
  await renderApp(element, {
    as,
    params,
    routes: ['AlteracaoCadastral', 'DesbloqueioCartao', 'Suporte'],
  });
  // Drops what was requested while the screen opened, so a test starts with an empty log.
  forms();
};

async function photograph(field: RegExp, documento: string) {
  await press(field);
  // Picks which document the photo shows; the wait ends when that question has gone, so the next
  // press does not land on it.
  await press(documento);
  await waitFor(() => expect(screen.queryByText(/^Escolha o documento/)).toBeNull());
}

describe('the documents of a new request', () => {
  const open = (params?: object) =>
    show(<AnexarDocumentos />, {
      solicitacaoAnalise: { idSolicitacao: 901, anexos },
      nome: 'TEO',
      ...params,
    });

  // Three photos are taken for two fields, one for CONTA and two for the field that accepts RG or
  // CNH.
  it('go photo by photo, and after a broken line only those that are missing', async () => {
    await open();
    await press('Continuar');
    expect(toasts()).toEqual(['Verifique os anexos solicitados']);

    await photograph(/^CONTA/, 'Conta de luz');
    await photograph(/^RG ou CNH/, 'CNH');
    await press(/^RG ou CNH/);
    await press('Adicionar outra foto');
    await press('Fechar');

    // The answers are used in turn: the first photo arrives, the second fails, and the third is
    // not tried.
    backend.answer({ method: 'POST', path: PHOTO, status: 200, body: true });
    backend.answer({ method: 'POST', path: PHOTO, status: 422, body: NO });
    await press('Continuar');
    await isAt('Suporte');
    // Two attempts were made, and neither is marked as the last because a third photo was still
    // waiting.
    expect(forms()).toEqual([photoParts(false), photoParts(false)]);
    await back();
    expect(screen.getByText(/Já recebemos 1 anexo/)).toBeVisible();
    await press(/^CONTA/);
    // A photo that has arrived can no longer be taken back.
    expect(screen.queryByLabelText(/^Remover foto/)).toBeNull();
    await press('Fechar');

    await press('Continuar');
    await screen.findByText(/protocolo da sua solicitação é P-901/);
    // Of three photos one had arrived, so two go now. The final one closes the upload and names
    // the documents of both fields, 3 for CONTA and 2 for CNH, including the one whose photo went
    // before.
    expect(forms()).toEqual([photoParts(false), photoParts(true, [3, 2])]);
    await press('Ok');
    await isAt('AlteracaoCadastral');
  });

  it('are refused with the reason, and left behind only by who agrees', async () => {
    await open();
    await photograph(/^CONTA/, 'Conta de luz');
    await photograph(/^RG ou CNH/, 'RG');
    // A refusal that comes with status 200: `erro` decides, and its description becomes the toast.
    const body = { erro: true, situacaoDesc: 'A foto está ilegível.' };
    backend.answer({ method: 'POST', path: PHOTO, status: 200, body: {} });
    backend.answer({ method: 'POST', path: PHOTO, status: 200, body });
    await press('Continuar');
    await waitFor(() => expect(toasts()).toContain('A foto está ilegível.'));

    await back();
    await press('Cancelar');
    // The rendered screen is still the current route, so cancelling the question kept the member
    // here.
    expect(currentRoute().name).toBe('Screen');
    await back();
    await press('Sim, sair');
    await isAt('AlteracaoCadastral');
  });
});

describe('a returned request', () => {
  // `more` is spread last, so a test can replace the fields or even take the id away.
  const open = (more: object, params?: object) =>
    show(<CorrigirCadastro />, {
      solicitacaoAnalise: { idSolicitacao: 901, camposCorrecao: { nomeMae: 'ANA' }, ...more },
      nome: 'TEO',
      ...params,
    });
  // Counts the corrections since the log was last emptied by `forms`.
  const corrections = () => backend.log.filter(({ method }) => method === 'PUT').length;

  it('goes with its documents: corrected once, the photos follow', async () => {
    await open({ anexos: [{ descricao: 'Nome da mãe', documentos: [RG] }] });
    await type('Nome da mãe', 'ANA PRADO');
    await photograph(/^RG/, 'RG');
    // The correction is refused first, which must keep the photo back: no form is logged after it.
    backend.answer({
      method: 'PUT',
      path: `${A}/{id}`,
      status: 200,
      body: { erro: true, situacaoDesc: 'Nome incompleto.' },
    });
    await press('Enviar');
    await waitFor(() => expect(toasts()).toEqual(['Nome incompleto.']));
    expect(forms()).toEqual([]);

    // Now the correction passes and the line breaks at the photo, which leaves the request half
    // sent.
    backend.answer({ method: 'POST', path: PHOTO, drop: true });
    await press('Enviar');
    await isAt('Suporte');
    await back();
    await screen.findByText(/O envio não foi concluído/);
    // The refused correction is not counted, since `forms` emptied the log after it. This has to
    // be read before the next `forms()` clears this one too.
    expect(corrections()).toBe(1);
    forms();
    await press('Enviar');
    await press('Ok');
    await isAt('AlteracaoCadastral');
    // The second try sends the photo alone: the correction was saved already and does not go
    // again.
    expect(corrections()).toBe(0);
    expect(forms()).toEqual([photoParts(true, [1])]);
  });

  it('is found again where the answer to its last photo is lost', async () => {
    await open({ anexos: [{ descricao: 'Nome da mãe', documentos: [RG] }] });
    await photograph(/^RG/, 'RG');
    // The photo reaches the back end but its answer does not return. The screen must still find
    // the protocol, and one logged form shows that the photo was not sent twice.
    loseAnswer(/envio-anexo$/);
    await press('Enviar');
    await screen.findByText('Protocolo: P-901');
    expect(forms()).toHaveLength(1);
  });

  // The flow from a blocked card must not depend on the register, so it is tried with a register
  // that is unchanged, refused, failing or without the request.
  it.each([
    ['as it was', {}],
    ['refused', { status: 403 }],
    ['out of order', { status: 500 }],
    ['without it', { body: [] }],
  ])('of a blocked card goes by the unblocking, with the register %s', async (_, register) => {
    await open({}, { desbloqueioCartao: true });
    // The request asks for no documents, so the prompt for photos is absent and the correction
    // goes by itself.
    expect(screen.queryByText(/^Envie ao menos/)).toBeNull();
    backend.answer({ method: 'GET', path: A, ...register, times: 99 });
    const body = { erro: true, situacaoDesc: 'Nome incompleto.' };
    backend.answer({ method: 'PUT', path: `${A}/{id}`, body });
    phone.answer('alerts.show', () => 1);
    await press('Enviar');
    await waitFor(() => expect(toasts()).toEqual(['Nome incompleto.']));
    // Long enough for the loaded request to become stale, so the second “Enviar” goes through the
    // branch of `correct` that looks it up again.
    await away(2 * HOUR);
    await type('Nome da mãe', 'ANA PRADO');
    await press('Enviar');
    await screen.findByText('Correção enviada');
    await press('Ok');
    await isAt('DesbloqueioCartao');
    expect(toasts()).toEqual([]);
  });

  it('is not sent once another phone has corrected the request', async () => {
    await open({ camposCorrecao: { nomeMae: 'ANA', rg: '1' } });
    await type('RG', '2');
    // The request is gone from the register, which counts as corrected elsewhere because nothing
    // was saved from this screen.
    backend.answer({ method: 'GET', path: A, body: [], times: 9 });
    await away(2 * HOUR);
    phone.answer('alerts.show', () => 1);
    await press('Enviar');
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/já foi corrigida/)]));
    // The refusal comes before the save, so no correction may be logged at all.
    expect(backend.log.filter(({ method }) => method === 'PUT')).toEqual([]);
  });

  it('goes over the data of the moment in which the member agrees to send it', async () => {
    await open({ camposCorrecao: { nomeMae: 'ANA', rg: '1' } });
    await type('Nome da mãe', 'ANA PRADO');
    // Leaves the question open, so that the register can change between “Enviar” and the answer.
    phone.hang('alerts.show');
    await press('Enviar');
    // Another hand changes `rg` from '1' to '2' while the member has edited just the mother's
    // name.
    const camposCorrecao = { nomeMae: 'ANA', rg: '2' };
    const body = [{ situacao: 5, solicitacaoAnalise: { idSolicitacao: 901, camposCorrecao } }];
    backend.answer({ method: 'GET', path: A, body, times: 9 });
    await away(2 * HOUR);
    await act(async () => phone.release('alerts.show', 1));
    await screen.findByText('Correção enviada');
    const correction = backend.log.find(({ method }) => method === 'PUT');
    // Both changes survive: the name that was typed and the `rg` of today. Sending the form as it
    // stood would have put `rg` back to '1'.
    expect(correction?.body).toMatchObject({ nomeMae: 'ANA PRADO', rg: '2' });
  });

  // Without an id there is nothing to send a correction to, so the explanation takes the place of
  // the form.
  it('that nobody examines says that it is corrected elsewhere', async () => {
    await open({ idSolicitacao: undefined }, { desbloqueioCartao: true });
    expect(screen.getByText(/não pode ser corrigida pelo aplicativo/)).toBeVisible();
    expect(screen.queryByText('Enviar')).toBeNull();
  });
});

describe('a change that holds at once', () => {
  const item = {
    numero: '01000000000123458',
    titular: true,
    nome: 'MARINA',
    nascimento: '19850201',
    nomeSocial: null,
  };
  // Differs from the register in the name alone, which gives the comparison one change to carry
  // over.
  const form = { ...createInitialState(item), nome: 'MARINA PRADO' };
  // Answers with a register of one person; `request` is spread over the item, so it can add a
  // request to it.
  const answerFamily = (request: object, times = 1) =>
    backend.answer({ method: 'GET', path: A, body: [{ ...item, ...request }], times });
  // `endereco` is second here but photographed first below, so the order of the photos can be told
  // from the order of the details.
  const camposAnexos = [
    { campo: 'nome', documento: 'Identidade' },
    { campo: 'endereco', documento: 'Comprovante' },
  ];
  const open = () => show(<AnexarDocumentosIntegracao />, { form, item, camposAnexos }, 'marina');

  it('goes in one piece with its photos, in the order in which they were taken', async () => {
    await open();
    await press(/^COMPROVANTE/);
    await screen.findByLabelText('COMPROVANTE, foto anexada');
    await press(/^IDENTIDADE/);
    await screen.findByLabelText('IDENTIDADE, foto anexada');
    backend.answer({
      method: 'POST',
      path: `${A}/automatizado`,
      status: 422,
      body: { errorCode: 'INT-1', errorMessage: 'O cadastro está fora do ar.' },
    });
    answerFamily({}, 2);
    await press('Continuar');
    await waitFor(() => expect(toasts()).toEqual(['O cadastro está fora do ar.']));
    forms();

    answerFamily({});
    // Approved by the time of the second look, as the former one is.
    for (const atendimento of ['7', '8']) answerFamily({ atendimento, situacao: 2 });
    // The change is saved but its answer is lost, so the protocol has to be found in the register.
    // Request 7 is the former one there and 8 the new one, hence the protocol 8.
    loseAnswer(/automatizado$/);
    await press('Continuar');
    await screen.findByText('Protocolo: 8');
    // One form alone, so the lost answer did not lead to a second post. Index 0 belongs to
    // `endereco`, whose photo was taken first.
    expect(forms()).toEqual([
      [
        ['nome', 'MARINA PRADO'],
        ['numero', '01000000000123458'],
        ['nascimento', '19850201'],
        ['camposAnexos[0].campo', 'endereco'],
        ['camposAnexos[0].documento', 'Comprovante'],
        ['camposAnexos[0].file', JPG],
        ['camposAnexos[1].campo', 'nome'],
        ['camposAnexos[1].documento', 'Identidade'],
        ['camposAnexos[1].file', JPG],
      ],
    ]);
    await press('Ok');
    await isAt('AlteracaoCadastral');
  });

  it('is not sent with an address that was removed elsewhere', async () => {
    const home = { id: 7, cep: '29101-111', endereco: 'RUA A', telefone: '(27) 3333-4444' };
    // The form changes the street of address 7 from RUA A to RUA B, while the register read on
    // sending has no addresses, so the change has nothing to go to.
    const withHome = { ...item, enderecos: [home] };
    const changed = createInitialState({ ...item, enderecos: [{ ...home, endereco: 'RUA B' }] });
    // With the first detail cut off, `endereco` moves to position 0, and its document id with it.
    const params = { form: changed, item: withHome, camposAnexos: camposAnexos.slice(1) };
    await show(<AnexarDocumentosIntegracao />, params, 'marina');
    await press(/^COMPROVANTE/);
    await screen.findByLabelText('COMPROVANTE, foto anexada');
    answerFamily({});
    // Stands for the form under this screen, which listens to the same topic and must hear that
    // its data are out of date.
    const formBeneath = jest.fn();
    const stop = cadastros.onChange(formBeneath);
    await press('Continuar');
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/não está mais no/)]));
    expect(forms()).toEqual([]);
    expect(formBeneath).toHaveBeenCalled();
    stop();
  });

  it('gets new documents where the first ones were rejected', async () => {
    await show(
      <ReenviarAnexoIntegracao />,
      { atendimento: '4455', nome: 'RUI', obs: 'Envie o verso.' },
      'marina',
    );
    expect(screen.getByText('Envie o verso.')).toBeVisible();
    // With an empty strip the validation fails, so the toast appears in place of the confirmation.
    await press('Continuar');
    expect(toasts()).toEqual(['Adicione ao menos uma foto para enviar']);
    await press('ADICIONAR FOTO');
    await screen.findByLabelText(/^Foto anexada/);

    // Opens the confirmation; the files leave with the “Enviar” that follows.
    await press('Continuar');
    await press('Enviar');
    await screen.findByText('Solicitação reenviada');
    expect(screen.getByText('Recebemos os documentos da solicitação 4455.')).toBeTruthy();
    expect(forms()).toEqual([
      [
        ['atendimento', '4455'],
        ['arquivos[0]', JPG],
      ],
    ]);
    await press('Ok');
    await isAt('AlteracaoCadastral');
  });
});
