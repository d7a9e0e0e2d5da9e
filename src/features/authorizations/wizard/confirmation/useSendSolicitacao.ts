import { useState } from 'react';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { usePress } from '@/core/hooks';
import { keepAsker, success } from '@/core/http';
import { markUsed } from '@/core/reviews';
import { useSending } from '@/forms/attachments/useSending';
import { network } from '@/platform/network';
import type { Solicitacao } from '../../records';
import { postUploadFotoSolicitacao, type RespostaFoto } from '../../releases/services';
import { guias } from '../../topics';
import { useSolicitacao } from '../draft';
import { attachmentsOf } from '../photos/guidePhotos';
import type { DadosNovaLiberacao } from '../record';
import { postEnviarSolicitacao } from '../services';

/** The way of a request from "Enviar" until the back end has all of it. */
export function useSendSolicitacao() {
  const [sent, setSent] = useState<{ solicitacao: Solicitacao; response?: RespostaFoto }>();
  const [isOffline, setOffline] = useState(false);

  const sending = useSending({
    draft: useSolicitacao(),
    changes: guias,
    create: postEnviarSolicitacao,
    upload: postUploadFotoSolicitacao,
    marksLast: true,
    unseen: 'Sua solicitação de liberação de guia foi enviada.',
    taken(solicitacao, response) {
      void markUsed(FUNCIONALIDADES.PAGE_SOLICITACOES);
      setSent({ solicitacao, response });
    },
  });

  const [send, isSending] = usePress(async (dados: DadosNovaLiberacao) => {
    // Without its photos, a request is the same one after its attachments were edited.
    const { fotos, fotosGuia, ...request } = dados;
    const ask = keepAsker();
    if (await network.online()) await ask(() => sending.send(request, attachmentsOf(dados)));
    else setOffline(true);
    return success(undefined);
  });

  return { ...sending, send, isSending, sent, isOffline, forgetOffline: () => setOffline(false) };
}
