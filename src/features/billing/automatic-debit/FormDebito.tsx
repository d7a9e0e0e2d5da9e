/*
 * Renders one account form for a first request and for a debit in force; isInForce(record) picks
 * the header, the initial values, the button's label and the cancel link. On submit, pedidoOf
 * combines the values with the current record, and the parent does the sending and cancelling.
 */
import { type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Loaded } from '@/core/hooks';
import { useUsuario } from '@/core/slices';
import { Form, type FormHandle } from '@/forms/Form';
import { LeaveForm } from '@/forms/LeaveForm';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { CONTA, camposDebito, emptyValues, pedidoOf, valuesOfMember, valuesOnFile } from './form';
import { Banner, CancelLink } from './parts';
import { dayOfRequest, isInForce } from './record';
import type { PedidoDebito, RegistroDebito } from './services';

interface Props {
  debito: Loaded<RegistroDebito>;
  record: RegistroDebito;
  form: Ref<FormHandle>;
  isSaving: boolean;
  onSubmit: (pedido: PedidoDebito) => Promise<void>;
  onCancel: () => void;
}

/** The account for a new request, or that of the debit in force. Switching that off empties it. */
export function FormDebito({ debito, record, form, isSaving, onSubmit, onCancel }: Props) {
  const usuario = useUsuario();
  const isUpdate = isInForce(record);
  // Keeps the answer of the first render while the form stays mounted. When a debit is switched
  // off, isUpdate turns false but this stays true, so the form empties instead of filling in the
  // member's own name and CPF.
  const [beganAsUpdate] = useState(isUpdate);
  const newValues = beganAsUpdate ? emptyValues(record) : valuesOfMember(record, usuario);

  // The fields in CONTA are kept together: once the member changes one, a later load leaves the
  // others alone too, so a typed account is not paired with a newly loaded agency.
  return (
    <Form
      campos={camposDebito(record)}
      header={isUpdate ? <InForce since={dayOfRequest(record)} /> : <Invitation />}
      initialState={isUpdate ? valuesOnFile(record) : newValues}
      load={debito}
      onSubmit={(values) => onSubmit(pedidoOf(values, record))}
      ref={form}
      submitButton={{ label: isUpdate ? 'Atualizar' : 'Solicitar' }}
      together={CONTA}
    >
      <LeaveForm isSafe={isSaving} />
      {isUpdate && <CancelLink label="Cancelar serviço" onPress={onCancel} />}
    </Form>
  );
}

const Invitation = () => (
  <Text look="instruction" style={styles.instruction}>
    Para solicitar débito automático em sua conta, informe os dados abaixo.
  </Text>
);

/**
 * A debit can be in force without a request made in the app; since is then empty and its line is
 * left out.
 */
const InForce = ({ since }: { since: string }) => (
  <>
    <Text accessibilityRole="header" color={colors.green} look="title" style={TextCenter}>
      Você já possui este serviço!
    </Text>
    {since ? (
      <Text look="instruction" style={[TextCenter, styles.since]}>
        Solicitado em: {since}
      </Text>
    ) : null}
    <Banner />
    <Text look="instruction" style={styles.instruction}>
      Você pode atualizar os dados da sua conta pelo formulário abaixo.
    </Text>
  </>
);

const styles = StyleSheet.create({
  since: { marginBottom: space.s },
  instruction: { marginBottom: space.m, marginTop: space.s },
});
