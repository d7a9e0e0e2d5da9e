import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { useInView, usePress } from '@/core/hooks';
import { type Outcome, type Service, success } from '@/core/http';
import { say } from '@/core/say';
import { sendings } from '@/core/session';
import { eachOf, type Topics } from '@/core/topic';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Refusal } from '@/ui/kit/Refusal';
import type { ArquivoAnexo } from './arquivoAnexo';
import { type UploadFunction, useFileUploads } from './ModalUpload';
import { UploadDialog } from './UploadDialog';

interface Sending<Body, Owner, Answer, End> {
  /** Makes the record that the files belong to; `existing` where it is there already. */
  create: Service<[body: Body], Owner>;
  /** Sends one file to that record. */
  upload: UploadFunction<NoInfer<Owner>, Answer>;
  /** The last step, once all files are there. Its answer takes the place of the last file's. */
  finish?: Service<[owner: NoInfer<Owner>], End>;
  /** What it changes. Told once at its end: files take long, and nobody need wait for them. */
  changes?: Topics;
  /** Everything has arrived; `answer` is the last one. Runs wherever the member is by then. */
  onSent: (owner: Owner, answer: NoInfer<End> | undefined) => unknown;
}

export const existing = async <Owner,>(owner: Owner) => success(owner);

/**
 * Sends a record and then its files, in order. Sent again after a failure, it keeps the record
 * and goes on with what is missing; only a changed `body` makes a new record.
 *
 * `const { send, isSending, uploader } = useSending({ create: enviarResposta, upload, onSent });`
 */
export function useSending<Body, Owner, Answer, End = Answer>({
  create,
  upload,
  finish,
  changes,
  onSent,
}: Sending<Body, Owner, Answer, End>) {
  const isInView = useInView();
  const { state, arrived, sendFiles, hide } = useFileUploads(upload);
  const [begun, setBegun] = useState<{ body: Body; owner: Owner }>();

  async function sendMissing(
    body: Body,
    files: ArquivoAnexo[],
  ): Promise<Outcome<{ owner: Owner; answer: End | undefined }>> {
    const isAgain = begun && isEqual(begun.body, body);
    const made = isAgain ? success(begun.owner) : await create(body);
    if (!made.ok) return made;
    const owner = made.data;
    setBegun({ body, owner });

    const conclude = finish && (() => finish(owner));
    const last = files.length ? await sendFiles(files, owner, conclude) : await conclude?.();
    hide();
    if (last && !last.ok) {
      // Whoever has left the screen, or the contract, will not see its notice.
      if (files.length && !isInView()) say('error', 'Nem todos os seus anexos foram enviados.');
      return last;
    }
    setBegun(undefined);
    // Without a last step, `End` is what the files are answered with.
    return success({ owner, answer: last?.data as End | undefined });
  }

  async function sendAndTell(body: Body, files: ArquivoAnexo[]) {
    const outcome = await sendings.during(sendMissing(body, files));
    for (const topic of eachOf(changes)) topic.changed();
    return outcome;
  }

  const [send, isSending] = usePress(sendAndTell, {
    taken: ({ owner, answer }) => onSent(owner, answer),
  });

  return {
    send,
    isSending,
    /** The record that still waits for files. */
    unfinished: begun?.owner,
    /** The addresses of the files that it has, once a sending broke off. */
    arrived,
    /** Says that a sending broke off, long after the toast or the support page has gone. */
    notice: begun && !isSending && <BrokenOff arrived={arrived?.length ?? 0} />,
    /** The progress dialog: draw it. A dialog that `onSent` opens waits until it has gone. */
    uploader: <UploadDialog {...state} />,
  };
}

function BrokenOff({ arrived }: { arrived: number }) {
  const soFar = arrived > 0 ? `Já recebemos ${arrived} ${arrived > 1 ? 'anexos' : 'anexo'}. ` : '';
  const text = `O envio não foi concluído. ${soFar}Envie novamente para continuar de onde parou.`;
  return (
    <Refusal text={text}>
      <HelperMessage text={text} />
    </Refusal>
  );
}
