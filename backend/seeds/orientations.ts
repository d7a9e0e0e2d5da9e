/*
 * Makes the health advice shown to one member, or an empty list for anybody but Marina. Full texts
 * come first and short fillers after them, and the place in that joined list decides ids, age and
 * whether an entry is read.
 */
import { daysFrom, isoDay } from '../dates';
import type { Member } from '../member';
import { MARINA_ID } from './people';

/**
 * Each row is title, picture name, text, source, read by position. A missing picture is written as
 * undefined to keep the text third, while a missing source is simply left off.
 */
const TEXTS = [
  [
    'Caminhe mais, viva melhor',
    'caminhada',
    'Trinta minutos de caminhada por dia já fazem diferença para o coração, o sono e o humor.\n\nComece devagar: dez minutos depois do almoço, em um lugar plano e com sombra. A cada semana, aumente um pouco. Se sentir dor no peito ou falta de ar, pare e procure atendimento.',
    'Ministério da Saúde',
  ],
  [
    'Respire fundo: cinco minutos contra a ansiedade',
    'respire',
    'Sente-se com as costas apoiadas. Inspire contando até quatro, segure o ar por dois segundos e solte contando até seis. Repita por cinco minutos.',
    'Equipe de cuidado da Corvia',
  ],
  [
    'Vacinas também são para adultos',
    'vacina',
    'Confira se as suas doses contra tétano, hepatite B, febre amarela e gripe estão em dia. Leve a caderneta à unidade de saúde mais próxima.',
    'Programa Nacional de Imunizações',
  ],
  [
    'Prepare-se para o check-up anual',
    'check-up',
    'Anote as suas dúvidas antes da consulta e leve os exames do último ano. Pergunte sobre o jejum de cada exame ao agendar.',
  ],
  ['Beba água ao longo do dia', undefined, 'Dois litros por dia, em pequenos goles.'],
] as const;

/**
 * Eight titles that bring the list to thirteen.
 */
const MORE = [
  'Durma bem',
  'Menos sal no prato',
  'Proteja-se do sol',
  'Alongue-se no trabalho',
  'Cuide dos dentes',
  'Pare de fumar',
  'Prefira a escada',
  'Lave as mãos',
];

/** Marina has two pages of them; everyone else waits for their first. */
export const orientations = ({ id: member }: Member, now: Date) => {
  // The fillers get the same column order, without picture or source.
  const all = [...TEXTS, ...MORE.map((title) => [title, undefined, `${title}: a saúde agradece.`])];
  // With index 0 to 12 the ids run from 401 to 413 and the start dates from 3 to 3 + 11 * 12 = 135
  // days ago, newest first. The first two are unread. Inserting a row shifts the ids of all after
  // it.
  return (member === MARINA_ID ? all : []).map(([titulo, picture, texto, fonte], index) => ({
    id: 401 + index,
    idAplicacaoConteudoPessoa: 9401 + index,
    idAplicacaoConteudo: 8401 + index,
    titulo,
    nome: titulo,
    texto,
    fonte,
    url: index === 0 ? 'https://saude.example/caminhada' : undefined,
    pathArquivoImagem: picture && `orientacoes/${picture}.png`,
    lido: index > 1,
    nomeSingular: 'CORVIA VALE',
    dtVigenciaInicio: isoDay(daysFrom(now, -3 - 11 * index)),
  }));
};
