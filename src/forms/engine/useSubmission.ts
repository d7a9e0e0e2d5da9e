import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { attempt, success, tell } from '@/core/http';
import { appEvents } from '@/platform/appEvents';
import { ScrollArea, scrollTo } from '@/ui/ScrollArea';
import { space } from '@/ui/theme';
import { useComplaint } from '../useComplaint';
import { fieldName, type Leaf } from './campo';
import type { DrawnFields } from './context';
import type { FormStore } from './formState';
import { getIn, type Values } from './values';

/** Submits a form, or tells and shows what hinders it. */
export function useSubmission(
  form: FormStore,
  inputs: readonly Leaf[],
  onSubmit?: (values: Values) => unknown,
) {
  const complain = useComplaint();
  const page = use(ScrollArea);
  const scroll = useRef<ScrollView>(null);
  const [drawn] = useState<DrawnFields>(() => ({ cells: new Map(), texts: new Map() }));

  const submitForm = () =>
    form.submit(async (values) => {
      appEvents.hideKeyboard();
      const end = await attempt(async () => success(await onSubmit?.(values)));
      if (!end.ok) tell(end);
    });

  async function submit() {
    appEvents.hideKeyboard();
    complain();
    const errors = await submitForm();
    if (Object.keys(errors).length === 0) return;
    // A rule may judge a whole list, and mark several fields of it.
    const names = new Set(inputs.map(({ campo }) => fieldName(campo)));
    const marked = [...names].filter((name) => getIn(errors, name));
    complain(
      marked.length > 1 ? 'Verifique os campos em destaque' : 'Verifique o campo em destaque',
    );
    showFirst(marked);
  }

  function showFirst(marked: string[]) {
    const cell = marked.map((name) => drawn.cells.get(name)).find(Boolean);
    const area = scroll.current ? { view: scroll, start: space.m } : page;
    if (cell && area) scrollTo(cell, area);
  }

  // Once all is put right the complaint is untrue, and in a sheet it lies over the button.
  const withdraw = useEffectEvent(() => {
    if (Object.keys(form.get().errors).length === 0) complain();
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
