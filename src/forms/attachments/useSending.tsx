import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { usePress } from '@/core/hooks';
import { type Outcome, type Service, success } from '@/core/http';
import type { ArquivoAnexo } from './arquivoAnexo';
import { type UploadFunction, useFileUploads } from './ModalUpload';
import { UploadDialog } from './UploadDialog';

interface Sending<Body, Owner, Answer> {
  /** Makes the record that the files belong to; `existing` where it is there already. */
  create: Service<[body: Body], Owner>;
  /** Sends one file to that record. */
  upload: UploadFunction<NoInfer<Owner>, Answer>;
  /** Everything has arrived; `answer` is the last file's. Runs wherever the member is by then. */
  onSent: (owner: Owner, answer: Answer | undefined) => unknown;
}

export const existing = async <Owner,>(owner: Owner) => success(owner);

/**
 * Sends a record and then its files, in order. Sent again after a failure, it keeps the record
 * and goes on with the files that are missing; only a changed `body` makes a new record.
 *
 * `const { send, isSending, uploader } = useSending({ create: enviarResposta, upload, onSent });`
 */
export function useSending<Body, Owner, Answer>({
  create,
  upload,
  onSent,
}: Sending<Body, Owner, Answer>) {
  const { state, arrived, sendFiles, hide } = useFileUploads(upload);
  const [begun, setBegun] = useState<{ body: Body; owner: Owner }>();

  async function sendMissing(body: Body, files: ArquivoAnexo[]): Promise<Outcome> {
    const made = begun && isEqual(begun.body, body) ? success(begun.owner) : await create(body);
    if (!made.ok) return made;
    setBegun({ body, owner: made.data });

    const last = files.length > 0 ? await sendFiles(files, made.data) : success(undefined);
    hide();
    if (!last.ok) return last;
    setBegun(undefined);
    await onSent(made.data, last.data);
    return last;
  }

  const [send, isSending] = usePress(sendMissing);

  return {
    send,
    isSending,
    /** The body of the record that still waits for files. */
    unfinished: begun?.body,
    /** The addresses of the files that it has, once a sending broke off. */
    arrived,
    /** The progress dialog: draw it. A dialog that `onSent` opens waits until it has gone. */
    uploader: <UploadDialog {...state} borderRadius={16} />,
  };
}
