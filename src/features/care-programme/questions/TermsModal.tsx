import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { ConsentTerm } from '@/forms/ConsentTerm';
import { Button } from '@/ui/kit/Button';
import { Image } from '../Image';
import { getImagemUrl } from '../images';
import type { TermoProgramaSaude } from './records';

interface TermsModalProps {
  visible: boolean;
  terms: Maybe<TermoProgramaSaude>;
  /** All buttons wait until what was pressed has ended. The owner hides the term after a yes. */
  onConfirm: () => unknown;
  onDecline: () => unknown;
  onExit: () => unknown;
}

/** A consent without which a care programme doesn't begin, or end. */
export function TermsModal({ visible, terms, onConfirm, onDecline, onExit }: TermsModalProps) {
  const [run, isBusy] = usePress(async (action: () => unknown) => success(await action()));
  const picture = terms?.pathArquivoImagemAdicional;

  return (
    <ConsentTerm
      acceptLabel="aceitar"
      headerComponent={
        picture ? (
          <Image
            contentFit="cover"
            source={{ uri: getImagemUrl(picture) }}
            style={styles.picture}
          />
        ) : null
      }
      isSending={isBusy}
      onAccept={() => run(onConfirm)}
      onClose={() => run(onExit)}
      termo={terms?.texto}
      tickLabel="Li e aceito os termos acima"
      titulo={terms?.titulo || 'Termo de consentimento'}
      untilTicked="gray"
      visible={visible}
    >
      <Button
        label="Não aceito"
        loading={isBusy}
        onPress={() => run(onDecline)}
        style={styles.decline}
        type="lightGreen"
      />
    </ConsentTerm>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 15, height: 229, width: '100%' },
  decline: { marginTop: 12 },
});
