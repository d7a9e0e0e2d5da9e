import isEqual from 'fast-deep-equal';
import { createContext, use, useState, useSyncExternalStore } from 'react';
import type { TextInput, View } from 'react-native';
import type { Leaf } from './campo';
import type { FormStore } from './formState';
import { isMissing } from './rules';
import type { Values } from './values';

/** What stands on the screen, by the fields' names. */
export interface DrawnFields {
  cells: Map<string, View>;
  texts: Map<string, TextInput>;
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

/** An emptied field is like one that nobody has touched. */
const filled = (values: Values = {}) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => !isMissing(value)));

/**
 * Whether the form around this component, if any, holds something else than what was saved; without
 * that, than when this came.
 */
export function useIsFormChanged(saved?: object) {
  const form = use(FormContext)?.form;
  const values = useSyncExternalStore(form?.subscribe ?? silent, () => form?.get().values);
  const [atFirst] = useState(values);
  return !isEqual(filled(values), filled(saved ?? atFirst));
}
