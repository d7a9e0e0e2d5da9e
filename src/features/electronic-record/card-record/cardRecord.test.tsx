import { setTransport } from '@/core/http';
import { HOUR } from '@/core/util/durations';
import {
  away,
  back,
  backend,
  choose,
  holdAnswers,
  holdChanges,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  toasts,
  waitFor,
} from '@/testing';

const CARD = '/singular/app/v1/res/{card}';
const DADOS = `${CARD}/dadosClinicos`;
const GIVEN = 'Consentimento realizado com sucesso!';
const WITHDRAWN = 'Desconsentimento realizado com sucesso!';
const REFUSED = { status: 422, body: { errorCode: 'RES-9', errorMessage: 'Agora não' } };
const EXAM = /^Médico: /;
const RUI = '01000000000678905';
const EMPTY = 'Nenhum resultado encontrado.';

const sent = (end: string) => backend.log.filter(({ path }) => path.endsWith(end));
const shown = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

const textOf = ({ props }: { props: { children?: unknown } }) => props.children;

async function accept() {
  await press('Autorizar acesso');
  await press('Eu li e aceito os termos acima');
  await press('Aceitar');
}

async function withdraw() {
  await press('Mais opções');
  await press('Acesso autorizado');
}

/** Of Marina's family: Rui's record and Helena's are open from the start, and hers is empty. */
async function openCard(name: 'Rui Prado' | 'Helena Souza') {
  await renderApp('ResAcesso', { as: 'marina' });
  await screen.findByText('Autorizar acesso');
  await choose(/^Marina/, name);
}

const exam = (data: string | null, exame: string, linkDownload = '') => ({
  data,
  exame,
  linkDownload,
});

async function openWith(dados: object[]) {
  backend.answer({ method: 'GET', path: DADOS, body: dados });
  await openCard('Rui Prado');
}

it('opens the own record under its term, and closes it again', async () => {
  await renderApp('ResAcesso', { as: 'marina' });
  await press('Autorizar acesso');
  // A second quick press.
  await press('Acesso autorizado');
  expect(screen.getAllByText('Marina Souza Prado')).toHaveLength(2);
  await press('Fechar');
  await screen.findByText('Autorizar acesso');
  expect(['/autorizar', '/desautorizar', '/dadosClinicos'].flatMap(sent)).toEqual([]);

  await accept();
  await screen.findByText(GIVEN);
  await press('Ok');
  expect(shown(EXAM)).toBe(true);

  await withdraw();
  await screen.findByText(WITHDRAWN);
  await press('Ok');
  expect(shown(EXAM)).toBe(false);
  expect(screen.queryByLabelText('Mais opções')).toBeNull();
});

it('keeps its term open, and the tick, while the consent is asked for anew', async () => {
  await renderApp('ResAcesso', { as: 'marina' });
  await press('Autorizar acesso');
  await press('Eu li e aceito os termos acima');
  await away(2 * HOUR);
  await press('Aceitar');
  await screen.findByText(GIVEN);
});

it('takes no consent for a term that has changed meanwhile', async () => {
  await renderApp('ResAcesso', { as: 'marina' });
  await press('Autorizar acesso');
  await press('Eu li e aceito os termos acima');
  const body = { consentimento: false, termo: 'Outro termo' };
  backend.answer({ method: 'GET', path: `${CARD}/status`, body, times: 3 });
  const renew = holdAnswers(/status$/);
  await away(2 * HOUR);
  await press('Aceitar');
  await renew();
  await waitFor(() => expect(toasts()).toEqual(['O termo mudou. Leia-o novamente.']));
  expect(sent('/autorizar')).toEqual([]);
});

it.each([{ consentimento: false }, undefined])(
  'turns back on its own where there is no term to accept: %j',
  async (body) => {
    backend.answer({ method: 'GET', path: `${CARD}/status`, status: 200, body });
    await renderApp('ResAcesso', { as: 'marina' });
    await press('Autorizar acesso');
    expect(screen.getByRole('switch')).not.toBeChecked();
    expect(toasts()).toEqual([expect.stringMatching(/^O termo de consentimento não está/)]);
  },
);

it('tells of a consent also when the record then fails to load', async () => {
  await renderApp('ResAcesso', { as: 'marina' });
  backend.answer({ method: 'GET', path: DADOS, status: 500 });
  await accept();
  await isAt('Suporte');
  await back();
  await screen.findByText(GIVEN);
});

describe('a change that fails', () => {
  it.each([
    ['is refused', REFUSED],
    ['is answered with a no', { body: { ok: false } }],
  ])('leaves the record closed when the consent %s', async (_, answer) => {
    await renderApp('ResAcesso', { as: 'marina' });
    await screen.findByText('Autorizar acesso');
    backend.answer({ method: 'POST', path: `${CARD}/autorizar`, ...answer });
    // It is asked anew after each change, and on coming back. The switch stays also when that fails.
    for (const _ of [1, 2, 3])
      backend.answer({ method: 'GET', path: `${CARD}/status`, status: 500 });
    await accept();
    if (answer === REFUSED) {
      await isAt('Suporte');
      await back();
    }
    await waitFor(() => expect(sent('/status').length).toBeGreaterThan(1));
    await waitFor(() => expect(screen.getByRole('switch')).not.toBeChecked());
    expect([shown(GIVEN), shown(EXAM)]).toEqual([false, false]);
  });

  it('is not asked for any more once another phone has made it', async () => {
    await openCard('Rui Prado');
    await press('Mais opções');
    await screen.findByText('Acesso autorizado');
    const body = { consentimento: false, termo: 'Termo' };
    backend.answer({ method: 'GET', path: `${CARD}/status`, body, times: 2 });
    await away(2 * HOUR);
    await waitFor(() => expect(shown('Cancelamento de acesso ao RES')).toBe(false));
    expect(screen.getAllByText('Autorizar acesso')).toHaveLength(1);
  });

  it('leaves the record open when the withdrawal fails', async () => {
    await openCard('Rui Prado');
    backend.answer({ method: 'POST', path: `${CARD}/desautorizar`, ...REFUSED });
    await withdraw();
    await waitFor(() => expect(toasts()).toHaveLength(1));
    await waitFor(() => expect(screen.queryByRole('switch')).toBeNull());
    expect([shown(WITHDRAWN), shown(EXAM)]).toEqual([false, true]);
  });

  it('is none where only its answer is lost', async () => {
    await renderApp('ResAcesso', { as: 'marina' });
    loseAnswer(/\/autorizar$/);
    await accept();
    await screen.findByText(GIVEN);
    await press('Ok');
    loseAnswer(/\/desautorizar$/);
    await withdraw();
    await screen.findByText(WITHDRAWN);
  });
});

it.each([
  ['taken', {}],
  ['refused', REFUSED],
])('a withdrawal that is %s late changes nothing of the card chosen since', async (_, answer) => {
  await openCard('Rui Prado');
  backend.answer({ method: 'POST', path: `${CARD}/desautorizar`, ...answer });
  const release = holdChanges(/\/desautorizar$/);
  await withdraw();
  await press('Fechar');
  await waitFor(() => expect(shown('Cancelamento de acesso ao RES')).toBe(false));
  await choose(/^Rui/, /^Marina/i);
  await release();

  await screen.findByText('Autorizar acesso');
  expect([shown(WITHDRAWN), shown(EXAM)]).toEqual([false, false]);
});

it('lets nothing that comes late for a former card touch the one in view', async () => {
  await openCard('Rui Prado');
  const releaseLaudo = holdAnswers(/\/laudos\//);
  const releaseChange = holdChanges(/\/desautorizar$/);
  await press(/^Raio X/);
  await withdraw();
  await press('Fechar');
  await waitFor(() => expect(shown('Cancelamento de acesso ao RES')).toBe(false));
  await choose(/^Rui/, 'Helena Souza');
  await press('Mais opções');
  await releaseLaudo();
  await releaseChange();

  expect(screen.getByRole('switch')).toBeChecked();
  expect([shown(WITHDRAWN), phone.calls('files.open').length]).toEqual([false, 0]);
});

it('lists the exams by their days, and those of a month', async () => {
  phone.clock.set('2021-03-31T12:00');
  const march = exam('20210325', 'Hemograma');
  await openWith([march, exam('01/04/2021', 'Raio X'), exam(null, 'Vacina'), march]);
  await screen.findByText('Qui - 25 mar 2021');
  const names = () => screen.getAllByText(/^(Hemograma|Raio X|Vacina)$/).map(textOf);
  expect(names()).toEqual(['Hemograma', 'Hemograma', 'Raio X', 'Vacina']);

  await choose('Filtrar período');
  expect(names()).toEqual(['Hemograma', 'Hemograma', 'Vacina']);
  expect(shown('março / 2021')).toBe(true);
});

it('tells an empty record from one that could not be had', async () => {
  await renderApp('ResAcesso', { as: 'marina' });
  await screen.findByText('Autorizar acesso');
  backend.answer({ method: 'GET', path: DADOS, status: 500 });
  await choose(/^Marina/, 'Helena Souza');
  await back();
  expect(shown(EMPTY)).toBe(false);
  await press('Tentar novamente');
  await screen.findByText(EMPTY);
});

describe('a result', () => {
  it.each([
    ['pdf', '%PDF-1.4', 'text/plain'],
    ['jpg', '\xff\xd8\xff\xe0', 'application/octet-stream'],
    ['gif', 'GIF89a', 'image/gif'],
    ['txt', 'Sem alterações', 'text/plain; charset=utf-8'],
  ])('is kept by the name of its exam and what it is: %s', async (ending, text, type) => {
    await openWith([exam(null, 'Raio X / tórax', '/singular/app/v1/res/laudos/1')]);
    const data = Uint8Array.from(text, (sign) => sign.charCodeAt(0)).buffer;
    const headers = { 'content-type': type };
    setTransport(async (config) => ({ config, data, headers, status: 200, statusText: '' }));
    await press('Raio X / tórax');
    await waitFor(() => expect(phone.calls('files.open')).toHaveLength(1));
    expect(phone.files().map(({ name }) => name)).toEqual([`Raio X - tórax.${ending}`]);
  });

  it('opens also when its row has left the screen meanwhile', async () => {
    phone.clock.set('2021-03-31T12:00');
    const laudo = `/singular/app/v1/res/laudos/${RUI}-00`;
    await openWith([exam('20210201', 'TSH', laudo)]);
    const release = holdAnswers(/\/laudos\//);
    await press('TSH');
    await choose('Filtrar período');
    expect(shown('TSH')).toBe(false);
    await release();
    await waitFor(() => expect(phone.calls('files.open')).toHaveLength(1));
  });

  it('is asked of other hosts without the token, and not opened unless it is a document', async () => {
    const url = 'https://lab.example/api/laudos/1?id=2';
    await openWith([exam(null, 'TSH', url)]);
    backend.answer({
      method: 'GET',
      path: '/laudos/1',
      body: { errorCode: 'X', errorMessage: 'Olá' },
    });
    await press('TSH');
    await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/baixar o resultado/)]));
    expect(sent('/laudos/1')).toEqual([
      expect.objectContaining({ credential: 'none', query: { id: '2' } }),
    ]);
    expect(phone.calls('files.open')).toEqual([]);
  });
});

takesNulls('a consent and its exams', {
  needs: ['cartoes', 'cartao', 'consentimento', 'ok', 'termo'],
  async go() {
    await renderApp('ResAcesso', { as: 'marina' });
    await accept();
    await see(GIVEN);
    await press('Ok');
    await see(/^(Exame|Baixar Resultado)$/);
  },
});
