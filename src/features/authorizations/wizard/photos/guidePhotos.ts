import type { Maybe } from '@/core/maybe';
import type { ArquivoEnvio } from '@/forms/attachments/postAnexo';
import type { LeituraFotos } from '../../releases/services';
import { validarGuiaOCR } from '../flow';
import type { FotoGuia, Procedimento, SingularCidade } from '../record';

export type AnexoGuia = ArquivoEnvio & FotoGuia;

/** The photos of a guide, and what has been found on them so far. */
export interface Guia {
  anexos: AnexoGuia[];
  procedimentos: Procedimento[];
}

export const isUnread = ({ uploaded }: FotoGuia) => !uploaded;
export const isValid = ({ uploaded, ocr }: FotoGuia) => Boolean(uploaded && ocr?.arquivoValido);
export const isInvalid = (anexo: FotoGuia) => !isUnread(anexo) && !isValid(anexo);

export const unread = ({ uri, name = 'foto.jpg', type = 'image/jpeg' }: FotoGuia): AnexoGuia => ({
  uri,
  name,
  type,
});

/** With the photo at the end, or in the place of the one at `replaced`. No photo stands twice. */
export function withPhoto(anexos: AnexoGuia[], photo: AnexoGuia, replaced?: string) {
  if (photo.uri !== replaced && anexos.some(({ uri }) => uri === photo.uri)) return anexos;
  if (!replaced) return [...anexos, photo];
  return anexos.map((anexo) => (anexo.uri === replaced ? photo : anexo));
}

/** Takes over the answer to the unread photos. One that the answer leaves out stays unread. */
export function withReading(
  { anexos, procedimentos }: Guia,
  answer: LeituraFotos,
  cardapios: Maybe<SingularCidade['cardapios']>,
): Guia {
  if (!Array.isArray(answer.response)) return { anexos, procedimentos };
  const readings = answer.response.map(validarGuiaOCR(cardapios));
  const sent = anexos.filter(isUnread);
  const found = [...procedimentos, ...(answer.procedimentos ?? [])];

  return {
    anexos: anexos.map((anexo) => {
      const ocr = readings[sent.indexOf(anexo)];
      return ocr ? { ...anexo, uploaded: true, ocr } : anexo;
    }),
    procedimentos: found.filter(
      ({ codigo }, index) => found.findIndex((other) => other.codigo === codigo) === index,
    ),
  };
}
