import isEqual from 'fast-deep-equal';
import { startTransition, useEffect, useRef, useState } from 'react';
import { fieldName, type Leaf } from './campo';
import { changesOf, type Wholes } from './changes';
import { useForm } from './context';
import { useFormState } from './formState';
import { rootOf, type Values } from './values';

/** What a form writes to and shows: a draft, or a part of one. */
export interface FormDraft<Data = Values | undefined, Entered = Values> {
  /** As `put` has left it: what comes back in other words would change the text under a thumb. */
  data: Data;
  /** Gets what the member has entered in the form's own fields, and once submitted all of them. */
  put(entered: Entered): void;
}

const namesOf = (inputs: readonly Leaf[]) => [
  ...new Set(inputs.map(({ campo }) => rootOf(fieldName(campo)))),
];

/** Only the entries that belong to the form's own fields. */
export const ownValues = (inputs: readonly Leaf[], values: Values = {}): Values =>
  Object.fromEntries(
    namesOf(inputs).flatMap((name) => (name in values ? [[name, values[name]]] : [])),
  );

/**
 * For a form that goes on: gives the draft what it lacks, be it typed just now or something that the
 * form began with and the member has let stand.
 */
export function complete({ data, put }: FormDraft, inputs: readonly Leaf[], values: Values) {
  const own = ownValues(inputs, values);
  if (Object.entries(own).some(([name, value]) => !isEqual(value, data?.[name]))) put(own);
}

interface DraftLinkProps {
  draft: FormDraft;
  start: Values;
  wholes: Wholes;
}

/**
 * Keeps a form and its draft the same: what is typed goes to the draft, and what another screen has
 * changed there comes back. So a form that lies beneath has nothing of its own to write over it. What
 * the member lets stand stays out of the draft, and follows what the form begins with.
 */
export function DraftLink({ draft, start, wholes }: DraftLinkProps) {
  const { form, inputs } = useForm();
  const values = useFormState(form, (state) => state.values);
  const shared = useRef(values);
  /** The last entries that the draft has by now. Further ones may be on their way. */
  const [arrived, setArrived] = useState(values);

  useEffect(() => {
    const names = namesOf(inputs);
    const differs = (other: Values) => names.some((name) => !isEqual(values[name], other[name]));

    if (differs(shared.current)) {
      shared.current = values;
      // Whoever shows the draft is drawn anew, which can wait for a moment without typing.
      startTransition(() => {
        const known = Object.keys(draft.data ?? {}).map((name) => [name, values[name]]);
        const entered = { ...Object.fromEntries(known), ...changesOf(values, start, wholes) };
        draft.put(ownValues(inputs, entered));
        setArrived(values);
      });
      return;
    }
    const held = { ...start, ...draft.data };
    if (arrived !== shared.current || !differs(held)) return;
    form.follow(Object.fromEntries(names.map((name) => [name, held[name]])));
    shared.current = form.get().values;
    setArrived(shared.current);
  });
  return null;
}
