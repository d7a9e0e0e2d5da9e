import { createContext, use } from 'react';
import type { TextInput } from 'react-native';
import type { Leaf } from './campo';
import type { FormStore } from './formState';

interface FormContextValue {
  form: FormStore;
  /** All inputs in their order. */
  inputs: readonly Leaf[];
  /** The text fields in view, by name. */
  textFields: Map<string, TextInput>;
  submit: () => Promise<void>;
}

export const FormContext = createContext<FormContextValue | undefined>(undefined);

export function useForm() {
  const context = use(FormContext);
  if (!context) throw new Error('A form field stands outside a form');
  return context;
}
