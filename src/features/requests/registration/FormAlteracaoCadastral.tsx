import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Form, type FormHandle } from '@/forms/Form';
import type { DadosCadastro } from './dadosCadastro';
import { personalFields } from './personalFields';
import { useAddressFields } from './useAddressFields';
import { createInitialState, type ValoresCadastro } from './values';

interface FormAlteracaoCadastralProps {
  /** Gives the fields and what they start with. Later changes of it don't count. */
  item: DadosCadastro;
  onSubmit: (values: ValoresCadastro) => unknown;
  /** Without it the screen submits through the handle. */
  submitButton?: boolean;
  children?: ReactNode;
  ref?: Ref<Pick<FormHandle, 'submit'>>;
}

/** A member's personal data and addresses, in a screen's `Content`. It checks; the screen sends. */
export function FormAlteracaoCadastral({
  item,
  onSubmit,
  submitButton,
  children,
  ref,
}: FormAlteracaoCadastralProps) {
  const [record] = useState(item);
  const form = useRef<FormHandle>(null);
  const { campos: addressFields, isSearching } = useAddressFields(record, form);
  useImperativeHandle(ref, () => ({ submit: async () => form.current?.submit() }));

  return (
    <Form
      campos={[...personalFields(record), ...addressFields]}
      initialState={createInitialState(record)}
      // Until the lookup has ended, the new postal code stands beside the former street.
      onSubmit={(values) => !isSearching && onSubmit(values as ValoresCadastro)}
      ref={form}
      submitButton={
        submitButton ? { label: 'Solicitar alteração', loading: isSearching } : undefined
      }
    >
      {children}
    </Form>
  );
}
