import { isoOf } from '../dates';
import type { Member } from '../member';
import { listed } from './procedures';
import { competencia, DOCTOR, type Use, usesBetween } from './uses';

export const [PENDING, RECOGNISED, DISOWNED] = [0, 1, 2];

export const QUESTIONS = [
  { idPergunta: 5, titulo: 'Nota geral', tipo: 'NOTA' },
  {
    idPergunta: 6,
    titulo: 'Voltaria?',
    tipo: 'MULTIPLA',
    alternativas: [
      { idAlternativa: 61, alternativa: 'Sim' },
      { idAlternativa: 62, alternativa: 'Não' },
    ],
  },
];

/** What the cooperative has members confirm, beside their latest visit and blood test. */
const ASKED_ABOUT = ['40901122', '10101039', '50000160'];
const YEARS_KEPT = 3;

const ADDRESSES: Record<string, string | undefined> = { [DOCTOR.nomePrestador]: 'RUA A 10' };

const notice = (use: Use, numero: string) => ({
  tipoEvento: use.servico.slice(0, -1),
  tabela: '22',
  evento: use.evento,
  desc: listed(use.evento)?.descricao ?? use.descricao,
  prestador: { nome: use.nomePrestador },
  endereco: ADDRESSES[use.nomePrestador],
  qtd: use.quantidade,
  data: use.data,
  numero,
});

/**
 * Some of what the usage statements list: two uses that wait for an answer, a disowned one, and
 * three years of the family's settled ones. Each has the same ids whichever cards the member holds.
 */
export function planUses({ record: { usuario, cartoes, visitante } }: Member, now: Date) {
  if (visitante || !usuario.cartao) return [];
  const first = competencia(new Date(now.getFullYear() - YEARS_KEPT, now.getMonth()));
  const present = competencia(now);
  const settled = { situacao: RECOGNISED, confirmar: false, avaliar: false, avaliado: false };

  const latest = usesBetween(usuario.cartao, present, present, now)
    .slice(0, 2)
    .map((use, index) => ({
      idEvento: 1 + index,
      autorizacao: 11 + index,
      ...notice(use, usuario.cartao),
      ...settled,
      confirmar: true,
      avaliar: index === 0,
      // A laboratory's system gives one that nobody has answered no state.
      situacao: index === 0 ? PENDING : undefined,
    }));
  const earlier = cartoes
    .filter(({ adicional }) => !adicional)
    .flatMap(({ numero }) =>
      usesBetween(numero, first, present, now)
        .filter(({ evento }) => ASKED_ABOUT.includes(evento))
        .map((use, index) => ({
          idEvento: Number(numero.slice(-6) + use.doc),
          autorizacao: Number(use.doc),
          ...notice(use, numero),
          ...settled,
          situacao: index === 0 && numero === usuario.cartao ? DISOWNED : RECOGNISED,
          avaliado: index % 4 === 1,
        })),
    );
  return [...latest, ...earlier].sort((a, b) => isoOf(b.data).localeCompare(isoOf(a.data)));
}
