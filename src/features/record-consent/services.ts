import { apiClient, type RequestOptions, saysOk, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import { type Topic, topic } from '@/core/topic';

export type ResStatusCartao = Received<{
  /** The card's record may be read by those who treat its holder. */
  consentimento?: boolean;
  /** What is consented to, as HTML. */
  termo?: string;
}>;

const topics = new Map<string, Topic>();

/** Whether a card's record may be read. Each has its own: none waits for a change of another. */
export function consentimentoDe(numeroCartao: string) {
  const known = topics.get(numeroCartao) ?? topic();
  topics.set(numeroCartao, known);
  return known;
}

type HideSupport = RequestOptions['hideSupport'];

export const getResStatus = service(
  '/singular/app/v1/res/{numeroCartao}/status',
  (url, numeroCartao: string, hideSupport?: HideSupport) =>
    apiClient.get<ResStatusCartao>({ url, vars: { numeroCartao } }, { hideSupport, ifEmpty: {} }),
);

const change = (url: string, numeroCartao: string, hideSupport?: HideSupport) =>
  consentimentoDe(numeroCartao).during(
    apiClient.post<{ ok?: boolean }>(
      { url, vars: { numeroCartao } },
      { expects: saysOk, ifLost: 'again', hideSupport },
    ),
  );

export const consentirRes = service('/singular/app/v1/res/{numeroCartao}/autorizar', change);

export const desconsentirRes = service(
  '/singular/app/v1/res/{numeroCartao}/desautorizar',
  (url, numeroCartao: string) => change(url, numeroCartao, true),
);
