import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { say } from '@/core/say';
import type { Values } from '@/forms/engine/values';
import { type Campo, Form, type FormHandle, type FormProps } from '@/forms/Form';
import { personalFields } from './personalFields';
import type { DadosCadastro } from './records';
import { useAddressFields } from './useAddressFields';
import {
  createInitialState,
  toFields,
  type ValoresCadastro,
  valuesFrom,
  withAddresses,
} from './values';

interface FormAlteracaoCadastralProps {
  /** As it is today: it gives the fields, and what the member lets stand in them. */
  item: DadosCadastro;
  /** Where that comes from, if it can be asked for anew. */
  load?: FormProps<readonly Campo[]>['load'];
  onSubmit: (values: ValoresCadastro) => unknown;
  /** Without it the screen submits through the handle. */
  submitButton?: boolean;
  /** It goes straight to the register, which takes no mobile number with an address. */
  isAutomatic?: boolean;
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
  isAutomatic = false,
  loading = false,
  header,
  children,
  ref,
}: FormAlteracaoCadastralProps) {
  const form = useRef<FormHandle>(null);
  const { names, ...start } = toFields(createInitialState(item));
  const {
    campos: addressFields,
    rules,
    isSearching,
  } = useAddressFields(item, names, form, isAutomatic);
  useImperativeHandle(ref, () => ({ submit: async () => form.current?.submit() }));

  function submit(fields: Values) {
    // Until the lookup has ended, the new postal code stands beside the former street.
    if (isSearching) return say('warning', 'Aguarde a busca do endereço pelo CEP.');
    const values = valuesFrom(fields, names);
    if (values.ok) return onSubmit(values.data);
    say('warning', values.error.message);
    form.current?.setValues(withAddresses(names, fields));
  }

  return (
    <Form
      {...start}
      additionalValidation={rules}
      campos={[...personalFields(item), ...addressFields]}
      header={header}
      load={load}
      onSubmit={submit}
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
