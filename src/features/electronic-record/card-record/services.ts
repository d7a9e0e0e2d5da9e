import { apiClient, endingOf, failure, service } from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import { endingFor } from '@/platform/fileNames';
import { laboratoryFile } from '../laboratoryFile';

/** An exam of a card's record, as its laboratory has told it. */
export type ResDadoClinico = Received<{
  /** "20210325" or "25/03/2021". */
  data?: string;
  exame?: string;
  medicoPrescritor?: string;
  entidadeExecutora?: string;
  /** Where its result lies; empty without one. */
  linkDownload?: string;
}>;

export const getResDadosClinicos = service(
  '/singular/app/v1/res/{numeroCartao}/dadosClinicos',
  (url, numeroCartao: string) => apiClient.list<ResDadoClinico>({ url, vars: { numeroCartao } }),
);

export interface Laudo {
  bytes: ArrayBuffer;
  /** Of its file's name. Nothing when it isn't a document: a gateway's page, for one. */
  ending?: Maybe<string>;
}

/** Some servers know no better than that they are bytes, or a text: the bytes themselves come first. */
function asLaudo(bytes: ArrayBuffer, type: unknown): Laudo {
  const [media = ''] = String(type ?? '').split(';');
  return { bytes, ending: endingOf(bytes) ?? endingFor(media.trim()) };
}

const NOT_OPENED = 'Não foi possível baixar o resultado, tente novamente';

/** The result of an exam. */
export const getLaudo = service('{linkDownload}', async (_, linkDownload: string) => {
  const file = laboratoryFile(linkDownload);
  if (!file) return failure(NOT_OPENED);
  const laudo = await apiClient.get<Laudo>(file.address, {
    clientConfig: {
      responseType: 'arraybuffer',
      transformResponse: (bytes, headers, status = 0) =>
        status < 300 && bytes?.byteLength ? asLaudo(bytes, headers['content-type']) : bytes,
    },
    expects: ({ ending }) => ending,
    refusal: () => NOT_OPENED,
    quiet: file.quiet,
  });
  return laudo.ok || laudo.shown || laudo.dropped ? laudo : failure(NOT_OPENED);
});
