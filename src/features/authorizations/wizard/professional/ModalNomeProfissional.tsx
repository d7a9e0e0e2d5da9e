/*
 * Settles the name of the requesting professional in a bottom sheet. Somebody found in the
 * directory is shown for a yes; otherwise a form asks for the name, which is required. Both ways
 * end in the same `choose`, once with the whole directory entry and once with `nome` alone, so the
 * codes may be missing from what the owner receives.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { Form } from '@/forms/Form';
import { useChoiceModal } from '@/forms/inputs/useChoiceModal';
import { Button } from '@/ui/kit/Button';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { Found } from '../Found';
import type { ProfissionalEncontrado } from '../services';

interface ModalNomeProfissionalProps {
  visible: boolean;
  /** Whom the directory found. Without them the name is typed, starting from `nome`. */
  solicitante?: ProfissionalEncontrado;
  /**
   * Ignored while `solicitante` is present.
   */
  nome?: string;
  onHide: () => void;
  /** Called once the sheet has gone. */
  onConfirm: (choice: ProfissionalEncontrado) => void;
}

/**
 * Expects a `solicitante` to have its `crm`, which goes into the text unchecked; only the state
 * may be missing. The detail reads "CRM 12345 / PR" with a state and "CRM 12345" without. Somebody
 * who was found can't be edited here.
 */
export function ModalNomeProfissional({
  visible,
  solicitante,
  nome,
  onHide,
  onConfirm,
}: ModalNomeProfissionalProps) {
  const { modal, close, choose } = useChoiceModal({
    visible,
    onClose: onHide,
    onChange: onConfirm,
  });

  return (
    <ModalBottom
      header={{ label: 'Profissional Solicitante', labelSize: 'large', close }}
      modal={{ ...modal, dismissible: false }}
    >
      {solicitante ? (
        <View style={styles.question}>
          <Text look="lead">Você confirma o solicitante?</Text>
          <Found
            detail={[`CRM ${solicitante.crm}`, solicitante.ufCrm].filter(Boolean).join(' / ')}
            title={capitalizeString(solicitante.nome)}
          />
          <Button label="Confirmar" onPress={() => choose(solicitante)} type="green" />
        </View>
      ) : (
        <Form
          campos={[
            {
              type: 'text',
              field: { name: 'nome', required: true },
              props: {
                label: 'Nome do solicitante',
                autoCapitalize: 'words',
                maxLength: 100,
              },
            },
          ]}
          initialState={{ nome }}
          onSubmit={choose}
          submitButton={{ label: 'Confirmar' }}
        />
      )}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ question: { gap: space.m } });
