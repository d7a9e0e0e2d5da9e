import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { ConfirmLeave } from '@/ui/kit/ConfirmLeave';
import { changesOf } from './engine/changes';
import { BROKEN_OFF, type Progress, UNFINISHED, useProgress } from './progress';

/** What is added or replaced; as a function where it depends on what is there by then. */
export type Part<Data> = Partial<Data> | ((data: Data) => Partial<Data>);

export const changeOf = <Data,>(data: Data, part: Part<Data>): Partial<Data> =>
  typeof part === 'function' ? part(data) : part;

/** The data with the part laid over them. A list is replaced as a whole. */
function withPart<Data extends object>(data: Data, part: Part<Data>): Data {
  const change = changeOf(data, part);
  return Array.isArray(change) ? (change as Data) : { ...data, ...change };
}

export interface Draft<Data> {
  /** All that was entered so far, on whichever screen. */
  data: Data;
  /** It holds something that it did not begin with. */
  isBegun: boolean;
  put: (part: Part<Data>) => void;
  /** The data with all that was put there, also what is not drawn yet. */
  latest: () => Data;
  /** It was sent or given up: another one begins, with what is known already. */
  begin: (known?: Partial<Data>) => void;
  /** How far it has been sent: `useSending({ draft })` keeps it here. */
  progress: Progress;
}

const Context = createContext<Draft<object> | undefined>(undefined);

function DraftProvider<Data extends object>({
  empty,
  children,
}: {
  empty: Data;
  children: ReactNode;
}) {
  const [{ data, start }, setState] = useState({ data: empty, start: empty });
  // A busy phone draws what was entered only after the answer to it.
  const latest = useRef(empty);
  const progress = useProgress();
  const draft: Draft<Data> = {
    data,
    isBegun: Object.keys(changesOf(data, start)).length > 0,
    progress,
    put(part) {
      const next = withPart(latest.current, part);
      latest.current = next;
      setState((before) => ({ ...before, data: next }));
    },
    latest: () => latest.current,
    begin(known) {
      const next = { ...empty, ...known };
      latest.current = next;
      setState({ data: next, start: next });
      for (const [, forget] of Object.values(progress)) forget(undefined);
    },
  };
  return <Context value={draft as Draft<object>}>{children}</Context>;
}

function useDraft<Data extends object>() {
  const draft = use(Context);
  if (!draft) throw new Error('A screen with a draft stands outside its provider');
  return draft as unknown as Draft<Data>;
}

/**
 * What a member enters over several screens: a provider for their stack, and the hook of its screens.
 * They read and write this one copy and hand nothing on in their parameters: whichever way the member
 * goes, what was entered stays until it is sent or given up.
 *
 * `export const [PedidoDraft, usePedido] = createDraft<Pedido>();`
 */
export const createDraft = <Data extends object>() =>
  [DraftProvider<Data>, useDraft<Data>] as const;

/** One entry of a draft, for the form or the photos that fill just this: `partOf(draft, 'fotos')`. */
export const partOf = <Data extends object, Name extends keyof Data>(
  { data, put }: Pick<Draft<Data>, 'data' | 'put'>,
  name: Name,
) => ({
  data: data[name],
  put: (part: Part<NonNullable<Data[Name]>>) =>
    put((now) => ({ [name]: withPart(now[name] ?? {}, part as object) }) as Partial<Data>),
});

/** An entry for each card, patient or appointment. */
export type Each<Entry> = Partial<Record<string, Entry>>;

/**
 * What was entered for one of them alone. Another one begins `empty`, and the first finds theirs again;
 * `begin` ends no more than this one's.
 *
 * `const pedido = draftFor(usePedidos(), cartao.numero, NO_PEDIDO);`
 */
export const draftFor = <Entry extends object>(
  { data, put }: Pick<Draft<Each<Entry>>, 'data' | 'put'>,
  whom: string,
  empty: Entry,
) => ({
  data: data[whom] ?? empty,
  put: (part: Part<Entry>) => put((now) => ({ [whom]: withPart(now[whom] ?? empty, part) })),
  begin: () => put({ [whom]: undefined }),
});

/** A state that is kept as a part of a draft, where there is one. */
export function useDrafted<Value>(
  draft: { data: Value; put(change: (now: Value) => Value): void } | undefined,
  start: Value,
) {
  const [own, setOwn] = useState(start);
  return draft ? ([draft.data, draft.put] as const) : ([own, setOwn] as const);
}

/**
 * For the screen that sends a draft: what this returns ends the draft, but not before the screen has
 * gone, which goes on showing what was sent.
 */
export function useEndOfDraft(draft: Pick<Draft<object>, 'begin'> | undefined) {
  const isSent = useRef(false);
  const isGone = useRef(false);
  const end = useEffectEvent(() => {
    if (isSent.current) draft?.begin();
  });

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      end();
    };
  }, []);

  return () => {
    isSent.current = true;
    if (isGone.current) draft?.begin();
  };
}

interface GiveUpProps {
  draft: Pick<Draft<object>, 'isBegun' | 'begin' | 'progress'>;
}

/** Stands on the first screen of a draft: who leaves that one loses the draft, and is asked. */
export function GiveUp({ draft: { isBegun, begin, progress } }: GiveUpProps) {
  const [begun] = progress.begun;
  const [stage] = progress.stage;
  const texts = begun ? BROKEN_OFF : UNFINISHED;
  // The screen that sends it can't be left.
  return <ConfirmLeave {...texts} asks={isBegun && !stage} onLeave={() => begin()} />;
}
