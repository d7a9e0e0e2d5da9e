import isEqual from 'fast-deep-equal';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { useInView, useIsCovered, usePress } from '@/core/hooks';
import {
  type ApiError,
  attempt,
  failure,
  isFailureInView,
  keepAsker,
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
import { FormContext, useIsFormChanged } from '../engine/context';
import { useProgress } from '../progress';
import type { ArquivoAnexo } from './arquivoAnexo';
import { type UploadFunction, useFileUploads } from './ModalUpload';
import { UploadDialog } from './UploadDialog';
import { mustWaitForFile } from './usePicker';

interface Sending<Body, Owner, Answer, End> {
  /** Makes the record that the files belong to; `existing` where it is there already. */
  create: Service<[body: Body], Owner>;
  /** Sends one file to that record. Missing where there are none. */
  upload?: UploadFunction<NoInfer<Owner>, Answer>;
  /**
   * The back end waits for a file that is marked as the last one: `upload` is told which. Where the
   * last one is taken away after a failure, one that has arrived goes again with the mark.
   */
  marksLast?: boolean;
  /** The last step, once all files are there. Its answer takes the place of the last file's. */
  finish?: Service<[owner: NoInfer<Owner>, body: NoInfer<Body>], End>;
  /** What it changes. Told once at its end: files take long, and nobody need wait for them. */
  changes?: Topics;
  /**
   * What is sent was entered as this draft. How far it got is kept with it, over steps back too, and
   * once all is there the draft ends with this screen.
   */
  draft?: Pick<Draft<object>, 'data' | 'latest' | 'progress' | 'begin'>;
  /** Everything has arrived; `answer` is the last one. Runs wherever the member is by then. */
  taken?: (owner: Owner, answer: NoInfer<End> | undefined) => unknown;
  /** Said once all is there to who is elsewhere, and may never come back to read it here. */
  unseen?: string;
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
  marksLast = false,
  finish,
  changes,
  draft,
  taken,
  unseen,
  done,
  failed,
}: Sending<Body, Owner, Answer, End>) {
  const isInView = useInView();
  const isCovered = useIsCovered();
  const ownProgress = useProgress();
  const progress = draft?.progress ?? ownProgress;
  const { state, arrived, sendFiles, hide } = useFileUploads(upload, marksLast, progress.arrived);
  const [begun, setBegun] = progress.begun;
  const unfinished = begun?.owner as Owner | undefined;
  /** Nothing can change a record that is there, so the next press makes another one. */
  const isCorrected =
    begun !== undefined && !isEqual(begun.entries, draft && withoutFiles(draft.data));
  const endDraft = useEndOfDraft(draft);
  const [isHeld, setHeld] = useState(false);
  const [stage, setStage] = progress.stage;
  /** Until `done` has heard of it. */
  const [news, setNews] = useState<{ owner: Owner; answer: End | undefined }>();

  /** Whoever is elsewhere, or about to change the contract, will not see the notice. */
  const isUnseen = () => !isInView() && (getState().authLoading || !isFailureInView());

  async function sendMissing(
    body: Body,
    files: ArquivoAnexo[],
  ): Promise<Outcome<{ owner: Owner; answer: End | undefined }>> {
    const ask = keepAsker();
    const isAgain = begun && isEqual(begun.body, body);
    const made = isAgain ? success(begun.owner as Owner) : await create(body);
    if (!made.ok) return made;
    const owner = made.data;
    // The press may have corrected the draft with what it sends.
    setBegun({ body, owner, entries: draft && withoutFiles(draft.latest()) });

    const conclude = finish && (() => finish(owner, body));
    const last = await ask(() => (files.length ? sendFiles(files, owner, conclude) : conclude?.()));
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
    setStage('sending');
    const outcome = await attempt(() => sendings.during(sendMissing(body, files)));
    for (const topic of eachOf(changes)) topic.changedHere();
    if (!outcome.ok) {
      setHeld(false);
      setStage(undefined);
    }
    return outcome;
  }

  // What follows may open a dialog, or lead on from here: not before the progress has gone.
  const [sendNow, isSending] = usePress(sendAndTell, {
    async taken({ owner, answer }) {
      setStage('arrived');
      endDraft();
      await dialogGone();
      setHeld(false);
      if (unseen && !isInView()) say('success', unseen);
      await taken?.(owner, answer);
      setNews({ owner, answer });
    },
    async failed(error) {
      if (!failed) return false;
      await dialogGone();
      return failed(error);
    },
  });

  const goOn = useEffectEvent(() => {
    setNews(undefined);
    if (news) done?.(news.owner, news.answer);
  });
  useEffect(() => {
    if (news && !isCovered) goOn();
  }, [news, isCovered]);

  return {
    async send(...args: Parameters<typeof sendNow>) {
      if (!mustWaitForFile()) await sendNow(...args);
    },
    isSending,
    /** On its way, or there: who leaves now loses nothing. */
    isSafe: stage !== undefined,
    /** The record that still waits for files. */
    unfinished,
    /** The addresses of the files that it has, once a sending broke off. */
    arrived: isCorrected ? undefined : arrived,
    /** Says that a sending broke off, long after the toast or the support page has gone. */
    notice: begun && !isSending && (
      <BrokenOff arrived={arrived?.length ?? 0} isCorrected={isCorrected} />
    ),
    /** Draw it: it shows the progress, and holds the screen. */
    uploader: (
      <>
        <UploadDialog {...state} />
        <HoldScreen isSending when={isHeld} />
      </>
    ),
  };
}

/** What was entered, whichever photos were added or taken back. */
const withoutFiles = (data: object) =>
  Object.fromEntries(
    Object.entries(data).filter(([, value]) => value !== undefined && !isFileList(value)),
  );

const isFileList = (value: unknown) =>
  Array.isArray(value) && value.every((item) => item?.uri !== undefined);

interface BrokenOffProps {
  arrived: number;
  /** The draft has changed since. */
  isCorrected: boolean;
}

function BrokenOff({ arrived, isCorrected }: BrokenOffProps) {
  // What a changed form leads to is known only to the call that takes it.
  const form = use(FormContext)?.form;
  const [sent] = useState(form?.get().values);
  const isFormChanged = useIsFormChanged(sent);
  const text = `O envio não foi concluído. ${isFormChanged ? 'Envie novamente.' : nextStep()}`;
  // Whoever types isn't interrupted by the change of words.
  const [atFirst] = useState(text);

  function nextStep() {
    if (isCorrected)
      return 'Como os dados mudaram, um novo registro será feito, com todos os anexos.';
    const received = `Já recebemos ${arrived} ${arrived > 1 ? 'anexos' : 'anexo'}. `;
    return `${arrived > 0 ? received : ''}Envie novamente para continuar de onde parou.`;
  }

  return (
    <Refusal text={atFirst}>
      <HelperMessage text={text} />
    </Refusal>
  );
}
