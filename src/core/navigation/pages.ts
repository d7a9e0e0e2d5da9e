import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Maybe } from '@/core/maybe';
import { openPages } from './reference';
import type { Routes, ScreenOf } from './routes';

export interface RouteTarget {
  /** The route that holds the page; absent when the page is a route itself. */
  stack?: string;
  page: string;
}

const route = (page: keyof Routes): RouteTarget => ({ page });

const inner = <Stack extends keyof Routes>(
  stack: Stack,
  page: NoInfer<ScreenOf<Stack> | Stack> = stack,
): RouteTarget => ({ stack, page });

/** Names come from the back end: only the table's own entries count. */
const table = <Value>(entries: Record<string, Value>) => {
  const known = new Map(Object.entries(entries));
  return (name: string | null | undefined) => (name ? known.get(name) : undefined);
};

/** The screens by the names the back end knows them by. */
const pageNamed = table<RouteTarget>({
  AgendaOnlineTabsPage: inner('AgendaOnline'),
  AlteracaoCadastralPage: inner('AlteracaoCadastral'),
  AtualizacaoCadastralPage: inner('AlteracaoCadastral'),
  AutorizacoesTabsPage: inner('Autorizacao'),
  BoletoEletronicoPage: inner('Boletos'),
  BoletosPage: inner('Boletos'),
  CampanhasPage: inner('Campanhas'),
  CampanhaPage: inner('Campanhas'),
  CampanhaPageDetalhe: inner('Campanhas', 'DetalhesCampanha'),
  CartaoVirtualListaPage: inner('CartaoVirtual'),
  ConsultaManifestacoesPage: inner('Manifestacoes'),
  ConsultarCarenciaPage: inner('ConsultarCarencia'),
  ConsultaSolicitacoesPage: inner('LiberacaoGuia', 'LiberacaoGuiaLista'),
  ContatoPage: inner('EntreEmContato'),
  DeclaracaoQuitacaoPage: inner('DeclaracaoQuitacao'),
  DemonstrativoFinanceiroPage: inner('DemonstrativoIR'),
  DesbloqueioCartaoPage: inner('DesbloqueioCartao'),
  ExtratoCoparticipacaoPage: inner('ExtratoCoparticipacao'),
  ExtratoUtilizacaoPage: inner('ExtratoUtilizacao'),
  GuiaMedicoTabsPage: inner('GuiaMedico'),
  InformacoesIntercambioPage: inner('InformacoesIntercambio'),
  NoticiasPage: inner('Noticias'),
  NoticiaPage: inner('Noticias', 'DetalhesNoticia'),
  NotificacoesPage: route('Notificacoes'),
  NotificacaoPage: route('NotificacaoPage'),
  NotificacoesPlanoPage: inner('NotificacaoUsoPlano'),
  PerfilSaude: inner('PerfilSaude'),
  PerfilSaudePage: inner('PerfilSaude'),
  PERFIL_SAUDE: inner('PerfilSaude'),
  ProtocolosPage: inner('Protocolos'),
  SegundaViaCartaoPage: inner('SegundaViaCartao'),
  SimularCoparticipacaoPage: inner('SimularCoparticipacao'),
  SosPage: inner('SOSCorvia'),
  TelefonesContatoPage: inner('TelefonesContato'),
  UnidadesAtendimentoPage: route('UnidadeAtendimento'),
  UnidadesLaboratoriosPage: route('UnidadeLaboratorio'),
  CartaInadimplenciaPage: inner('CartaInadimplencia'),
  CartaPermanenciaPage: inner('CartaPermanencia'),
  CartaReajustePage: inner('CartaReajuste'),
  TermosLGPDPage: inner('TermosLGPD'),
  ConfirmacaoIdentidadePage: inner('ConfirmacaoIdentidade'),
  QUESTIONARIOS_PAGE: inner('Questionarios'),
  LINHA_CUIDADO: inner('ProgramasSaude'),
  ORIENTACAO_SAUDE: inner('Orientacoes'),
  QUESTIONARIO_PERFIL_SAUDE: route('PerfilSaudeMenu'),
  ZELORA_CHAT_MONITORAMENTO: inner('ChatMonitoramento', 'ChatMonitoramentoMenu'),
  // Its screen of the same name is a conversation, which must be chosen first.
  ChatMonitoramento: inner('ChatMonitoramento', 'ChatMonitoramentoMenu'),
  AUTORIZADOR_MEDICO_PAGE: inner('Res'),
  ContaOnlinePage: route('ContaOnline'),
  AlterarSenha: route('AlterarSenha'),
  GAMIFICACAO: inner('Gamificacao'),
  BoletosPagosPage: inner('Boletos', 'BoletosPagos'),
  FaturaAlteracaoConta: route('Boletos'),
});

/** Any other name is taken for a route's own, with a first screen of the same name. */
export function convertNomeTelas(name: string | null | undefined): RouteTarget | null {
  return name ? (pageNamed(name) ?? { stack: name, page: name }) : null;
}

/** Whether a page that the back end names is one of this app's: an old app will always meet new names. */
export function hasPage(name: Maybe<string>, hasRoute: (route: string) => boolean) {
  const target = convertNomeTelas(name);
  return target !== null && hasRoute(target.stack ?? target.page);
}

/** Page name of a notification's code. */
export const convertFuncionalidadePage = table({
  CARTA_INADIMPLENCIA: 'CartaInadimplenciaPage',
  CARTA_PERMANENCIA: 'CartaPermanenciaPage',
  CARTA_REAJUSTE: 'CartaReajustePage',
  BOLETO: 'BoletosPage',
  NOTICIA: 'NoticiaPage',
  AUTORIZACAO: 'AutorizacoesTabsPage',
  CAMPANHA_INSTITUCIONAL: 'CampanhaPage',
  INFORMACAO_INTERCAMBIO: 'InformacoesIntercambioPage',
  SOS_CORVIA: 'SosPage',
  ALTERACAO_CADASTRAL: 'AlteracaoCadastral',
  NOTIFICACAO: 'NotificacaoPage',
  CONFIRMACAO_IDENTIDADE: 'ConfirmacaoIdentidade',
  AVISO_TROCA_SENHA: 'AlterarSenha',
});

/** Feature code that a member needs to open a notification of that code. */
export const convertFuncionalidadePermissao = table<string>({
  CARTA_INADIMPLENCIA: F.PAGE_CARTA_INADIMPLENCIA,
  CARTA_PERMANENCIA: F.PAGE_CARTA_PERMANENCIA,
  CARTA_REAJUSTE: F.PAGE_CARTA_REAJUSTE,
  BOLETO: F.PAGE_BOLETOS,
  NOTICIA: F.PAGE_NOTICIA,
  AUTORIZACAO: F.PAGE_AUTORIZACOES,
  CAMPANHA_INSTITUCIONAL: F.PAGE_CAMPANHA_INSTITUCIONAL,
  INFORMACAO_INTERCAMBIO: F.PAGE_INFORMACOES_INTERCAMBIO,
  SOS_CORVIA: F.PAGE_SOS_CORVIA,
  ALTERACAO_CADASTRAL: F.PAGE_ATUALIZACAO_CADASTRAL,
  BOLETO_INADIMPLENCIA: F.PAGE_POPUP_INADIMPLENTE,
});

/** A screen's navigation object. The names are known at run time only, so its types don't help. */
export type Navigator = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getParent' | 'getState'>;

/** The navigator of the app's pages: a feature's own stack may have a screen of the same name. */
function outermostWith(name: string, navigation: Navigator | undefined): Navigator | undefined {
  if (!navigation) return undefined;
  const outer = outermostWith(name, navigation.getParent());
  return outer ?? (navigation.getState()?.routeNames.includes(name) ? navigation : undefined);
}

/**
 * Opens a page that was named from outside: by a notification, a banner, a menu. It begins afresh,
 * above whatever is open, so that nothing of an earlier opening shows and no form is lost.
 */
export function navigateToPage(
  navigation: Navigator | undefined,
  target: RouteTarget | null | undefined,
  params: object | undefined = {},
) {
  if (!navigation || !target) return;
  const name = target.stack ?? target.page;
  const given = target.stack ? { screen: target.page, params } : params;
  const pages = outermostWith(name, navigation);
  const { routes = [] } = pages?.getState() ?? {};
  const inView = routes.at(-1);
  // As it is now: it may have followed already what it was opened for.
  const [first] = (target.stack && inView?.state?.routes) || [];
  const shown = first ? { screen: first.name, params: first.params } : inView?.params;
  // The second half of a double tap.
  const isThere = inView?.name === name && !inView.state?.index && isEqual(shown, given);
  // There is one home, and it lies beneath all else.
  const isHome = name === routes[0]?.name;
  const open = isHome
    ? CommonActions.navigate(name, given, { pop: true })
    : StackActions.push(name, given);
  if (!isThere) pages?.dispatch(open);
  uncover(pages);
}

/** Closes what lies over all pages, such as the one that a link has opened. */
function uncover(pages: Navigator | undefined) {
  const own = pages?.getState()?.key;
  const outside = pages?.getParent();
  const around = outside?.getState();
  const { routes = [], key: target } = around ?? {};
  const above = routes.slice(routes.findIndex(({ state }) => state?.key === own) + 1);
  const source = above.at(-1)?.key;
  if (above.length < routes.length && source)
    outside?.dispatch({ ...StackActions.pop(above.length), source, target });
}

export function convertAndNavigateToPage(
  navigation: Navigator | undefined,
  pageName: string | null | undefined,
  params?: object,
) {
  navigateToPage(navigation, convertNomeTelas(pageName), params);
}

interface Open {
  key?: string;
  state?: { routes: Open[] };
}

const holds = (route: Open, screen: string): boolean =>
  route.key === screen || route.state?.routes.some((inner) => holds(inner, screen)) === true;

/** The page of the screen with that key, if others cover it. */
function coveredPage(navigation: Navigator, screen: string) {
  const pages = outermostWith('Home' satisfies keyof Routes, navigation);
  uncover(pages);
  const state = openPages();
  const place = state?.routes.findIndex((route) => holds(route, screen)) ?? -1;
  const page = state?.routes[place];
  return state && page && page !== state.routes.at(-1) ? { pages, state, place, page } : undefined;
}

/** Shows the page of that screen again, without what covered it. False where nothing does. */
export function bringForward(navigation: Navigator, screen: string) {
  const covered = coveredPage(navigation, screen);
  if (!covered) return false;
  const { pages, state, place } = covered;
  const reset = CommonActions.reset({
    ...state,
    routes: state.routes.slice(0, place + 1),
    index: place,
  });
  pages?.dispatch({ ...reset, target: state.key });
  return true;
}

/**
 * Goes back to that screen, for which forms on the way ask. It can't be put on top of the others:
 * phones' stacks take no page from beneath, and would lie dead.
 */
export function returnTo(navigation: Navigator, screen: string) {
  const covered = coveredPage(navigation, screen);
  if (!covered) return;
  const { pages, state, page } = covered;
  const back = StackActions.popTo(page.name, undefined, { merge: true });
  pages?.dispatch({ ...back, source: page.key, target: state.key });
}

/** The way home closes all other pages, and the way back to one those above it. */
export const closesPages = ({ type, payload, target }: NavigationAction) =>
  (type === 'NAVIGATE' && (payload as { name: keyof Routes }).name === 'Home') ||
  (type === 'POP_TO' && target === openPages()?.key);
