/*
 * Runs the grace period pages inside the rendered app against a simulated back end, from the
 * choice of a card to the shared text. The tests steer that back end by setting answers, changing
 * a member's record or holding replies, then check the screen, the toasts, the route and the
 * logged requests. The last test calls the day helpers directly.
 */
import { SITE_URL } from '@/core/config';
import { HOUR } from '@/core/util/durations';
import {
  away,
  backend,
  currentRoute,
  holdAnswers,
  isAt,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { chooseCard } from '../testStatements';
import { endDay, lookupDay } from './texts';

const RUI = '01000000000678905';
const SEARCH = '/beneficiario/app/v1/simulacoes-coparticipacao/{cartao}/evento/{codigo}';
const LOOKUP = '/beneficiario/app/v1/beneficiarios/{cartao}/carencia/{codigo}/{tabela}';

/**
 * Path of the latest lookup, or undefined if none was sent, which is how a test proves that
 * nothing was asked.
 */
const lastPath = () => backend.log.findLast(({ path }) => path.includes('/carencia/'))?.path;

/**
 * The default pattern wants something without spaces before " - ", as in "31309127 - Parto
 * normal". A row that may lack its code needs a pattern of its own.
 */
async function lookUp(code: string, row = /^\S+ - /) {
  await press('BUSCAR');
  await type(/^Mínimo 5 letras/, code);
  await press(row);
}

it("shows and shares the first answer for a dependant's procedure", async () => {
  const first = { evento: '31309127', descricao: 'Parto normal', carencia: '20270210' };
  // The second record must be ignored. The lookup time is 01:30 on the 13th in UTC, yet the page
  // has to show the 12th, the day at its own offset.
  const body = [{ ...first, dataConsulta: '2026-03-12T22:30:00-03:00' }, { evento: '1' }];
  backend.answer({ method: 'GET', path: LOOKUP, body });
  await renderApp('ConsultarCarencia', { as: 'marina' });
  await chooseCard('Marina Souza Prado', 'Rui Prado');
  expect(screen.getByText('Cirurgias E Internações')).toBeTruthy();
  await lookUp('31309127');

  await screen.findByText('Simulação para: Rui Prado');
  expect(lastPath()).toBe(`/beneficiario/app/v1/beneficiarios/${RUI}/carencia/31309127/22`);
  expect(screen.getAllByText(/^(10\/02\/2027|12\/03\/2026)$/)).toHaveLength(2);
  await press('COMPARTILHAR');
  expect(phone.calls('share.open')[0]?.args[0]).toMatchObject({
    title: 'Consultar Carência',
    subject: 'Consultar Carência',
    message: `Consultar Carência: \n Código e descrição do procedimento: \n 31309127 - Parto normal \n Data fim da Carência: \n 10/02/2027 \n Data da consulta: 12/03/2026 \n ${SITE_URL}`,
  });
});

it('shows the periods of today to who comes back, for the card chosen, with what was typed', async () => {
  await renderApp('ConsultarCarencia', { as: 'marina' });
  await chooseCard('Marina Souza Prado', 'Rui Prado');
  await press('BUSCAR');
  await type(/^Mínimo 5 letras/, 'hemo');
  // The periods change behind the app's back while the search is open. Each is named after its
  // card, so the text found after the return proves both that the record was loaded anew and that
  // the chosen card was kept.
  const cartoes = backend.world.member(501)?.record.cartoes.map((cartao) => ({
    ...cartao,
    carencias: [{ cobertura: `parto de ${cartao.nome}`, dataCarencia: '01/01/2031' }],
  }));
  backend.change(501, { record: { cartoes } });
  await away(2 * HOUR);
  await screen.findByText('Parto De Rui Prado', { includeHiddenElements: true });
  expect(screen.getByLabelText(/^Mínimo 5 letras/).props.value).toBe('hemo');
});

it('drops the answer for a card that the member has left meanwhile', async () => {
  await renderApp('ConsultarCarencia', { as: 'marina' });
  await chooseCard('Marina Souza Prado', 'Rui Prado');
  // The reply is held until another card is chosen, so it arrives when the ref no longer matches.
  // Going back to the first card then has to find the search idle and the result page unopened.
  const release = holdAnswers(/carencia/);
  await lookUp('31309127');
  await chooseCard('Rui Prado', 'Marina Souza Prado');
  await release();
  await chooseCard('Marina Souza Prado', 'Rui Prado');
  await waitFor(() => expect(screen.getByRole('button', { name: 'BUSCAR' })).not.toBeBusy());
  expect(currentRoute().name).toBe('ConsultarCarencia');
});

it('offers a search by code alone without the right, and none without grace periods', async () => {
  // The list of rights is replaced by this single one, which leaves out the search by description;
  // the field then asks for 8 digits.
  backend.change(501, { authorities: ['ben_carencia_cpt'] });
  await renderApp('ConsultarCarencia', { as: 'marina' });
  await chooseCard('Marina Souza Prado', 'Rui Prado');
  await press('BUSCAR');
  await screen.findByPlaceholderText('Informe 8 números.');
  await press('Fechar');
  await chooseCard('Rui Prado', 'Helena Souza');
  expect(screen.getByText('Seu plano não possui carência a cumprir.')).toBeTruthy();
  expect(screen.queryByText('BUSCAR')).toBeNull();
});

it('asks without a table for a procedure that has none', async () => {
  // The record has no tabela, so the path must end at the code. The $ in the pattern below would
  // catch a further segment such as "undefined".
  const body = [{ evento: '40302040', descricao: 'Glicose' }];
  backend.answer({ method: 'GET', path: SEARCH, body });
  await renderApp('ConsultarCarencia', { as: 'joao' });
  await lookUp('40302040');
  await isAt('ResultadoBuscaCarencia');
  expect(lastPath()).toMatch(/\/carencia\/40302040$/);
});

// { 0: {} } would yield a record if it were indexed just as it came, but it has to end in the
// warning too. A 500 also opens the support page; the other answers leave the member where they
// were.
it.each([
  [{ body: [] }, 'ConsultarCarencia'],
  [{ body: { 0: {} } }, 'ConsultarCarencia'],
  [{ status: 204 }, 'ConsultarCarencia'],
  [{ status: 500 }, 'Suporte'],
])('warns when the answer is %j', async (answer, route) => {
  backend.answer({ method: 'GET', path: LOOKUP, ...answer });
  await renderApp('ConsultarCarencia', { as: 'joao' });
  await lookUp('40302040');
  await waitFor(() => expect(toasts()).toEqual(['Não é possível visualizar este item.']));
  expect(currentRoute().name).toBe(route);
});

// As path segments "." and ".." are folded away when a URL is resolved, so ".." before "22" would
// swallow the segment ahead of it. A null code is stopped by consult itself. In each case one
// warning appears and no lookup is logged.
it.each([
  { evento: '..', tabela: '22' },
  { evento: '40302040', tabela: '.' },
  { evento: null, tabela: '22' },
])('warns, and asks nothing, for a procedure %j', async (entry) => {
  phone.answer('crashReports.error', undefined);
  backend.answer({ method: 'GET', path: SEARCH, body: [{ ...entry, descricao: 'Glicose' }] });
  await renderApp('ConsultarCarencia', { as: 'joao' });
  await lookUp('40302040', /Glicose$/);
  await waitFor(() => expect(toasts()).toEqual(['Não é possível visualizar este item.']));
  expect(lastPath()).toBeUndefined();
});

it('writes the days as they are here', () => {
  // Only the first has 7 or 8 characters. "2027-02-10" has 10 and "202702" has 6, so both leave
  // bare slashes, and null gives an empty text.
  const ends = ['20270210', '2027-02-10', '202702', null];
  expect(ends.map((carencia) => endDay({ carencia }))).toEqual(['10/02/2027', '//', '//', '']);
  // 01:30 UTC on the 13th is 22:30 on the 12th at three hours behind. A bare day, and a time
  // without a zone, keep the day they name.
  const asked = ['2026-03-13T01:30:00Z', '2026-03-12', '2026-03-12T00:10:00'];
  for (const dataConsulta of asked) expect(lookupDay({ dataConsulta })).toBe('12/03/2026');
});
