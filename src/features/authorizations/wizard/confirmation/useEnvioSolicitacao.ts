import { useState } from 'react';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { markUsed } from '@/core/reviews';
import { useSending } from '@/forms/attachments/useSending';
import { clock } from '@/platform/clock';
import { network } from '@/platform/network';
import type { Solicitacao } from '../../records';
import { postEnviarSolicitacao, type RespostaFoto } from '../../releases/services';
import { uploadFoto } from '../../releases/uploadFoto';
import { watchSolicitacao } from './lostAnswers';
import type { NovaSolicitacao } from './requestBody';

/** Lets the contact sheet close before anything else opens. */
const SHEET_PAUSE = 250;

/** The way of a request from "Enviar" until the back end has all of it. */
export function useEnvioSolicitacao() {
  const [sent, setSent] = useState<{ solicitacao: Solicitacao; response?: RespostaFoto }>();
  const [isOffline, setOffline] = useState(false);

  const sending = useSending({
    create: postEnviarSolicitacao,
    watch: watchSolicitacao,
    upload: uploadFoto,
    onSent(solicitacao, response) {
      void markUsed(FUNCIONALIDADES.PAGE_SOLICITACOES);
      setSent({ solicitacao, response });
    },
  });

  const [send, isSending] = usePress(async ({ fotos = [], step, ...request }: NovaSolicitacao) => {
    // Without its photos and its step, a request is the same one after its attachments were edited.
    await clock.sleep(SHEET_PAUSE);
    if (await network.online()) await sending.send(request, fotos);
    else setOffline(true);
    return success(undefined);
  });

  return { ...sending, send, isSending, sent, isOffline, forgetOffline: () => setOffline(false) };
}
