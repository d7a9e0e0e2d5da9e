/** A photo or file, from the moment it is picked until the back end has it. */
export interface ArquivoAnexo {
  /** Where it is: on the phone, or at the back end already. Tells the files of a list apart. */
  uri: string;
  name?: string;
  type?: string;
  /** Sent before the others, and no longer to be removed. */
  uploaded?: boolean;
  /** What its host asks for. The back end's own files need none. */
  headers?: Record<string, string>;
}

interface Marked {
  /** To be deleted at the back end. */
  remover?: boolean;
  /** To be sent to it. */
  upload?: boolean;
}

/** Called by nobody: it stands here because the app's design has it. */
export function getAnexosPorTipo<Anexo extends Marked>(anexos: Anexo[] = []) {
  return {
    delete: anexos.filter(({ remover }) => remover),
    upload: anexos.filter(({ remover, upload }) => upload && !remover),
    fotos: anexos.filter(({ remover, upload }) => !upload && !remover),
  };
}
