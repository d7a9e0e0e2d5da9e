import type { Autorizacao, PendenciaAutorizacao } from '../records';

/** The one situation in which photos are taken. */
export const PENDENTE_ENVIO_FOTO = 5;

/** Of pending items; `cor` is a type of the capsule. */
export const SITUACOES: Record<number, { cor: string; label: string } | undefined> = {
  0: { cor: 'gray', label: 'Pendente' },
  1: { cor: 'yellow', label: 'Pendente' },
  2: { cor: 'green', label: 'Concluída' },
  3: { cor: 'orange', label: 'Cancelada' },
  4: { cor: 'yellow', label: 'Em andamento' },
  [PENDENTE_ENVIO_FOTO]: { cor: 'yellow', label: 'Pendente envio foto' },
};

/** Some cooperatives keep no items: there the authorization itself says what it lacks. */
export const substituteFor = (autorizacao: Autorizacao): PendenciaAutorizacao => ({
  docsPendentes: autorizacao.docsPendentes,
  dataInclusao: autorizacao.ultimaAtualizacao,
  situacao: PENDENTE_ENVIO_FOTO,
  situacaoDesc: SITUACOES[PENDENTE_ENVIO_FOTO]?.label,
});
