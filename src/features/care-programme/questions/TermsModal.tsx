import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { Checkbox } from '@/forms/Checkbox';
import { Button } from '@/ui/kit/Button';
import { ModalTermo, SEM_TEXTO } from '@/ui/kit/ModalTermo';
import { space } from '@/ui/theme';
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
  const [isChecked, setChecked] = useState(false);
  const [run, isBusy] = usePress(async (action: () => unknown) => success(await action()));
  const picture = terms?.pathArquivoImagemAdicional;

  return (
    <ModalTermo
      headerComponent={
        picture ? (
          <Image
            contentFit="cover"
            source={{ uri: getImagemUrl(picture) }}
            style={styles.picture}
          />
        ) : null
      }
      onClose={() => run(onExit)}
      onModalHide={() => setChecked(false)}
      termo={terms?.texto || SEM_TEXTO}
      titulo={terms?.titulo || 'Termo de consentimento'}
      visible={visible}
    >
      {terms?.texto ? (
        <Checkbox
          disabled={isBusy}
          label="Li e aceito os termos acima"
          onChange={setChecked}
          style={styles.check}
          useZeloraStyle
          value={isChecked}
        />
      ) : null}
      <Button
        disabled={!isChecked}
        label="aceitar"
        loading={isBusy}
        onPress={() => run(onConfirm)}
        type={isChecked ? 'green' : 'gray'}
      />
      <Button
        label="Não aceito"
        loading={isBusy}
        onPress={() => run(onDecline)}
        style={styles.decline}
        type="lightGreen"
      />
    </ModalTermo>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 15, height: 229, width: '100%' },
  check: { marginBottom: space.m },
  decline: { marginTop: 12 },
});
