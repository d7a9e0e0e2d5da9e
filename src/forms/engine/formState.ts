import { useSyncExternalStore } from 'react';
import { changesOf, type Wholes } from './changes';
import type { Errors, Schema } from './validation';
import { setIn, type Values } from './values';

export interface FormState {
  values: Values;
  /** What the form begins with: what is known today, or the values of the last reset. */
  initialValues: Values;
  /** Messages of all failing fields, shown or not, nested like the values. */
  errors: Errors;
  /** Nothing is checked before the first change, so that a fresh form shows no error. */
  isChecked: boolean;
  touched: readonly string[];
  /** Tries since the last reset. From the first on, every field shows its error. */
  submitCount: number;
  isSubmitting: boolean;
}

export type FormStore = ReturnType<typeof createFormStore>;

const fresh = (values: Values): FormState => ({
  values,
  initialValues: values,
  errors: {},
  isChecked: false,
  touched: [],
  submitCount: 0,
  isSubmitting: false,
});

/** The state of one form. It lives outside React so that a field hears only of its own changes. */
export function createFormStore(initialValues: Values) {
  let state = fresh(initialValues);
  let schema: Schema = () => ({});
  const listeners = new Set<() => void>();
  /** What went out last. */
  let sent = initialValues;

  function update(change: Partial<FormState>) {
    state = { ...state, ...change };
    for (const listener of listeners) listener();
  }

  function check(change: Partial<FormState> = {}) {
    const values = change.values ?? state.values;
    update({ ...change, errors: schema(values, state.initialValues), isChecked: true });
    return state.errors;
  }

  return {
    get: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    setSchema(next: Schema) {
      schema = next;
      if (state.isChecked) check();
    },
    setValue: (name: string, value: unknown) => check({ values: setIn(state.values, name, value) }),
    /** Another choice has changed it: no complaint about what the member hasn't tried themselves. */
    replaceValue: (name: string, value: unknown) =>
      check({
        values: setIn(state.values, name, value),
        touched: state.touched.filter((each) => each !== name),
      }),
    setValues: (values: Values) => check({ values }),
    /** They were changed elsewhere: what nobody has tried here is still not checked. */
    follow(changed: Values) {
      const values = { ...state.values, ...changed };
      update({
        values,
        errors: state.isChecked ? schema(values, state.initialValues) : state.errors,
      });
    },
    /** It would begin with other values by now, which take the place of all that was let stand. */
    renew(start: Values, wholes?: Wholes) {
      const values = { ...start, ...changesOf(state.values, state.initialValues, wholes) };
      const errors = state.isChecked ? schema(values, start) : state.errors;
      update({ values, initialValues: start, errors });
    },
    touch(name: string) {
      check(state.touched.includes(name) ? {} : { touched: [...state.touched, name] });
    },
    /** What was sent is what the form begins with now. What was entered since then is a new change. */
    saved: () => update({ initialValues: sent }),
    /** A submission on its way stays on its way. */
    reset: (values = state.initialValues) =>
      update({ ...fresh(values), isSubmitting: state.isSubmitting }),

    /** Hands the values over if every rule passes; resolves to what hinders it. */
    async submit(send?: (values: Values) => unknown) {
      if (state.isSubmitting) return {};
      const errors = check({ submitCount: state.submitCount + 1 });
      if (Object.keys(errors).length > 0) return errors;
      update({ isSubmitting: true });
      try {
        sent = state.values;
        await send?.(sent);
      } finally {
        update({ isSubmitting: false });
      }
      return errors;
    },
  };
}

/** Draws again only when the selected part has changed. */
export function useFormState<T>(form: FormStore, select: (state: FormState) => T): T {
  const getSnapshot = () => select(form.get());
  return useSyncExternalStore(form.subscribe, getSnapshot, getSnapshot);
}
