import { StyleSheet } from 'react-native';
import { phoneDigits } from '@/core/format';
import { useUsuario } from '@/core/slices';
import { changesOf } from '@/forms/engine/changes';
import { Form } from '@/forms/Form';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { Contato } from '../record';

interface ModalInfoContatoProps {
  visible: boolean;
  /** What the member has corrected at an earlier try. */
  corrigido?: Partial<Contato>;
  onHide: () => void;
  /** Called once the sheet has gone. */
  onConfirm: (contato: Contato, corrigido: Partial<Contato>) => void;
}

const CAMPOS = [
  {
    type: 'any-phone',
    field: { name: 'celular', required: true },
    props: { label: 'Telefone / celular' },
  },
  { type: 'email', field: { name: 'email', required: true }, props: { label: 'E-mail' } },
] as const;

/** Where the member can be reached about this one request. */
export function ModalInfoContato({ visible, corrigido, onHide, onConfirm }: ModalInfoContatoProps) {
  const usuario = useUsuario();
  const own = { celular: usuario?.celular ?? '', email: usuario?.email ?? '' };

  function confirm(reviewed: Contato) {
    onHide();
    const contato = { ...reviewed, celular: phoneDigits(reviewed.celular) };
    afterDialog(() => onConfirm(contato, changesOf(reviewed, own)));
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
        initialState={{ ...own, ...corrigido }}
        onSubmit={confirm}
        submitButton={{ label: 'Confirmar' }}
      />
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ instruction: { marginBottom: space.m } });
