/*
 * Wraps `useSending` so that a body goes out in a single call, whose reports of what has been sent
 * become a percentage for a progress modal. The hook keeps the answer until `closeResposta` clears
 * it, and the returned `uploader` has to be rendered for the modal to appear.
 */
import { useState } from 'react';
import type { Outcome } from '@/core/http';
import { ModalUploadProgress } from '@/forms/attachments/ModalUploadProgress';
import type { Sent } from '@/forms/attachments/postAnexo';
import { useSending } from '@/forms/attachments/useSending';

type Report = (sent: Sent) => void;

/** Sends one request that holds all its photos, and shows how much of it has gone. */
export function useEnvioUnico<Body, Answer>(
  call: (body: Body, report: Report) => Promise<Outcome<Answer>>,
) {
  const [progress, setProgress] = useState(0);
  const [isOnWay, setOnWay] = useState(false);
  // Null once it has been read.
  const [resposta, setResposta] = useState<Answer | null>();

  const { send, isSending, isSafe, uploader } = useSending({
    async create(body: Body) {
      // Otherwise a second send would open at the first one's last percentage.
      setProgress(0);
      setOnWay(true);
      // 300 of 1200 give 25; without a total, 500 count as 500 of 500, so 100.
      const outcome = await call(body, ({ loaded, total = loaded }) =>
        setProgress(Math.round((100 * loaded) / total)),
      );
      setOnWay(false);
      return outcome;
    },
    unseen: 'Os documentos do cadastro foram enviados.',
    done: setResposta,
  });

  return {
    send,
    isSending,
    isSafe,
    resposta,
    closeResposta: () => setResposta(null),
    uploader: (
      <>
        <ModalUploadProgress isVisible={isOnWay} progress={progress} />
        {uploader}
      </>
    ),
  };
}
