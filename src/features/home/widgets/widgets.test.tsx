import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { refreshToken } from '@/core/http/refresh';
import type { Routes } from '@/core/navigation';
import { setBadge } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import {
  act,
  advance,
  backend,
  currentRoute,
  phone,
  press,
  renderApp,
  screen,
  waitFor,
} from '@/testing';
import { HomeContent } from '../components/HomeContent';
import { ITEMS } from '../screens/Home';

const MARINA = 501;
const SUMMARY = '/autorizacao/app/v1/autorizacoes/{cartao}/resumo';
const BILLS = '/beneficiario/app/v1/boletos/beneficiario/{cartao}';
const PENDING = '/autorizacao/app/v1/solicitacoes/quantidade/pendentes';
const { PAGE_SOLICITACOES: GUIDES, FUNC_SOLICITACOES_BOX_HOME: NOTICE } = F;
const { FUNC_SOLICITACOES_BADGE_HOME: MENU_BADGE } = F;

const open = (routes: string[] = ['Autorizacao', 'Boletos', 'LiberacaoGuia']) =>
  renderApp(<HomeContent items={ITEMS} onTop />, {
    as: 'marina',
    routes: routes as (keyof Routes)[],
  });

const asked = () => backend.log.filter(({ path }) => /autorizacao|boletos/.test(path));
const lastEvent = () => phone.calls('analytics.event').at(-1)?.args;

it('draws and asks nothing for pages that do not exist', async () => {
  await open([]);
  await screen.findByText('Estação Corvia');
  expect(screen.queryByText('Acesso rápido')).toBeNull();
  await act(async () => void dispatch(setBadge({ [NOTICE]: 2 })));
  expect(screen.queryByText(/autorizações|Boletos|pendência|Liberação de Guias/i)).toBeNull();
  expect(asked()).toEqual([]);
});

it('keeps the cards and the other widgets when one breaks', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  backend.answer({ method: 'GET', path: BILLS, body: [{ situacao: '1', valor: {} }] });
  await open();
  await waitFor(() => expect(phone.calls('crashReports.error')).toHaveLength(1));
  expect(screen.queryByText('Boletos')).toBeNull();
  expect(screen.getAllByText(/Gerar token/i)).not.toEqual([]);
  await screen.findByText('Autorizado');
  jest.restoreAllMocks();
});

it('rests without a card number', async () => {
  backend.change(MARINA, { record: { usuario: { cartao: '' } } });
  await open(['Autorizacao', 'Boletos']);
  await screen.findByText('Sem dados de autorização.');
  await screen.findByText('VER MINHAS FATURAS');
  expect(screen.queryByLabelText('Carregando')).toBeNull();
  expect(asked()).toEqual([]);
});

it('offers the first four shortcuts that are allowed and exist, with their counts', async () => {
  const authorities = [
    F.PAGE_AUTORIZACOES,
    F.PAGE_GUIA_MEDICO,
    F.PAGE_AGENDA_MEDICA,
    F.PAGE_EXTRATO_COPARTICIPACAO,
    F.PAGE_CONTATO,
    F.PAGE_NOTICIA,
  ];
  backend.change(MARINA, { authorities });
  const pages = 'TelessaudeConexa AgendaMedica ExtratoCoparticipacao EntreEmContato';
  await open([...pages.split(' '), 'Autorizacao', 'Noticias']);
  await act(async () => void dispatch(setBadge({ [F.PAGE_CONTATO]: 3 })));
  const tile = await screen.findByRole('button', { name: 'Entre em contato, 3' });
  expect(tile).toHaveTextContent(/^3/);
  expect(screen.queryByText(/Guia Médico|urgência|Notícias/)).toBeNull();
  await press('Entre em contato');
  expect(lastEvent()).toEqual(['acessoRapido_home', { page: 'EntreEmContato' }]);
  expect(currentRoute().name).toBe('EntreEmContato');
});

it('follows the rights of a renewed token', async () => {
  backend.change(MARINA, { authorities: [F.PAGE_AUTORIZACOES] });
  await open(['Autorizacao', 'Noticias', 'Perfil']);
  expect(screen.queryByText(/Notícias|Informações/)).toBeNull();
  backend.change(MARINA, { authorities: [F.PAGE_NOTICIA] });
  await act(async () => void refreshToken());
  expect(await screen.findByText('Notícias')).toBeTruthy();
  expect(screen.getByText('Informações')).toBeTruthy();
  expect(screen.queryByText(/Autorizações|Guias e Exames/)).toBeNull();
});

it('asks for the authorizations again at a press, and opens those of a situation', async () => {
  backend.answer({ method: 'GET', path: SUMMARY, status: 500 });
  await open();
  await screen.findByText(/Não foi possível carregar os dados da autorização/);
  expect(getState().toast).toEqual([]);
  backend.answer({ method: 'GET', path: SUMMARY, body: { resumo: [] } });
  await press(/dados da autorização. Toque para atualizar/);
  await press('Sem dados de autorização. Toque para atualizar.');
  await screen.findByText('03');
  await press('Em análise');
  expect(lastEvent()).toEqual(['autorizacoes_home', { situacao: '2' }]);
  const filtro = {
    situacao: '2',
    situacaoDescricao: 'Em análise',
    quantDias: 30,
    quantDiasDescricao: 'Último mês',
  };
  expect(currentRoute().params).toEqual({ screen: 'Autorizacao', params: { filtro } });
});

it('shows the overdue bills alone, to be paid where they have a code', async () => {
  const boleto = { situacao: '1', vencimento: '05/03/2026', valor: 1350.4, codigoPixQrcode: 'P' };
  const body = [boleto, { situacao: '1', valor: 20 }, { ...boleto, situacao: '0', valor: 77 }];
  backend.answer({ method: 'GET', path: BILLS, status: 500 });
  await open();
  await screen.findByText(/Não foi possível carregar os dados de boleto/);
  expect(getState().toast).toEqual([]);
  expect(screen.queryByText('VER MINHAS FATURAS')).toBeNull();

  backend.answer({ method: 'GET', path: BILLS, body });
  await press(/dados de boleto. Toque para atualizar/);
  await screen.findByText('Venceu em 05/Mar');
  expect(screen.getAllByText('Fatura vencida')).toHaveLength(2);
  expect(screen.getAllByText('Pagar')).toHaveLength(1);
  await press('Pagar R$ 1.350,40');
  expect(lastEvent()?.[0]).toBe('boletos_home_pagar');
  expect(currentRoute().params).toEqual({ screen: 'PagarFatura', params: { boleto } });
});

describe('requests that wait for the member', () => {
  it.each([
    [[GUIDES, NOTICE], 4, 0],
    [[GUIDES, MENU_BADGE], 0, 4],
  ])('with %j count %i for the notice and %i for the menu', async (authorities, notice, menu) => {
    backend.change(MARINA, { authorities });
    await open();
    await waitFor(() =>
      expect(getState().badge).toMatchObject({ [NOTICE]: notice, [GUIDES]: menu }),
    );
    expect(screen.queryAllByText(/com pendência/)).toHaveLength(notice ? 1 : 0);
  });

  it.each([
    [[GUIDES, NOTICE], true],
    [[NOTICE], false],
  ])('with %j and no new count, the stored one shows: %s', async (authorities, shows) => {
    backend.change(MARINA, { authorities });
    backend.answer({ method: 'GET', path: PENDING, status: 500 });
    await open();
    await act(async () => void dispatch(setBadge({ [NOTICE]: 2 })));
    await advance(1000);
    const notice = 'Você possui 2 solicitações de liberação de guias com pendência';
    expect(screen.queryByText(notice) !== null).toBe(shows);
    expect(asked()).toHaveLength(Number(shows));
  });
});
