import { refusal } from '../answers';
import type { Member } from '../member';
import { picture } from '../pictures';
import { asMember, type MemberCall, type Resource } from '../router';
import { type Campaign, campaigns, type News, news } from '../seeds/publications';

interface Rating {
  nota: number;
  comentario: string;
}

function found<Item extends { id: number }>(items: Item[], id: string, name: string): Item {
  const item = items.find((each) => each.id === Number(id));
  if (!item) throw refusal('SIN-1', `${name} não encontrada.`, 404);
  return item;
}

function rate(item: News | Campaign, { fields }: MemberCall) {
  const { nota = 0 } = fields<Rating>();
  if (nota < 1 || nota > 5) throw refusal('SIN-2', 'Escolha uma nota de 1 a 5.');
  item.avaliado = true;
}

/**
 * The campaigns still to be offered as the app opens, each once, so that the next start comes to the
 * next pop-up. Whoever has no pop-up features lands on a quiet home.
 */
const openings = ({ authorities }: Member) =>
  authorities.includes('ben_notificacoes_plano_home') ? [70] : [];

const newsList = ({ own }: MemberCall) => own(news).map(({ mensagem, ...listed }) => listed);

export const publications: Resource[] = [
  asMember('GET /noticia/app/v1/noticias/{singular}/Beneficiario', newsList),
  asMember('GET /noticia/visitante/v1/noticias/app/Beneficiario', newsList),

  asMember('GET /noticia/app/v1/noticias/{singular}/Beneficiario/count', ({ own }) => ({
    quantidade: own(news).filter(({ lida }) => !lida).length,
  })),

  asMember('GET /noticia/app/v1/noticias/{id}', ({ own, params }) => {
    const item = found(own(news), params.id, 'Notícia');
    item.lida = true;
    return item;
  }),

  asMember('POST /noticia/app/v1/noticias/Beneficiario/ler-todas', ({ own }) => {
    for (const item of own(news)) item.lida = true;
  }),

  asMember('POST /singular/app/v1/noticias/avaliacao/{id}', (call) =>
    rate(found(call.own(news), call.params.id, 'Notícia'), call),
  ),

  asMember('POST /singular/app/v1/noticias/compartilhamento/{id}', () => undefined),

  asMember('GET /singular/app/v1/campanhas-institucionais/beneficiario', ({ own }) =>
    own(campaigns),
  ),

  asMember('GET /singular/app/v1/campanhas-institucionais/beneficiario/abertura', ({ own }) => {
    const id = own(openings).shift();
    return own(campaigns).find((each) => each.id === id);
  }),

  asMember('GET /singular/app/v1/campanhas-institucionais/beneficiario/{id}', ({ own, params }) =>
    found(own(campaigns), params.id, 'Campanha'),
  ),

  asMember('POST /singular/app/v1/campanhas-institucionais/{id}/leitura/{tipo}', (call) => {
    found(call.own(campaigns), call.params.id, 'Campanha').lida = true;
  }),

  asMember('POST /singular/app/v1/campanhas-institucionais/avaliacao/{id}', (call) =>
    rate(found(call.own(campaigns), call.params.id, 'Campanha'), call),
  ),

  asMember('POST /singular/app/v1/campanhas-institucionais/compartilhamento/{id}', () => undefined),

  asMember('GET /singular/imagens/{arquivo}', ({ params }) => picture(params.arquivo)),
  asMember('GET /singular/app/v1/banner/foto', ({ query }) => picture(query.file ?? '')),
];
