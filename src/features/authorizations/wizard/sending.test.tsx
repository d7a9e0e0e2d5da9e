/*
 * Drives the wizard from the photos of the guide through confirmation and upload to the outcome,
 * against a simulated back end and phone. A test opens one step with a prepared draft, works the
 * screen by its labels and then checks route, draft, toasts or what was posted. `answer` queues
 * scripted replies for a path, which are used up in order, so they have to be queued before the
 * press that sends the request. Where nothing is queued, the simulated back end replies by itself.
 */
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { TRY_AGAIN_MESSAGE } from '@/core/http';
import { wasUsed } from '@/core/reviews';
import { reloadRecord } from '@/core/session';
import { getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { files } from '@/platform/files';
import {
  act,
  back,
  backend,
  currentRoute,
  fireEvent,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import type { Step } from '../routes';
import { attachmentsOf } from './photos/guidePhotos';
import type { DadosNovaLiberacao, FotoGuia } from './record';
import { draft, openStep } from './testWizard';

/**
 * Menu entries by which a unit switches the reading on. With READS the procedures on the photos
 * enter the draft. With DROPS alone the photos are still read, but only to tell the invalid ones,
 * which may then be left out.
 */
const READS = F.FUNC_SOLICITACOES_LEITURA_GUIA_OCR;
const DROPS = F.FUNC_SOLICITACOES_REMOVER_FOTOS_INVALIDAS;
const CREATE = '/autorizacao/app/v2/solicitacoes';
const UPLOAD = '/autorizacao/app/v1/solicitacoes/{id}';
const READ = '/autorizacao/app/v1/solicitacoes/{cartao}/liberacaoguias/ocr/fotos/{busca}';
const RECEIVED = 'Recebemos sua solicitação que será tratada em breve!';

/**
 * Enough of a draft to open a late step directly. The card's two names differ, so a test can tell
 * which one is shown and which one is posted. `automatizado: false` makes it the photo flow unless
 * a test overrides it.
 */
const REQUEST = {
  cartao: {
    numero: '01000000000123458',
    corvia: '0100',
    rede: 'NA07',
    nome: 'MARINA SOUZA PRADO',
    nomeSocial: 'MARI PRADO',
  },
  cidade: { nome: 'Curitiba', uf: 'PR', ibge: 4106902 },
  solicitante: { conselho: 'CRM', conselhoNumero: '12345', conselhoUf: 'PR', nome: 'ANA LIMA' },
  automatizado: false,
} as DadosNovaLiberacao;

const BLOOD = { codigo: '40304361', descricao: 'HEMOGRAMA', tabela: '22', qtdeSolicitada: 2 };

/**
 * Overrides replace whole top-level keys. A test that gives its own `cartao` therefore has no
 * social name left over from this one.
 */
const open = (step: Step, dados: DadosNovaLiberacao) => openStep(step, { ...REQUEST, ...dados });

const unitWith = (...codes: string[]) => ({
  singular: { cardapios: codes.map((nome) => ({ nome, ativado: true })) },
});

const attached = () => attachmentsOf(draft());
/**
 * With an empty script the reply stays the ordinary one. That lets one request through before a
 * scripted failure hits the next.
 */
const answer = (path: string, script: object) =>
  backend.answer({ method: 'POST', path, ...script });

/**
 * Writes a real file of one byte for each name. The names matter: the simulated reading finds
 * those with `ilegivel` invalid.
 */
const photos = (...names: string[]): Promise<FotoGuia[]> =>
  Promise.all(
    names.map(async (name) => ({
      name,
      type: 'image/jpeg',
      uri: await files.write('temporary', name, new Uint8Array([1])),
    })),
  );

/** What was posted about requests; a form as the values of its parts. */
const posted = () =>
  backend.log
    .filter(({ method, path }) => method === 'POST' && path.includes('/solicitacoes'))
    .map(({ body }) => (Array.isArray(body) ? body.map(({ value, file }) => value ?? file) : body));

/**
 * `by` is the button that opens the choice, so the same steps serve to replace a photo. The calls
 * are counted beforehand because a test may pick more than once, and an earlier call must not pass
 * for this one.
 */
async function pick(name: string, by = 'Anexar foto') {
  const calls = phone.calls('pickers.choosePhoto').length;
  phone.answer('pickers.choosePhoto', new File(['x'], name, { type: 'image/jpeg' }));
  await press(by);
  await press('Escolher foto da galeria');
  await press('Selecionar imagem');
  await waitFor(() => expect(phone.calls('pickers.choosePhoto')).toHaveLength(calls + 1));
  await screen.findAllByLabelText(/^Foto anexada/);
}

/**
 * The last press confirms the contact sheet, and only that starts the posting. Tests that stop or
 * change something in between press the buttons one by one.
 */
async function send() {
  await press('Confirmo os dados');
  await press('Enviar');
  await press('Confirmar');
}

describe('the photos of the guide', () => {
  it('are read once each, told apart under one name, and attached by reference', async () => {
    await open('FormAnexosGuias', unitWith(READS));
    await press('Próximo');
    expect(toasts()).toEqual(['Precisamos ao menos de uma foto legível da sua guia']);
    await pick('guia.jpg');
    // The same name again, so that only the reference from the back end can tell the two apart.
    await pick('guia.jpg');
    // Both readings are lost, one for each photo, yet a single toast appears and the step stays.
    answer(READ, { drop: true, times: 2 });
    await press('Próximo');
    await waitFor(() => expect(toasts()).toHaveLength(1));
    expect(currentRoute().name).toBe('FormAnexosGuias');

    await press('Próximo');
    await isAt('FormConfirmacao');
    const fotos = attached();
    expect(draft().procedimentos).toHaveLength(1);
    expect(new Set(fotos.map(({ ocr }) => ocr?.anexo)).size).toBe(2);
    expect(screen.queryByText('Dados do procedimento')).toBeNull();

    // Forgets the readings, so that `posted` shows only what the sending itself posts.
    backend.log = [];
    await send();
    await screen.findByText(RECEIVED);
    // The photos go as references instead of files, and only the last one says that the sending is
    // complete.
    expect(posted()).toEqual([
      expect.objectContaining({ procedimentos: [expect.objectContaining({ codigo: '40304361' })] }),
      { envioConcluido: 'false', anexo: fotos[0]?.ocr?.anexo },
      { envioConcluido: 'true', anexo: fotos[1]?.ocr?.anexo },
    ]);
  });

  it('hold the wizard while none is valid, and are replaced in their place', async () => {
    await open('FormAnexosGuias', { ...unitWith(READS), fotosGuia: await photos('ilegivel.jpg') });
    await press('Próximo');
    await screen.findByText(/^Identificamos fotos inválidas\. /);
    // Pressing again doesn't get past the notice, since the only photo is still invalid.
    await press('Próximo');
    expect(currentRoute().name).toBe('FormAnexosGuias');

    await pick('nitida.jpg', 'Substituir foto inválida');
    await press('Próximo');
    await isAt('FormConfirmacao');
    // Two readings in all: the second press didn't send the known invalid photo again, and after
    // the replacement only the new one was read.
    expect(posted()).toEqual([['ilegivel.jpg'], ['nitida.jpg']]);
    expect(attached()).toMatchObject([{ name: 'nitida.jpg' }]);
  });

  it('go on with the invalid ones where the unit keeps them', async () => {
    const fotosGuia = await photos('guia.jpg', 'ilegivel.jpg');
    await open('FormAnexosGuias', { ...unitWith(READS), automatizado: true, fotosGuia });
    await press('Próximo');
    await isAt('FormProcedimentos');
    // This unit has no DROPS, so the invalid photo stays attached, in its old place.
    expect(attached()).toMatchObject(fotosGuia);
    await screen.findByLabelText(/^Editar HEMOGRAMA/);
  });

  it('lose an invalid one only after a question, and a removal moves nothing', async () => {
    const fotosGuia = await photos('ilegivel.jpg', 'guia.jpg', 'ilegivel-2.jpg');
    await open('FormAnexosGuias', { ...unitWith(DROPS), fotosGuia });
    await press('Próximo');
    await press('Corrigir');
    await press(/^Remover foto/);
    await press('Sim, remover');
    await waitFor(() => expect(screen.getAllByLabelText(/^Remover foto/)).toHaveLength(2));
    // Two photos are left, one of them still invalid, but the question waits for the next press.
    expect(screen.queryByText('Corrigir')).toBeNull();

    await press('Próximo');
    await press('Continuar');
    await isAt('FormConfirmacao');
    // The first invalid photo went by hand, the second through "Continuar".
    expect(attached()).toMatchObject([{ name: 'guia.jpg' }]);
    expect(draft().procedimentos).toBeUndefined();
    // One request read all three photos. Neither the removal nor the second press asked for
    // another.
    expect(backend.log.filter(({ path }) => path.endsWith('/ocr/fotos/false'))).toHaveLength(1);
  });

  it('keep each its own reading where there is none of the first', async () => {
    // The readings stand in the order of the photos. The null in first place has to stay with the
    // first photo; if it were skipped, the good reading would slide onto the wrong one.
    answer(READ, { body: { response: [null, { texto: 'GUIA' }] } });
    const fotosGuia = await photos('ilegivel.jpg', 'guia.jpg');
    await open('FormAnexosGuias', { ...unitWith(DROPS), fotosGuia });
    await press('Próximo');
    await press('Continuar');
    await isAt('FormConfirmacao');
    expect(attached()).toMatchObject([{ name: 'guia.jpg' }]);
  });

  it('take back with a wrong one what was read on it alone', async () => {
    // Blood will stand on both photos, the scan and the unreadable line on the second alone.
    const [blood, scan, unread] = [
      { codigo: '40304361', descricao: 'HEMOGRAMA' },
      { codigo: '41101014', descricao: 'RESSONÂNCIA DE OUTRA PESSOA' },
      { erro: 'Código ilegível' },
    ];
    const response = [
      { texto: 'GUIA', procedimentos: [blood] },
      { texto: 'GUIA', procedimentos: [scan, blood, unread] },
    ];
    // The joint list names blood twice, once for each photo, but it takes up one line in the
    // wizard.
    answer(READ, { body: { response, procedimentos: [blood, scan, blood, unread] } });
    // Looking up a typed code takes the unit's code as well, hence `codigoSingular` beside the
    // menu.
    const unit = { codigoSingular: '0100', ...unitWith(READS).singular };
    const fotosGuia = await photos('certa.jpg', 'errada.jpg');
    await open('FormAnexosGuias', { automatizado: true, singular: unit, fotosGuia });
    await press('Próximo');

    const typeCode = async (by: string | RegExp, code: string) => {
      await press(by);
      await type('Código', code);
      await press('Confirmar');
    };
    // What a line of the wrong one was corrected to is wrong too.
    await typeCode('Adicionar', '50000470');
    await typeCode('Cadastrar', '40302040');
    // Four lines: the typed 40302040, blood, the scan, and the unreadable one, now corrected to
    // 50000470.
    await screen.findByText(/\(4\)$/);
    await back();
    await press(/^Remover foto/);
    await press('Sim, remover');
    await waitFor(() => expect(attached()).toHaveLength(1));
    await press('Próximo');
    // Two are left. 40302040 came from no photo, and blood also stands on the photo that stays.
    // The scan goes with the removed photo, and so does 50000470, although its code was typed by
    // hand.
    await screen.findByText(/\(2\)$/);
    await back();
    await press('Próximo');
    await press('Próximo');
    await isAt('FormAnexos');
    // The photo of the guide isn't offered for removal here, yet it counts as the attachment that
    // this step demands, so the next press goes through.
    expect(screen.queryByLabelText(/^Remover foto/)).toBeNull();
    await press('Próximo');
    await isAt('FormConfirmacao');

    backend.log = [];
    await send();
    await screen.findByText(/^O protocolo da sua solicitação é/);
    // These readings gave no reference, so the photo goes up as a file. Being first and last at
    // once, it carries 'true'.
    expect(posted()).toEqual([
      expect.objectContaining({
        procedimentos: [
          expect.objectContaining({ codigo: '40302040' }),
          expect.objectContaining({ codigo: '40304361' }),
        ],
      }),
      ['true', 'foto_0.jpg'],
    ]);
  });
});

it('names each document that the procedures need once, and asks for an attachment', async () => {
  // "Laudo" is needed twice and named once, and null counts as no documents, which leaves two
  // names.
  const procedimentos = [
    { ...BLOOD, documentos: ['Pedido médico', 'Laudo'] },
    { codigo: '1', documentos: null },
    { codigo: '2', documentos: ['Laudo'] },
  ];
  await open('FormAnexos', { automatizado: true, procedimentos });
  expect(await screen.findAllByText(/^(Laudo|Pedido médico)$/)).toHaveLength(2);
  await press('Próximo');
  expect(toasts()).toEqual(['Adicione ao menos uma foto para enviar']);
  expect(currentRoute().name).toBe('FormAnexos');
});

it.each(['FormAnexosGuias', 'FormAnexos'] as const)(
  '%s waits for a photo that is still being made small',
  async (step) => {
    const fotos = await photos('a.jpg');
    const isOfGuide = step === 'FormAnexosGuias';
    // One photo is attached already, so the refusal below can only come from the one still
    // pending.
    await open(step, isOfGuide ? { ...unitWith(READS), fotosGuia: fotos } : { fotos });
    // Keeps the photo between being chosen and being attached until it is released further down.
    phone.hang('pickers.choosePhoto');
    await press('Anexar foto');
    await press('Escolher foto da galeria');
    if (isOfGuide) await press('Selecionar imagem');
    await waitFor(() => expect(phone.calls('pickers.choosePhoto')).toHaveLength(1));
    await press('Próximo');
    expect([currentRoute().name, posted()]).toEqual([step, []]);
    expect(toasts()).toEqual(['Aguarde a foto ser anexada']);

    await act(async () => phone.release('pickers.choosePhoto'));
    await waitFor(() => expect(screen.getAllByLabelText(/^Foto anexada/)).toHaveLength(2));
    await press('Próximo');
    await isAt('FormConfirmacao');
    expect(attached()).toHaveLength(2);
  },
);

describe('the confirmation', () => {
  it('sends nothing unconfirmed or offline, and then the contact as it was corrected', async () => {
    await open('FormConfirmacao', { fotos: await photos('a.jpg') });
    await screen.findByText('Mari Prado');
    await press('Enviar');
    expect(toasts()).toEqual(['Necessário confirmar os dados antes de enviar']);

    act(() => phone.set({ online: false }));
    await press('Confirmo os dados');
    await press('Enviar');
    // Being offline isn't reported at this press. The contact sheet opens as usual, and the
    // missing connection shows only after it is confirmed.
    expect(toasts()).toEqual([]);
    await type('Telefone / celular', '4133330000');
    await press('Confirmar');
    await screen.findByText('Problemas na conexão com a internet');
    await press('OK');
    expect(posted()).toEqual([]);

    act(() => phone.set({ online: true }));
    // What was let stand follows the member's record.
    backend.change(501, { record: { usuario: { email: 'nova@example.com' } } });
    await act(async () => void (await reloadRecord()));
    await press('Enviar');
    await screen.findByDisplayValue('nova@example.com');
    await press('Confirmar');
    await screen.findByText(/^O protocolo da sua solicitação é/);
    // The number typed before the failed try is still there at the second. The name is the
    // registered one, though the screen showed the social name.
    expect(posted()).toEqual([
      expect.objectContaining({
        nomeBeneficiario: 'MARINA SOUZA PRADO',
        celularUsuario: '4133330000',
        emailUsuario: 'nova@example.com',
      }),
      ['true', 'foto_0.jpg'],
    ]);
    // The corrected number belongs to this request and leaves the member's record alone.
    expect(getState().beneficiario.usuario?.celular).not.toBe('4133330000');
    expect(await wasUsed(F.PAGE_SOLICITACOES)).toBe(true);
    // By its text: the toast's cross bears the same name.
    fireEvent.press(screen.getByText('Fechar'));
    await isAt('LiberacaoGuiaLista');
    await screen.findByText('Protocolo: 51001');
  });

  it('for a dependant ends in the list of that card', async () => {
    // A card other than the one in REQUEST; the list at the end has to show this name.
    const cartao = { numero: '01000000000678905', nome: 'RUI PRADO' };
    await open('FormConfirmacao', { cartao, fotos: await photos('a.jpg') });
    await send();
    await screen.findByText(RECEIVED);
    await press('Fechar');
    await isAt('LiberacaoGuiaLista');
    await screen.findByText('Protocolo: 51001');
    expect(screen.getByText(/^Rui Prado$/i)).toBeTruthy();
  });

  it('keeps a correction over one step back and on, and sends it', async () => {
    await open('FormAnexos', { fotos: await photos('a.jpg') });
    await press('Próximo');
    await press('Dados do beneficiário');
    await press('Rui Prado');
    await press('Próximo');
    // The new card reaches the draft through "Próximo". What is typed next is left with the back
    // key and must not.
    await waitFor(() => expect(draft().cartao?.nome).toBe('RUI PRADO'));
    await press('Dados do profissional solicitante');
    await type('Número no conselho', '999');
    await back();
    // The professional is still the one from REQUEST, with 12345 and not 999.
    expect(draft()).toMatchObject({ ...REQUEST, cartao: { nome: 'RUI PRADO' } });

    await back();
    await press('Próximo');
    await isAt('FormConfirmacao');
    await send();
    await screen.findByText(RECEIVED);
    expect(posted()[0]).toMatchObject({
      nomeBeneficiario: 'RUI PRADO',
      codigoSolicitante: '12345',
    });
  });

  it('keeps the request over failures, and says "received" only when it is whole', async () => {
    await open('FormConfirmacao', { fotos: await photos('a.jpg', 'b.jpg', 'c.jpg') });
    // The first photo gets through, the connection drops on the second, and the third isn't tried.
    answer(UPLOAD, {});
    answer(UPLOAD, { drop: true });
    await send();
    await waitFor(() => expect(currentRoute().name).toBe('Suporte'));
    await back();
    await screen.findByText(/Já recebemos 1 anexo\./);

    await back();
    await screen.findByText('Envio incompleto');
    await press('Cancelar');

    // What the back end has can't be changed or taken back.
    await press('Confirmo os dados');
    await press('Dados do profissional solicitante');
    expect(currentRoute().name).toBe('FormConfirmacao');
    await press('3 fotos anexadas');
    // Three are attached but only two can be removed, as the first has been received.
    expect(await screen.findAllByLabelText(/^Remover foto/)).toHaveLength(2);
    await press('Salvar');
    await isAt('FormConfirmacao');

    answer(UPLOAD, {});
    // An answer that arrives but says `ok: false` is a failure too, so this photo has to be sent
    // again.
    answer(UPLOAD, { body: { ok: false } });
    await press('Confirmo os dados');
    await press('Enviar');
    await screen.findByText(/Já recebemos 2 anexos\./);
    expect(toasts()).toHaveLength(1);
    // The feature doesn't count as used while a photo is outstanding.
    expect(await wasUsed(F.PAGE_SOLICITACOES)).toBe(false);

    await press('Enviar');
    await screen.findByText(RECEIVED);
    // The request is created once over three tries. foto_0 goes once; foto_1 goes twice, as the
    // first time was dropped; foto_2 goes twice, as the first time was refused. Each try resumes
    // at the first photo that wasn't received.
    expect(posted()).toEqual([
      expect.objectContaining({ nomeSolicitante: 'ANA LIMA' }),
      ['false', 'foto_0.jpg'],
      ['false', 'foto_1.jpg'],
      ['false', 'foto_1.jpg'],
      ['true', 'foto_2.jpg'],
      ['true', 'foto_2.jpg'],
    ]);
  });

  it('leaves a request without all its photos for the list, where a new one begins empty', async () => {
    await open('FormConfirmacao', { fotos: await photos('a.jpg') });
    answer(UPLOAD, { status: 500 });
    await send();
    await waitFor(() => expect(currentRoute().name).toBe('Suporte'));
    await back();
    await screen.findByText(/^O envio não foi concluído/);
    await back();
    await screen.findByText(/abra-a na lista e toque em "Complementar"/);
    await press('Sim, sair');
    await isAt('LiberacaoGuiaLista');
    expect(draft().solicitante).toEqual(REQUEST.solicitante);
    // The request had been created before its photo failed, so it stands in the list and can be
    // completed from there.
    await press('Protocolo: 51001');
    await press('Complementar');
    await isAt('SolicitacaoPendenteEnvioFoto');
  });

  it('makes no second request while nobody knows what became of the first', async () => {
    const list = { method: 'GET', path: '/autorizacao/app/v3/solicitacoes/pesquisar' };
    await open('FormConfirmacao', { fotos: await photos('a.jpg') });
    // Two looks at the list are scripted: the first finds nothing and the second is lost. Together
    // with the lost answer below, that leaves open whether the request exists.
    backend.answer({ ...list, body: [] });
    backend.answer({ ...list, drop: true });
    // The request gets through and only its answer is lost, unlike a refusal, after which creating
    // it again would do no harm.
    loseAnswer(/v2\/solicitacoes$/);
    await send();
    await waitFor(() => expect(toasts()).toEqual([TRY_AGAIN_MESSAGE]));

    await press('Confirmo os dados');
    // Opening and saving the photos in between must not make it pass for a new request.
    await press('1 fotos anexadas');
    await press('Salvar');
    await isAt('FormConfirmacao');
    await press('Confirmo os dados');
    await press('Enviar');
    await type('Telefone / celular', '4133330000');
    await press('Confirmar');
    await screen.findByText(RECEIVED);
    // One creation for two tries: the second takes up the request that the first had made, even
    // though the phone number has changed since.
    expect(backend.log.filter(({ path }) => path === CREATE)).toHaveLength(1);
  });

  it('stays while the request is on its way', async () => {
    await open('FormConfirmacao', { fotos: await photos('a.jpg') });
    const release = holdAnswers(/v2\/solicitacoes$/);
    await send();
    await waitFor(() => expect(posted()).toHaveLength(1));
    // The contact sheet must be gone first, or the back key might act on the sheet instead of the
    // screen.
    await waitFor(() => expect(screen.queryByText('Revise seu contato')).toBeNull());
    await back();
    expect(currentRoute().name).toBe('FormConfirmacao');
    await release();
    await screen.findByText(RECEIVED);
  });
});

describe('the outcome', () => {
  // Sends a request with one procedure and one photo whose creation is answered with a decision.
  // The answer says automated in either case, while the parameter sets only the draft.
  async function sendDecided(dadosAutorizacao: object, automatizado = true) {
    const fotos = await photos('a.jpg');
    await open('FormConfirmacao', { automatizado, procedimentos: [BLOOD], fotos });
    const decided = { automatizado: true, autorizacao: '900001', dadosAutorizacao };
    answer(CREATE, { body: { id: 70, protocolo: '5001', ...decided } });
    await send();
    await screen.findByText(/^O protocolo da sua solicitação é/);
  }

  // Counts from the platform's clock and not from Date.now(), so that the hours are measured on
  // the clock that the app goes by.
  const inHours = (hours: number) => new Date(clock.now() + hours * 3_600_000).toISOString();

  // Situation 1 gives the same result as a number and as a string. 30 hours are 1.25 days and show
  // as 1; 20 hours are less than a day and show no expiry. In 7 and 2 neither number nor copy
  // button appears, and in 3 and 9 only the protocol can be copied.
  it.each([
    [1, 30, ['900001', 'Expira em 1 dias']],
    ['1', 20, ['900001']],
    ['7', 30, []],
    ['2', 30, []],
    ['3', 30, ['Copiar protocolo']],
    ['9', 30, ['Copiar protocolo']],
  ])('in situation %j, valid for %i hours, shows %j', async (situacaoAutorizacao, hours, shown) => {
    await sendDecided({ situacaoAutorizacao, validade: inHours(hours) });
    const texts = screen.queryAllByText(/^(900001|Expira em .*|Copiar protocolo)$/);
    // A text with a value set into it has its children in pieces, which are joined before
    // comparing.
    expect(texts.map(({ children }) => children.join(''))).toEqual(shown);
  });

  it('is the ordinary receipt in the photo flow', async () => {
    // The answer carries a situation that would show the authorization number, but the draft's
    // photo flow decides and the plain receipt appears.
    await sendDecided({ situacaoAutorizacao: '1' }, false);
    expect(screen.getByText(RECEIVED)).toBeOnTheScreen();
  });

  it('copies the number, and opens the detail with only the list beneath it', async () => {
    const fotos = await photos('a.jpg');
    await open('FormConfirmacao', { automatizado: true, procedimentos: [BLOOD], fotos });
    await send();
    await screen.findByText('autorizado');
    await press('Copiar código');
    await screen.findByText('Código copiado com sucesso!');
    // No reply is scripted here, so the number is taken from what was copied and compared with the
    // item that the detail opens with.
    const [numero] = phone.calls('clipboard.copy')[0]?.args ?? [];

    await press('Ver detalhes');
    await isAt('DetalheSolicitacao');
    expect(currentRoute().params).toMatchObject({ item: { numeroAutorizacao: numero } });
    // A single step back reaches the list, so no step of the wizard is left in between.
    await back();
    await isAt('LiberacaoGuiaLista');
  });
});
