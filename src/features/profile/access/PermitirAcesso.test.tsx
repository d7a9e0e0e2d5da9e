import { backend, open, press, renderApp, screen, toasts } from '@/testing';
import { rests } from '../testSwitches';
import { PermitirAcesso } from './PermitirAcesso';

const RUI = 'Rui Prado';
const CARD = '01000000000678905';
const LIST = '/beneficiario/app/v1/cartoes/permissoes';
const PERMISSAO = `/beneficiario/app/v1/cartoes/${CARD}/permissao`;
const NOT_CHANGED = 'Não foi possível realizar a alteração. Tente novamente.';

const openAlone = () => renderApp(<PermitirAcesso />, { as: 'marina' });
const changes = () =>
  backend.log.filter(({ path }) => path === PERMISSAO).map(({ method }) => method);
const refuse = (method: string, code: string) =>
  backend.answer({
    method,
    path: PERMISSAO,
    status: 400,
    body: { errorCode: code, errorMessage: 'Não pode.' },
  });

it('opens a card only under the term, and closes it at once', async () => {
  await openAlone();
  await press(RUI);
  // A second quick press.
  await press(RUI);
  await press('Cancelar');
  await rests(RUI, false);
  expect(changes()).toEqual([]);

  await press(RUI);
  expect(await screen.findAllByText(RUI)).toHaveLength(2);
  await press('Aceitar');
  await screen.findByLabelText(`Termo de aceite: ${RUI}`);
  await rests(RUI, true);
  await rests('João Prado', false);

  await press(RUI);
  await rests(RUI, false);
  expect(screen.queryByLabelText(`Termo de aceite: ${RUI}`)).toBeNull();
  expect(changes()).toEqual(['PUT', 'DELETE']);
  expect(toasts()).toEqual([
    'A concessão de acesso somente pode ser efetuada mediante concordância com o termo.',
    'Alterado com sucesso.',
    'Permissão de acesso revogada!',
  ]);
});

it('shows a slow grant to who has left and come back meanwhile', async () => {
  await renderApp('Perfil', { as: 'marina' });
  await press(/^Permitir acesso às informações/);
  await press(RUI);
  backend.answer({ method: 'PUT', path: PERMISSAO, delay: 1500 });
  await press('Aceitar');
  await press('Voltar');
  await press(/^Permitir acesso às informações/);
  await screen.findByLabelText(`Termo de aceite: ${RUI}`);
});

it('shows a grant also where the list of the sharing page comes no more', async () => {
  await renderApp('GerenciamentoCompartilhamento', { as: 'marina' });
  await screen.findByText('Lia Reis');
  await open('PermitirAcesso');
  await screen.findByText(RUI);
  backend.answer({ method: 'GET', path: LIST, status: 500, times: 9 });
  await press(RUI);
  await press('Aceitar');
  await rests(RUI, true);
  await press('Voltar');
  await screen.findByLabelText(`Encerrar compartilhamento: ${RUI}`);
});

it('takes a refused grant back', async () => {
  refuse('PUT', 'BEN-1');
  await openAlone();
  await press(RUI);
  await press('Aceitar');
  await rests(RUI, false);
  expect(toasts()).toEqual(['Não pode.', NOT_CHANGED]);
});

it.each([
  ['BEN-1', ['Não pode.', NOT_CHANGED]],
  ['BEN-999', ['Não pode.']],
])('keeps access and the term once accepted when %s refuses the withdrawal', async (code, told) => {
  const termo = { id: 8, termo: '<p>O termo de antes</p>' };
  const permissoes = [{ numero: CARD, nome: 'RUI PRADO', permitido: true, termo }];
  const body = { permissoes, termoIndividual: { id: 9 } };
  backend.answer({ method: 'GET', path: LIST, body, times: 2 });
  refuse('DELETE', code);
  await openAlone();
  await press(RUI);
  await rests(RUI, true);
  expect(toasts()).toEqual(told);

  await press(`Termo de aceite: ${RUI}`);
  await screen.findByText('O termo de antes');
  expect(screen.queryByText('Aceitar')).toBeNull();
});

it.each([undefined, { id: 9, termo: null }])(
  'asks for no consent to the term %j, and loads it anew at the next try',
  async (termoIndividual) => {
    const body = { permissoes: [{ numero: CARD, nome: 'RUI PRADO' }], termoIndividual };
    backend.answer({ method: 'GET', path: LIST, body, times: 2 });
    await openAlone();
    await press(RUI);
    await rests(RUI, false);
    expect(toasts()).toEqual(['Não foi possível carregar o termo de aceite. Tente novamente.']);
    expect(screen.queryByText('Aceitar')).toBeNull();

    await press(RUI);
    await press('Aceitar');
    await screen.findByLabelText(`Termo de aceite: ${RUI}`);
  },
);
