import type { Maybe } from '@/core/maybe';
import type { ArquivoEnvio } from '@/forms/attachments/postAnexo';
import type {
  DadosNovaLiberacao,
  FotoGuia,
  LeituraGuia,
  Procedimento,
  SingularCidade,
} from '../record';
import type { LeituraFotos } from '../services';
import { verificaLeituraProcedimentosGuiaOCR, verificaRemoverFotosInvalidas } from '../switches';

/** The photos of a guide, and the procedures of the request with those found on them. */
export interface Guia {
  anexos: FotoGuia[];
  procedimentos: Procedimento[];
}

/** Judges what was read on a photo by what the unit asks of it. */
export const validarGuiaOCR =
  (cardapios: SingularCidade['cardapios']) =>
  (leitura: Maybe<LeituraGuia>): LeituraGuia => {
    const lacksText = verificaRemoverFotosInvalidas(cardapios) && !leitura?.texto;
    const lacksProcedures =
      verificaLeituraProcedimentosGuiaOCR(cardapios) && !leitura?.procedimentos?.length;
    return { ...leitura, arquivoValido: !lacksText && !lacksProcedures };
  };

export const isUnread = ({ uploaded }: FotoGuia) => !uploaded;
export const isValid = ({ uploaded, ocr }: FotoGuia) => Boolean(uploaded && ocr?.arquivoValido);
export const isInvalid = (anexo: FotoGuia) => !isUnread(anexo) && !isValid(anexo);

export const unread = ({
  uri,
  name = 'foto.jpg',
  type = 'image/jpeg',
}: FotoGuia): ArquivoEnvio => ({ uri, name, type });

/** All that goes with the request. Some units take no photo of the guide that can't be read. */
export function attachmentsOf({ singular, fotosGuia = [], fotos = [] }: DadosNovaLiberacao) {
  const dropsInvalid = verificaRemoverFotosInvalidas(singular?.cardapios);
  return [...(dropsInvalid ? fotosGuia.filter(isValid) : fotosGuia), ...fotos];
}

/**
 * With the photo in the place of the one at `replaced`, or at the end: that one may have gone while
 * this one was on its way. No photo stands twice.
 */
export function withPhoto(anexos: FotoGuia[], photo: FotoGuia, replaced?: string) {
  if (photo.uri !== replaced && anexos.some(({ uri }) => uri === photo.uri)) return anexos;
  if (!anexos.some(({ uri }) => uri === replaced)) return [...anexos, photo];
  return anexos.map((anexo) => (anexo.uri === replaced ? photo : anexo));
}

/** Without the photo, and without what was read on no other one, whatever that was corrected to. */
export function withoutPhoto({ anexos, procedimentos }: Guia, { uri }: FotoGuia): Guia {
  const left = anexos.filter((anexo) => anexo.uri !== uri);
  return {
    anexos: left,
    procedimentos: procedimentos.filter(
      ({ lidoEm }) => !lidoEm?.includes(uri) || left.some((anexo) => lidoEm.includes(anexo.uri)),
    ),
  };
}

/** A code comes as a number or as a text. */
const codeOf = ({ codigo }: Procedimento) => String(codigo);

/** No procedure stands twice: it then was read on the photos of both. */
function joined(procedimentos: Procedimento[]) {
  const all = new Map<string, Procedimento>();
  for (const line of procedimentos) {
    const twin = all.get(codeOf(line));
    const lidoEm = twin?.lidoEm && [...twin.lidoEm, ...(line.lidoEm ?? [])];
    all.set(codeOf(line), twin ? { ...twin, lidoEm } : line);
  }
  return [...all.values()];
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
  const shows = (line: Procedimento, photo: number) =>
    readings[photo]?.procedimentos?.some((each) => codeOf(each) === codeOf(line));
  const read = (answer.procedimentos ?? []).map((line) => ({
    ...line,
    lidoEm: sent.filter((_, photo) => shows(line, photo)).map(({ uri }) => uri),
  }));

  return {
    anexos: anexos.map((anexo) => {
      const ocr = readings[sent.indexOf(anexo)];
      return ocr ? { ...anexo, uploaded: true, ocr } : anexo;
    }),
    procedimentos: joined([...procedimentos, ...read]),
  };
}
