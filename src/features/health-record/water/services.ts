import { instantFromUtc } from '@/core/format';
import { apiClient, newIn, service, success } from '@/core/http';
import type { Received } from '@/core/maybe';
import { ingestoes } from './topics';

export type IngestaoAgua = Received<{
  /** Read it with `momentoDaIngestao`. */
  data?: string;
  /** In millilitres. */
  quantidade?: number;
}>;

/** Some have no zone, and are in UTC. */
export const momentoDaIngestao = ({ data }: IngestaoAgua) => instantFromUtc(data);

const INGESTOES = '/zelora/app/v3/ingestao-agua';

/** The goal of a day, in millilitres; none where the member has set none. */
export const buscarBeberAguaConfig = service(`${INGESTOES}/config`, (url) =>
  apiClient.get<{ meta?: number }>(url, { ifEmpty: {}, quiet: true }),
);

/** Of all days. */
export const buscarBeberAgua = service(INGESTOES, async (url) => {
  const outcome = await apiClient.page<IngestaoAgua>(url);
  return outcome.ok ? success(outcome.data.list ?? []) : outcome;
});

/** Two glasses may be alike in all: they are told apart by their number. */
const glassesLike = (data: Date, quantidade: number) => async () => {
  const outcome = await buscarBeberAgua();
  if (!outcome.ok) return outcome;
  const alike = outcome.data.filter(
    (each) => each.quantidade === quantidade && +momentoDaIngestao(each) === +data,
  );
  return success(alike.map((glass, id) => ({ ...glass, id })));
};

export const createBeberAgua = service(
  INGESTOES,
  (url, data: Date, quantidade: number) =>
    apiClient.post<IngestaoAgua>(url, {
      data: { data, quantidade },
      ifLost: newIn(glassesLike(data, quantidade), () => true),
    }),
  { changes: ingestoes },
);
