import type { Received } from '@/core/maybe';
import type { ArquivoAnexo } from '@/forms/attachments/arquivoAnexo';

export type Documento = Received<{ id: number | string; descricao?: string }>;

/** Something to prove, and the documents of which any one proves it. */
export type Anexo = Received<{ descricao?: string; documentos: Documento[] }>;

/** Never without a photo. Fields that accept the same document share its photos. */
export type DocumentoComFotos = Documento & { fotos: ArquivoAnexo[] };

export const attachedTo = (list: DocumentoComFotos[], campo: Anexo) =>
  list.find(({ id }) => campo.documentos.some((each) => each.id === id));

export const withFoto = (list: DocumentoComFotos[], documento: Documento, foto: ArquivoAnexo) =>
  list.some(({ id }) => id === documento.id)
    ? list.map((each) =>
        each.id === documento.id ? { ...each, fotos: [...each.fotos, foto] } : each,
      )
    : [...list, { ...documento, fotos: [foto] }];

export const withoutFoto = (list: DocumentoComFotos[], { id }: Documento, foto: ArquivoAnexo) =>
  list
    .map((each) =>
      each.id === id ? { ...each, fotos: each.fotos.filter(({ uri }) => uri !== foto.uri) } : each,
    )
    .filter(({ fotos }) => fotos.length > 0);
