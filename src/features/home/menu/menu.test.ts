/*
 * Checks the menu's pure parts without drawing anything: the filter by permission and route, the
 * badge sums and the search. Where the filter reads the store, the test signs a member in first;
 * badges and search get their data as arguments.
 */
import { start } from '@/app/start';
import type { ServicoExterno } from '@/core/member';
import { authenticate, beneficiario } from '@/core/slices';
import { dispatch } from '@/core/store';
import { searchMenu } from '../grid/search';
import { getBadgeNumberMenu, getBadgeNumberSubMenu } from './badges';
import { filterMenu } from './filterMenu';
import { MENU } from './menu';

const service = (id: number, menu?: string) =>
  ({ id, menu, titulo: `Serviço ${id}`, url: 'https://x.example' }) as ServicoExterno;

function signedInWith(authorities: string[], servicosExternos: ServicoExterno[] = []) {
  // The authorities travel in the middle of the token's three parts, as base64 JSON.
  const claims = btoa(JSON.stringify({ authorities }));
  dispatch(authenticate({ isAuthenticated: true, accessToken: `x.${claims}.x` }));
  dispatch(beneficiario({ servicosExternos }));
}

/**
 * Writes a group as its name, its number of items and the ids of its external services:
 * 'FINANCEIRO 0 4' has no items and service 4. The default is worked out at each call, so it sees
 * the latest sign-in.
 */
const names = (groups = filterMenu()) =>
  groups.map(({ name, submenu, externos }) =>
    [name, submenu.length, ...(externos ?? []).map(({ id }) => id)].join(' '),
  );

const group = (name: string) => MENU.find((each) => each.name === name) as (typeof MENU)[number];

// Returning the promise holds the tests back until the stored state is restored.
beforeAll(() => start().restored);

it('holds what the member may use and what the cooperative added', () => {
  signedInWith([]);
  // Items without a code need no grant. 'Dispositivos' has one, so two of the three settings
  // remain.
  expect(names()).toEqual(['PERMISSAO_ACESSO 3', 'CONFIGURACOES 2']);

  signedInWith(
    ['ben_cartao_virtual', 'ben_guia_medico'],
    [
      service(1, 'NAO_EXISTE'),
      service(2, 'SERVICOS_EXTERNOS'),
      service(3),
      service(4, 'FINANCEIRO'),
    ],
  );
  // Service 2 names the group itself and comes first; 1 names an unknown group and 3 names none,
  // so they follow.
  expect(names()).toEqual([
    'CARTAO_CORVIA 1',
    'FINANCEIRO 0 4',
    'REDE 1',
    'SERVICOS_EXTERNOS 0 2 1 3',
    'PERMISSAO_ACESSO 3',
    'CONFIGURACOES 2',
  ]);
  expect(names(filterMenu((page) => page === 'GuiaMedico'))).toContain('REDE 1');
  expect(names(filterMenu((page) => page === 'GuiaMedico'))).not.toContain('CARTAO_CORVIA 1');
});

it('counts what waits behind a group and behind each of its items', () => {
  const badge = {
    ben_boleto_eletronico: '!',
    notificacoes: 7,
    ben_notificacoes_plano: 4,
    ben_noticia: '',
    ben_campanha_institucional: -1,
  };
  const counts = ['FINANCEIRO', 'PERFIL', 'INFORMACOES_UTEIS'].map((name) =>
    getBadgeNumberMenu(group(name), badge),
  );
  // The marker counts as one, 7 + 4 make 11, and neither the empty text nor -1 adds anything.
  expect(counts).toEqual([1, 11, 0]);
  const shown = group('PERFIL').submenu.map((item) => getBadgeNumberSubMenu(item, badge));
  expect(shown.filter(Boolean)).toEqual(['4', '7']);
});

// 'ir' is too short to count as a second word, or 'xis ir' would find 'Demonstrativo Financeiro
// IR'.
it.each([
  ['MÉDICO', ['Agenda Médica', 'Agenda Online', 'REDE']],
  ['sga', ['Agenda Online']],
  ['autorização', ['Autorizações', 'Liberação de Guias']],
  ['marcar consultas', ['Agenda Médica']],
  ['xis ir', []],
])('finds services by %s', (search, expected) => {
  const found = searchMenu([...MENU], search).flatMap(({ name, submenu }) =>
    submenu.length === group(name).submenu.length ? name : submenu.map(({ label }) => label),
  );
  // Sorted, because the menu has REDE before the agendas.
  expect(found.sort()).toEqual(expected);
});
