import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { say } from '@/core/say';
import { type Campo, Form, type FormHandle, type FormProps } from '@/forms/Form';
import { personalFields } from './personalFields';
import type { DadosCadastro } from './records';
import { useAddressFields } from './useAddressFields';
import { createInitialState, fromFields, toFields, type ValoresCadastro } from './values';

interface FormAlteracaoCadastralProps {
  /** As it is today: it gives the fields, and what the member lets stand in them. */
  item: DadosCadastro;
  /** Where that comes from, if it can be asked for anew. */
  load?: FormProps<readonly Campo[]>['load'];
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
  load,
  onSubmit,
  submitButton,
  loading = false,
  header,
  children,
  ref,
}: FormAlteracaoCadastralProps) {
  const form = useRef<FormHandle>(null);
  const { names, ...start } = toFields(createInitialState(item));
  const { campos: addressFields, rules, isSearching } = useAddressFields(item, names, form);
  useImperativeHandle(ref, () => ({ submit: async () => form.current?.submit() }));

  function submit(values: ValoresCadastro) {
    // Until the lookup has ended, the new postal code stands beside the former street.
    if (isSearching) say('warning', 'Aguarde a busca do endereço pelo CEP.');
    else return onSubmit(values);
  }

  return (
    <Form
      {...start}
      additionalValidation={rules}
      campos={[...personalFields(item), ...addressFields]}
      header={header}
      load={load}
      onSubmit={(values) => submit(fromFields(values))}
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
