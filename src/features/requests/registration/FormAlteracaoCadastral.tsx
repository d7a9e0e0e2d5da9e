import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { say } from '@/core/say';
import { Form, type FormHandle } from '@/forms/Form';
import { personalFields } from './personalFields';
import type { DadosCadastro } from './records';
import { useAddressFields } from './useAddressFields';
import { createInitialState, type ValoresCadastro } from './values';

interface FormAlteracaoCadastralProps {
  /** Gives the fields and what they start with. Later changes of it don't count. */
  item: DadosCadastro;
  onSubmit: (values: ValoresCadastro) => unknown;
  /** Without it the screen submits through the handle. */
  submitButton?: boolean;
  /** The button is busy, also while nothing is being submitted. */
  loading?: boolean;
  /** Above the fields. */
  header?: ReactNode;
  children?: ReactNode;
  ref?: Ref<Pick<FormHandle, 'submit'>>;
}

/** A member's personal data and addresses, in a screen's `Content`. It checks; the screen sends. */
export function FormAlteracaoCadastral({
  item,
  onSubmit,
  submitButton,
  loading = false,
  header,
  children,
  ref,
}: FormAlteracaoCadastralProps) {
  const [record] = useState(item);
  const form = useRef<FormHandle>(null);
  const { campos: addressFields, rule, isSearching } = useAddressFields(record, form);
  useImperativeHandle(ref, () => ({ submit: async () => form.current?.submit() }));

  function submit(values: ValoresCadastro) {
    // Until the lookup has ended, the new postal code stands beside the former street.
    if (isSearching) say('warning', 'Aguarde a busca do endereço pelo CEP.');
    else return onSubmit(values);
  }

  return (
    <Form
      additionalValidation={{ enderecos: rule }}
      campos={[...personalFields(record), ...addressFields]}
      header={header}
      initialState={createInitialState(record)}
      onSubmit={(values) => submit(values as ValoresCadastro)}
      ref={form}
      submitButton={
        submitButton
          ? { label: 'Solicitar alteração', loading: loading || isSearching, style: styles.button }
          : undefined
      }
    >
      {children}
    </Form>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 15 } });
