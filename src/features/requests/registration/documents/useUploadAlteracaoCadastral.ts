import { useState } from 'react';
import { failure, type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useSending } from '@/forms/attachments/useSending';
import type { DocumentoComFotos } from '../../attachments/documentos';
import type { RespostaAlteracaoCadastral } from '../records';
import { DOCUMENTS_FAILED, enviarAnexo } from '../services';
import { cadastros } from '../topics';
import { fotoEnvio } from './fotoEnvio';

interface Upload<Body> {
  idSolicitacao: Maybe<number>;
  /** Goes ahead of the photos. Its answer counts where there are none. */
  first?: (body: Body, idSolicitacao: number) => Promise<Outcome<RespostaAlteracaoCadastral>>;
}

/** Sends the photos of the documents that a request under examination waits for. */
export function useUploadAlteracaoCadastral<Body>({ idSolicitacao, first }: Upload<Body>) {
  const [documentos, setDocumentos] = useState<DocumentoComFotos[]>([]);
  const [ownAnswer, setOwnAnswer] = useState<RespostaAlteracaoCadastral>();
  // Null once it has been read.
  const [resposta, setResposta] = useState<RespostaAlteracaoCadastral | null>();

  const { send, ...sending } = useSending({
    unseen: 'Os documentos do cadastro foram enviados.',
    async create(body: Body) {
      if (!idSolicitacao) return failure(DOCUMENTS_FAILED);
      const outcome = await first?.(body, idSolicitacao);
      if (outcome && !outcome.ok) return outcome;
      setOwnAnswer(outcome?.data);
      return success(idSolicitacao);
    },
    upload(foto, isLast, id: number, showProgress) {
      // Each photo has the whole bar: on a slow line a single one takes long.
      showProgress(0);
      const ids = documentos.map((documento) => documento.id);
      return enviarAnexo(id, fotoEnvio(foto), isLast, ids, ({ loaded, total = loaded }) =>
        showProgress((100 * loaded) / total),
      );
    },
    marksLast: true,
    changes: cadastros,
    done: (_, last) => setResposta(last ?? ownAnswer),
  });

  const fotos = documentos.flatMap((documento) => documento.fotos);
  return {
    ...sending,
    send: (body: Body) => send(body, fotos),
    setDocumentos,
    hasFotos: fotos.length > 0,
    resposta,
    closeResposta: () => setResposta(null),
  };
}
