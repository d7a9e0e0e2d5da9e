import { HOUR } from '@/core/util/durations';
import {
  away,
  backend,
  holdAnswers,
  loseAnswer,
  phone,
  press,
  pull,
  renderApp,
  screen,
  toasts,
  waitFor,
  within,
} from '@/testing';
import { ListaTermosLGPD } from './ListaTermosLGPD';

const TERMS = '/beneficiario/app/v1/beneficiarios/{numeroCartao}/termo-consentimento-lgpd';
const ANSWER = '/beneficiario/app/v1/beneficiarios/termo-consentimento-lgpd';

const answers = () =>
  backend.log.filter(({ method }) => method === 'POST').filter(({ path }) => path === ANSWER);

const row = (title: string) => within(screen.getByRole('button', { name: new RegExp(title) }));
const isClosed = () =>
  waitFor(() => expect(screen.queryByText(/^(Fechar|Confirmar|Aceitar)$/)).toBeNull());

async function openTerm(title: string) {
  await renderApp('TermosLGPD', { as: 'marina' });
  await press(title);
}

it('lets a term be accepted that can only be accepted, and read afterwards', async () => {
  await openTerm('Consulta por vídeo');
  expect(screen.queryByText('Rejeito')).toBeNull();
  await screen.findByText('Fechar');
  await press('Eu li e aceito os termos acima');
  expect(screen.queryByText('Fechar')).toBeNull();
  await press('Eu li e aceito os termos acima');
  expect(screen.queryByText('Aceitar')).toBeNull();
  await press('Eu li e aceito os termos acima');
  await press('Aceitar');
  await isClosed();
  expect(answers().map(({ body }) => body)).toEqual([
    { idTermo: 3, numeroCartao: '01000000000123458', aceite: true },
  ]);

  expect(row('Consulta por vídeo').getByLabelText('Aceito')).toBeTruthy();
  await press('Consulta por vídeo');
  await screen.findByText(/^Aceitado em \d\d de/);
  expect(screen.queryByText('Eu li e aceito os termos acima')).toBeNull();
  await press('Fechar');
  await isClosed();
});

it('lets another answer be changed, and goes on naming who is responsible', async () => {
  await openTerm('Descontos em farmácias');
  await screen.findByText(/^Rejeitado por Marina Souza Prado em/);
  expect(screen.getByLabelText('Rejeito')).toBeChecked();
  await press('Aceito');
  expect(screen.getByText('Confirmar')).toBeTruthy();
  await press('Rejeito');
  expect(screen.queryByText('Confirmar')).toBeNull();
  await press('Aceito');
  loseAnswer(/termo-consentimento-lgpd$/);
  await press('Confirmar');
  await isClosed();
  expect(toasts()).toEqual([]);
  expect(row('Descontos em farmácias').getByText('Marina Souza Prado')).toBeTruthy();
  await press('Descontos em farmácias');
  await screen.findByText(/^Aceitado por Marina Souza Prado em/);
});

it('keeps an answer that was given while the list was on its way', async () => {
  await renderApp('TermosLGPD', { as: 'marina' });
  await screen.findByText('Reconhecimento facial');
  const asked = () => backend.log.filter(({ method }) => method === 'GET').length;
  const release = holdAnswers(/termo-consentimento-lgpd$/, 1);
  await pull();
  await press('Reconhecimento facial');
  await press('Rejeito');
  const before = asked();
  await press('Confirmar');
  await isClosed();
  await release();
  await waitFor(() => expect(asked()).toBe(before + 1));
  expect(row('Reconhecimento facial').getByLabelText('Rejeitado')).toBeTruthy();
});

it('closes after a failure too, says so, and keeps the term as it was', async () => {
  const body = { errorCode: 'BEN-9', errorMessage: 'Tente mais tarde' };
  backend.answer({ method: 'POST', path: ANSWER, status: 422, body });
  await openTerm('Reconhecimento facial');
  for (const name of ['Rejeito', 'Aceito'])
    expect(screen.getByRole('checkbox', { name })).not.toBeChecked();
  await press('Rejeito');
  await press('Confirmar');
  await isClosed();
  expect(toasts()).toEqual(['Tente mais tarde']);
  expect(row('Reconhecimento facial').getByLabelText('Pendente')).toBeTruthy();

  await press('Reconhecimento facial');
  await press('Rejeito');
  await press('Confirmar');
  await isClosed();
  expect(row('Reconhecimento facial').getByLabelText('Rejeitado')).toBeTruthy();
  expect(toasts()).toEqual([]);
});

it('lets nobody accept a term that came without its text, but reject or close it', async () => {
  backend.rewrite = (body) =>
    Array.isArray(body) ? body.map((each) => ({ ...each, termo: null })) : body;
  await openTerm('Consulta por vídeo');
  await screen.findByText(/^Não foi possível carregar o texto deste termo/);
  expect(screen.queryByRole('checkbox')).toBeNull();
  await press('Fechar');
  await isClosed();

  await press('Reconhecimento facial');
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  await press('Rejeito');
  await press('Confirmar');
  await isClosed();
  expect(answers()).toMatchObject([{ body: { aceite: false } }]);
});

it('takes no yes for a text that has changed since it was read', async () => {
  const rewrite = (termo: string) => {
    backend.rewrite = (body) =>
      Array.isArray(body) ? body.map((each) => ({ ...each, termo })) : body;
  };
  phone.clock.set(new Date(2027, 2, 10, 8));
  await openTerm('Descontos em farmácias');
  await press('Aceito');
  rewrite('Outro termo');
  await away(2 * HOUR);
  await screen.findByText('Outro termo');
  expect(screen.getByRole('checkbox', { name: 'Aceito' })).not.toBeChecked();

  await press('Aceito');
  rewrite('Ainda outro');
  phone.clock.set(new Date(2027, 2, 10, 12));
  await press('Confirmar');
  await waitFor(() => expect(toasts()).toEqual(['O termo mudou. Leia-o novamente.']));
  expect(answers()).toEqual([]);
});

it('tells a failed list from an empty one', async () => {
  backend.answer({ method: 'GET', path: TERMS, status: 500 });
  backend.answer({ method: 'GET', path: TERMS, body: [] });
  await renderApp(<ListaTermosLGPD />, { as: 'marina' });
  await press('Tentar novamente');
  await screen.findByText('Nenhum termo encontrado');
});

it('asks for no terms without a card', async () => {
  backend.rewrite = (body) =>
    body && typeof body === 'object' && 'usuario' in body
      ? { ...body, usuario: { ...(body.usuario as object), cartao: null } }
      : body;
  await renderApp(<ListaTermosLGPD />, { as: 'marina' });
  await screen.findByText('Nenhum termo encontrado');
  expect(backend.log.filter(({ path }) => path.endsWith('-lgpd'))).toEqual([]);
});
