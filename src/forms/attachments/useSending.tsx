import isEqual from 'fast-deep-equal';
import { useEffect, useEffectEvent, useState } from 'react';
import { useInView, useIsCovered, usePress } from '@/core/hooks';
import {
  type ApiError,
  attempt,
  failure,
  isFailureInView,
  type Outcome,
  type Service,
  success,
} from '@/core/http';
import { say } from '@/core/say';
import { sendings } from '@/core/session';
import { getState } from '@/core/store';
import { eachOf, type Topics } from '@/core/topic';
import { dialogGone } from '@/ui/kit/dialogs';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { HoldScreen } from '@/ui/kit/HoldScreen';
import { Refusal } from '@/ui/kit/Refusal';
import { type Draft, useEndOfDraft } from '../draft';
import { useProgress } from '../progress';
import type { ArquivoAnexo } from './arquivoAnexo';
import { type UploadFunction, useFileUploads } from './ModalUpload';
import { UploadDialog } from './UploadDialog';

interface Sending<Body, Owner, Answer, End> {
  /** Makes the record that the files belong to; `existing` where it is there already. */
  create: Service<[body: Body], Owner>;
  /** Sends one file to that record. Missing where there are none. */
  upload?: UploadFunction<NoInfer<Owner>, Answer>;
  /** The last step, once all files are there. Its answer takes the place of the last file's. */
  finish?: Service<[owner: NoInfer<Owner>, body: NoInfer<Body>], End>;
  /** What it changes. Told once at its end: files take long, and nobody need wait for them. */
  changes?: Topics;
  /**
   * What is sent was entered as this draft. How far it got is kept with it, over steps back too, and
   * once all is there the draft ends with this screen.
   */
  draft?: Pick<Draft<object>, 'progress' | 'begin'>;
  /** Everything has arrived; `answer` is the last one. Runs wherever the member is by then. */
  taken?: (owner: Owner, answer: NoInfer<End> | undefined) => unknown;
  /** Goes on after that: opens or closes something. Who is elsewhere finds it at their return. */
  done?: (owner: Owner, answer: NoInfer<End> | undefined) => unknown;
  /** Goes on after a failure, only while this screen is in view. True: it has shown it itself. */
  failed?: (error: ApiError) => unknown;
}

export const existing = async <Owner,>(owner: Owner) => success(owner);

const noUpload = async () => failure('Não há como enviar anexos aqui.');

/**
 * Sends a record and then its files, in order. The screen can't be left meanwhile. Sent again after
 * a failure, it keeps the record and goes on with what is missing; only a changed `body` makes a new
 * record.
 *
 * `const { send, isSending, uploader } = useSending({ create: enviarResposta, upload, done: goBack });`
 */
export function useSending<Body, Owner, Answer, End = Answer>({
  create,
  upload = noUpload,
  finish,
  changes,
  draft,
  taken,
  done,
  failed,
}: Sending<Body, Owner, Answer, End>) {
  const isInView = useInView();
  const isCovered = useIsCovered();
  const ownProgress = useProgress();
  const progress = draft?.progress ?? ownProgress;
  const { state, arrived, sendFiles, hide } = useFileUploads(upload, progress.arrived);
  const [begun, setBegun] = progress.begun;
  const unfinished = begun?.owner as Owner | undefined;
  const endDraft = useEndOfDraft(draft);
  const [isHeld, setHeld] = useState(false);
  const [sent, setSent] = useState<{ owner: Owner; answer: End | undefined }>();

  /** Whoever is elsewhere, or about to change the contract, will not see the notice. */
  const isUnseen = () => !isInView() && (getState().authLoading || !isFailureInView());

  async function sendMissing(
    body: Body,
    files: ArquivoAnexo[],
  ): Promise<Outcome<{ owner: Owner; answer: End | undefined }>> {
    const isAgain = begun && isEqual(begun.body, body);
    const made = isAgain ? success(begun.owner as Owner) : await create(body);
    if (!made.ok) return made;
    const owner = made.data;
    setBegun({ body, owner });

    const conclude = finish && (() => finish(owner, body));
    const last = files.length ? await sendFiles(files, owner, conclude) : await conclude?.();
    hide();
    if (last && !last.ok) {
      if (files.length && !last.dropped && isUnseen())
        say('error', 'Nem todos os seus anexos foram enviados.');
      return last;
    }
    setBegun(undefined);
    // Without a last step, `End` is what the files are answered with.
    return success({ owner, answer: last?.data as End | undefined });
  }

  async function sendAndTell(body: Body, files: ArquivoAnexo[] = []) {
    setHeld(true);
    const outcome = await attempt(() => sendings.during(sendMissing(body, files)));
    for (const topic of eachOf(changes)) topic.changed();
    if (!outcome.ok) setHeld(false);
    return outcome;
  }

  // What follows may open a dialog, or lead on from here: not before the progress has gone.
  const [send, isSending] = usePress(sendAndTell, {
    async taken({ owner, answer }) {
      endDraft();
      await dialogGone();
      setHeld(false);
      await taken?.(owner, answer);
      setSent({ owner, answer });
    },
    async failed(error) {
      if (!failed) return false;
      await dialogGone();
      return failed(error);
    },
  });

  const goOn = useEffectEvent(() => {
    setSent(undefined);
    if (sent) done?.(sent.owner, sent.answer);
  });
  useEffect(() => {
    if (sent && !isCovered) goOn();
  }, [sent, isCovered]);

  return {
    send,
    isSending,
    /** The record that still waits for files. */
    unfinished,
    /** The addresses of the files that it has, once a sending broke off. */
    arrived,
    /** Says that a sending broke off, long after the toast or the support page has gone. */
    notice: begun && !isSending && <BrokenOff arrived={arrived?.length ?? 0} />,
    /** Draw it: it shows the progress, and holds the screen. */
    uploader: (
      <>
        <UploadDialog {...state} />
        <HoldScreen when={isHeld} />
      </>
    ),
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
