import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { isStale, type Loaded } from '@/core/hooks';
import { attempt, success, tell } from '@/core/http';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { screenReader } from '@/platform/screenReader';
import { ScrollArea, scrollTo } from '@/ui/ScrollArea';
import { space } from '@/ui/theme';
import { useComplaint } from '../useComplaint';
import { fieldName, type Leaf } from './campo';
import type { DrawnFields } from './context';
import type { FormStore } from './formState';
import { getIn, type Values } from './values';

/** What a form sends back whole. */
export type Renewable = Pick<
  Loaded<unknown>,
  'askedAt' | 'error' | 'isLoading' | 'isOutdated' | 'isTold' | 'reload'
>;

/**
 * Gives a way to ask for it anew, which ends once the answer or the failure is drawn. By then the form
 * follows it, for it does so in an effect that stands before this one.
 */
function useRenewal(load: Renewable | undefined) {
  const isLoading = load?.isLoading;
  const [goOn, setGoOn] = useState<() => void>();
  useEffect(() => {
    if (!isLoading) goOn?.();
  }, [isLoading, goOn]);

  return async () => {
    await load?.reload();
    await new Promise<void>((resolve) => setGoOn(() => resolve));
  };
}

/** The time that a page takes to scroll there. */
const SCROLLING = 500;

const hasFailed = (errors: object) => Object.keys(errors).length > 0;

/** Submits a form, or tells and shows what hinders it. */
export function useSubmission(
  form: FormStore,
  inputs: readonly Leaf[],
  load: Renewable | undefined,
  onSubmit: (values: Values) => unknown,
) {
  const complain = useComplaint();
  const page = use(ScrollArea);
  const scroll = useRef<ScrollView>(null);
  const [drawn] = useState<DrawnFields>(() => ({
    cells: new Map(),
    texts: new Map(),
    controls: new Map(),
  }));

  // Of the latest drawing: by the time that an answer is there, the one of the press is old.
  const present = useRef({ load, onSubmit });
  useEffect(() => {
    present.current = { load, onSubmit };
  });
  const renew = useRenewal(load);
  const isDue = () => present.current.load !== undefined && isStale(present.current.load);

  async function submitForm() {
    appEvents.hideKeyboard();
    if (isDue()) {
      const errors = await form.submit(renew);
      if (hasFailed(errors)) return errors;
      const { error, isTold = false } = present.current.load ?? {};
      // The screen may show it at its top alone, far from the button.
      if (error) tell({ ok: false, error, shown: isTold });
      if (isDue()) return errors;
    }
    return form.submit(async (values) => {
      const end = await attempt(async () => success(await present.current.onSubmit(values)));
      if (!end.ok) tell(end);
    });
  }

  async function submit() {
    appEvents.hideKeyboard();
    complain();
    const errors = await submitForm();
    if (!hasFailed(errors)) return;
    // A rule may judge a whole list, and mark several fields of it.
    const names = new Set(inputs.map(({ campo }) => fieldName(campo)));
    const marked = [...names].filter((name) => getIn(errors, name));
    complain(
      marked.length > 1 ? 'Verifique os campos em destaque' : 'Verifique o campo em destaque',
    );
    showFirst(marked);
  }

  function showFirst(marked: string[]) {
    const name = marked.find((each) => drawn.cells.has(each)) ?? '';
    const cell = drawn.cells.get(name);
    const area = scroll.current ? { view: scroll, start: space.m } : page;
    if (cell && area) scrollTo(cell, area);
    const control = drawn.texts.get(name) ?? drawn.controls.get(name);
    // On its way there the page would take the cursor along.
    if (control) clock.after(SCROLLING, () => screenReader.moveTo(control));
  }

  // Once all is put right the complaint is untrue, and in a sheet it lies over the button.
  const withdraw = useEffectEvent(() => {
    if (!hasFailed(form.get().errors)) complain();
  });
  useEffect(() => form.subscribe(() => withdraw()), [form]);

  // The fields know one function for good, and are not drawn again for a new `onSubmit`.
  const latest = useRef(submit);
  useEffect(() => {
    latest.current = submit;
  });
  const [submitLatest] = useState(() => () => latest.current());

  return { drawn, scroll, submit: submitLatest, submitForm };
}
