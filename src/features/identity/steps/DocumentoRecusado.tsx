import { StyleSheet } from 'react-native';
import { openFromAnywhere } from '@/core/navigation';
import { images } from '@/ui/images';
import { afterDialog } from '@/ui/kit/dialogs';
import { Link } from '@/ui/kit/Link';
import { Message } from '@/ui/kit/Message';
import { colors } from '@/ui/theme';

/** What the back end says of photos that it didn't take; empty when it said nothing. */
export type RefusalBody = Record<string, unknown>;

interface DocumentoRecusadoProps {
  refusal?: RefusalBody;
  /** The owner lets go of the refusal. */
  onClose: () => void;
}

/** Tells why the document wasn't taken, and leads to help. */
export function DocumentoRecusado({ refusal, onClose }: DocumentoRecusadoProps) {
  function askForHelp() {
    const errorString = JSON.stringify(refusal ?? {});
    onClose();
    afterDialog(() => openFromAnywhere('Suporte', { error: null, errorString, semModal: true }));
  }

  const message = refusal?.errorMessage;
  return (
    <Message
      footer={
        <Link
          config={{ color: colors.grayLight }}
          label="Precisa de ajuda?"
          onPress={askForHelp}
          style={styles.help}
        />
      }
      image={images.stateError}
      isVisible={refusal !== undefined}
      label="Ok, tentar novamente"
      message={message ? String(message) : 'Recomendamos tentar novamente em alguns instantes.'}
      onClose={onClose}
      title="Não conseguimos confirmar seu documento"
    />
  );
}

const styles = StyleSheet.create({ help: { alignSelf: 'center' } });
