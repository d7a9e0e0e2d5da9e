import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { digitsOf } from '@/core/format';
import { useUsuario } from '@/core/slices';
import { Form } from '@/forms/Form';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';

export type Contato = { celular: string; email: string };

interface ModalInfoContatoProps {
  visible: boolean;
  onHide: () => void;
  onConfirm: (contato: Contato) => void;
}

const CAMPOS = [
  {
    type: 'any-phone',
    field: { name: 'celular', required: true },
    props: { label: 'Telefone / celular' },
  },
  { type: 'email', field: { name: 'email', required: true }, props: { label: 'E-mail' } },
] as const;

/** Where the member can be reached about this one request. Their record stays as it is. */
export function ModalInfoContato({ visible, onHide, onConfirm }: ModalInfoContatoProps) {
  const usuario = useUsuario();
  // A second try must not fall back on the number that the member has just corrected.
  const [contato, setContato] = useState<Contato>({
    celular: digitsOf(usuario?.celular),
    email: usuario?.email ?? '',
  });

  function confirm(reviewed: Contato) {
    setContato(reviewed);
    onHide();
    onConfirm(reviewed);
  }

  return (
    <ModalBottom
      header={{ label: 'Revise seu contato', close: onHide }}
      modal={{ isVisible: visible }}
    >
      <Text look="instruction" style={styles.instruction}>
        Revise seu telefone e e-mail, caso a Corvia precise realizar contato com você
      </Text>
      <Form
        campos={CAMPOS}
        initialState={contato}
        onSubmit={confirm}
        submitButton={{ label: 'Confirmar' }}
      />
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ instruction: { marginBottom: space.m } });
