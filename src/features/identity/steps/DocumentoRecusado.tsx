import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { images } from '@/ui/images';
import { Confirm } from '@/ui/kit/Confirm';
import { Link } from '@/ui/kit/Link';
import { colors } from '@/ui/theme';

/** What the back end says of photos that it didn't take; empty when it said nothing. */
export type Recusa = Record<string, unknown>;

interface DocumentoRecusadoProps {
  recusa?: Recusa;
  /** The owner lets go of the refusal. */
  onClose: () => void;
}

/** Tells why the document wasn't taken, and leads to help. */
export function DocumentoRecusado({ recusa, onClose }: DocumentoRecusadoProps) {
  const navigation = useNavigation();
  const [errorString, setErrorString] = useState<string>();

  function askForHelp() {
    setErrorString(JSON.stringify(recusa ?? {}));
    onClose();
  }

  function hidden() {
    setErrorString(undefined);
    if (errorString) navigation.navigate('Suporte', { error: null, errorString, semModal: true });
  }

  const message = recusa?.errorMessage;
  return (
    <Confirm
      confirmLabel="Ok, tentar novamente"
      footer={
        <Link
          config={{ color: colors.grayLight }}
          label="Precisa de ajuda?"
          onPress={askForHelp}
          style={styles.help}
        />
      }
      image={images.stateError}
      isVisible={recusa !== undefined}
      message={message ? String(message) : 'Recomendamos tentar novamente em alguns instantes.'}
      modal={{ modalProps: { onModalHide: hidden } }}
      onCancel={onClose}
      onConfirm={onClose}
      showCancelButton={false}
      title="Não conseguimos confirmar seu documento"
    />
  );
}

const styles = StyleSheet.create({ help: { alignSelf: 'center' } });
