import { createContext, use, useSyncExternalStore } from 'react';
import type { HostInstance, TextInput, View } from 'react-native';
import type { Leaf } from './campo';
import { changesOf } from './changes';
import type { FormStore } from './formState';

/** What stands on the screen, by the fields' names. */
export interface DrawnFields {
  cells: Map<string, View>;
  texts: Map<string, TextInput>;
  /** What of the others a screen reader's cursor can stand on. */
  controls: Map<string, HostInstance>;
}

/** A `ref` that enters an element under a name while it is drawn. */
export const enter =
  <Element>(elements: Map<string, Element>, name: string) =>
  (element: Element | null) => {
    if (element) elements.set(name, element);
    else elements.delete(name);
  };

interface FormContextValue {
  form: FormStore;
  /** All inputs in their order. */
  inputs: readonly Leaf[];
  drawn: DrawnFields;
  submit: () => Promise<void>;
}

export const FormContext = createContext<FormContextValue | undefined>(undefined);

export function useForm() {
  const context = use(FormContext);
  if (!context) throw new Error('A form field stands outside a form');
  return context;
}

const silent = () => () => {};

/**
 * Whether the form around this component, if any, holds something else than what was saved; without
 * that, than what it begins with.
 */
export function useIsFormChanged(saved?: object) {
  const form = use(FormContext)?.form;
  return useSyncExternalStore(form?.subscribe ?? silent, () => {
    if (!form) return false;
    const { values, initialValues } = form.get();
    return Object.keys(changesOf(values, saved ?? initialValues)).length > 0;
  });
}
