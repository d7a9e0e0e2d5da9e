import isEqual from 'fast-deep-equal';
import { type RefObject, startTransition, useEffect, useRef, useState } from 'react';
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

/** What the draft holds, but for what a form has added that the member only let stand. */
const enteredIn = (data: Values = {}, letStand: Values): Values =>
  Object.fromEntries(
    Object.entries(data).filter(
      ([name, value]) => !(name in letStand && isEqual(value, letStand[name])),
    ),
  );

/**
 * For a form that goes on: gives the draft what it lacks, be it typed just now or something that the
 * form began with and the member has let stand. Returns the latter.
 */
export function complete(
  { data, put }: FormDraft,
  inputs: readonly Leaf[],
  { values, start, letStand }: { values: Values; start: Values; letStand: Values },
): Values {
  const own = ownValues(inputs, values);
  if (Object.entries(own).some(([name, value]) => !isEqual(value, data?.[name]))) put(own);
  const entered = { ...enteredIn(data, letStand), ...changesOf(own, start) };
  return Object.fromEntries(Object.entries(own).filter(([name]) => !(name in entered)));
}

interface DraftLinkProps {
  draft: FormDraft;
  letStand: RefObject<Values>;
  start: Values;
  wholes: Wholes;
}

/**
 * Keeps a form and its draft the same: what is typed goes to the draft, and what another screen has
 * changed there comes back. So a form that lies beneath has nothing of its own to write over it. What
 * the member lets stand stays out of the draft, and follows what the form begins with.
 */
export function DraftLink({ draft, letStand, start, wholes }: DraftLinkProps) {
  const { form, inputs } = useForm();
  const values = useFormState(form, (state) => state.values);
  const shared = useRef(values);
  /** The last entries that the draft has by now. Further ones may be on their way. */
  const [arrived, setArrived] = useState(values);

  useEffect(() => {
    const names = namesOf(inputs);
    const known = enteredIn(draft.data, letStand.current);
    const differs = (other: Values) => names.some((name) => !isEqual(values[name], other[name]));

    if (differs(shared.current)) {
      shared.current = values;
      // Whoever shows the draft is drawn anew, which can wait for a moment without typing.
      startTransition(() => {
        const entered = Object.keys({ ...known, ...changesOf(values, start, wholes) });
        draft.put(
          ownValues(inputs, Object.fromEntries(entered.map((name) => [name, values[name]]))),
        );
        setArrived(values);
      });
      return;
    }
    const held = { ...start, ...known };
    if (arrived !== shared.current || !differs(held)) return;
    form.follow(Object.fromEntries(names.map((name) => [name, held[name]])));
    shared.current = form.get().values;
    setArrived(shared.current);
  });
  return null;
}
