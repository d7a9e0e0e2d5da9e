/*
 * Builds a member's list of notifications afresh from the given moment, so their ages stay the
 * same whenever it is asked for. everything() gathers the candidates, adding debt notices by right
 * and the approval by card number. notifications() then drops what the member's card does not
 * entitle them to and puts the newest first. Nothing is stored, so a changed lida does not outlast
 * the returned list.
 */
import { daysFrom, instant, minutesFrom } from '../dates';
import type { Member } from '../member';
import { hasEverySituation } from './guides';
import { LAPSED_LETTER, OPEN_LETTER, PERMANENCE_LETTER } from './letters';

export interface Notification {
  id: number;
  titulo: string;
  mensagem: string;
  tsCadastro: string;
  lida: boolean;
  funcionalidadePush?: string;
  /** Route parameters of the screen it opens. */
  params?: object;
  texto?: string;
  pageBotao?: string;
  tituloBotao?: string;
}

/**
 * The params carry the ids that overdueLetters() gives its two letters, so each notice opens its
 * own. Their kind is in neither OF_PLAN nor OF_PAYER: the right alone decides, even for someone
 * without a card.
 */
const overdueNotices = (now: Date): Notification[] => [
  {
    id: 298,
    titulo: 'Aviso de inadimplência',
    mensagem: 'Você recebeu uma carta sobre mensalidades em aberto.',
    tsCadastro: instant(minutesFrom(now, -10)),
    lida: false,
    funcionalidadePush: 'CARTA_INADIMPLENCIA',
    params: { id: OPEN_LETTER },
  },
  {
    id: 299,
    titulo: 'Prazo de leitura encerrado',
    mensagem: 'Uma carta anterior não foi lida a tempo.',
    tsCadastro: instant(minutesFrom(now, -30)),
    lida: true,
    funcionalidadePush: 'CARTA_INADIMPLENCIA',
    params: { id: LAPSED_LETTER },
  },
];

const approval = (now: Date): Notification => ({
  id: 301,
  titulo: 'Autorização aprovada',
  mensagem: 'Seu pedido de ressonância magnética foi autorizado.',
  tsCadastro: instant(minutesFrom(now, -50)),
  lida: false,
  funcionalidadePush: 'AUTORIZACAO',
});

const isWarnedOfDebts = ({ authorities }: Member) =>
  authorities.includes('ben_boleto_eletronico_notifica_inadimplencia');

/** What comes with a plan, and what only who pays for it is told of. */
const OF_PLAN = ['NOTIFICACAO', 'CARTA_PERMANENCIA'];
/**
 * These must match funcionalidadePush letter for letter, as a misspelt kind would be shown to
 * everybody.
 */
const OF_PAYER = ['BOLETO', 'CARTA_REAJUSTE'];

export function notifications(member: Member, now: Date): Notification[] {
  const { cartoes, usuario } = member.record;
  // The user's own card, sought by number because cartoes may also hold those of relatives.
  const card = cartoes.find(({ numero }) => numero === usuario.cartao);
  // Without a card all four kinds are foreign; with one that is not a titular's, just BOLETO and
  // CARTA_REAJUSTE; with a titular's, none. A notice without a kind counts as '' below and so
  // stays. The sort compares text, which needs instant() to write times that sort alphabetically
  // as they do in time.
  const foreign = [...(card ? [] : OF_PLAN), ...(card?.titular ? [] : OF_PAYER)];
  return everything(member, now)
    .filter(({ funcionalidadePush = '' }) => !foreign.includes(funcionalidadePush))
    .sort((a, b) => b.tsCadastro.localeCompare(a.tsCadastro));
}

/**
 * The order here is free, since notifications() sorts. The bills take ids 306 to 375, so a new
 * notice needs one outside that range. Their month may go below zero, which Date carries into
 * earlier years: in March, month 2, the sixth bill has 2 - 5 = -3, October of the year before.
 */
const everything = (member: Member, now: Date): Notification[] => [
  ...(isWarnedOfDebts(member) ? overdueNotices(now) : []),
  ...(hasEverySituation(member.record.usuario.cartao) ? [approval(now)] : []),
  {
    id: 302,
    titulo: 'Vacina da gripe',
    mensagem: 'Veja onde se vacinar perto de você.',
    tsCadastro: instant(daysFrom(now, -1)),
    lida: false,
    funcionalidadePush: 'NOTICIA',
    params: { id: 5 },
  },
  {
    id: 303,
    titulo: 'Mantenha seu cartão à mão',
    mensagem: 'O cartão virtual vale como o de plástico.',
    tsCadastro: instant(daysFrom(now, -3)),
    lida: false,
    funcionalidadePush: 'NOTIFICACAO',
    texto:
      'O cartão virtual vale como o de plástico em toda a rede. Na recepção, abra o cartão e gere o token de atendimento.',
    pageBotao: 'CartaoVirtualListaPage',
    tituloBotao: 'Ver meus cartões',
  },
  {
    id: 297,
    titulo: 'Carta de permanência',
    mensagem: 'A carta que você pediu já pode ser lida.',
    tsCadastro: instant(daysFrom(now, -12)),
    lida: true,
    funcionalidadePush: 'CARTA_PERMANENCIA',
    params: { id: PERMANENCE_LETTER },
  },
  {
    id: 300,
    titulo: 'Reajuste do seu plano',
    mensagem: 'A carta com o reajuste deste ano já pode ser lida.',
    tsCadastro: instant(daysFrom(now, -15)),
    lida: true,
    funcionalidadePush: 'CARTA_REAJUSTE',
    params: { id: 1 },
  },
  {
    id: 305,
    titulo: 'O app está de cara nova',
    mensagem: 'Tudo da Corvia agora cabe no seu bolso.',
    tsCadastro: instant(daysFrom(now, -40)),
    lida: true,
  },
  // Years of bills, so that the list has pages.
  ...Array.from({ length: 70 }, (_, month) => ({
    id: 306 + month,
    titulo: 'Boleto disponível',
    mensagem: 'O boleto deste mês já pode ser consultado.',
    tsCadastro: instant(new Date(now.getFullYear(), now.getMonth() - month, 1)),
    lida: true,
    funcionalidadePush: 'BOLETO',
  })),
];
