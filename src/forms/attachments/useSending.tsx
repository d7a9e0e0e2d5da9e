import isEqual from 'fast-deep-equal';
import { useRef, useState } from 'react';
import { usePress } from '@/core/hooks';
import { isRefusal, type Outcome, type Service, success } from '@/core/http';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Refusal } from '@/ui/kit/Refusal';
import type { ArquivoAnexo } from './arquivoAnexo';
import { type UploadFunction, useFileUploads } from './ModalUpload';
import { UploadDialog } from './UploadDialog';

/** Looks for a record whose answer was lost: it may have been made all the same. */
type Find<Owner> = Service<[], Owner | undefined>;

interface Sending<Body, Owner, Answer> {
  /** Makes the record that the files belong to; `existing` where it is there already. */
  create: Service<[body: Body], Owner>;
  /** Runs before `create`, to know the new record from those that were there. */
  watch?: (body: NoInfer<Body>) => Promise<Find<NoInfer<Owner>>>;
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
  watch,
  upload,
  onSent,
}: Sending<Body, Owner, Answer>) {
  const { state, arrived, sendFiles, hide } = useFileUploads(upload);
  const [begun, setBegun] = useState<{ body: Body; owner: Owner }>();
  const unanswered = useRef<{ body: Body; find?: Find<Owner> }>(undefined);

  async function createOnce(body: Body): Promise<Outcome<Owner>> {
    if (begun && isEqual(begun.body, body)) return success(begun.owner);
    if (unanswered.current?.find && isEqual(unanswered.current.body, body)) {
      const found = await unanswered.current.find();
      if (!found.ok) return found;
      if (found.data) return success(found.data);
    }
    const find = await watch?.(body);
    const made = await create(body);
    unanswered.current = made.ok || isRefusal(made.error) ? undefined : { body, find };
    return made;
  }

  async function sendMissing(body: Body, files: ArquivoAnexo[]): Promise<Outcome> {
    const made = await createOnce(body);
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
