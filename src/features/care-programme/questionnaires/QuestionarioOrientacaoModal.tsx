/*
 * Loads one health orientation by its id and shows it in a bottom sheet. The load belongs to the
 * mounted component and doesn't look at `isVisible`, which is why the parent mounts it only at the
 * first opening. Visibility is the parent's too: `close` logs the event and calls `onClose`, and
 * the parent has to answer with a new `isVisible`.
 */
import { StyleSheet } from 'react-native';
import { useLoad } from '@/core/hooks';
import { logEvent } from '@/core/reports';
import { Button } from '@/ui/kit/Button';
import { Load } from '@/ui/kit/Load';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { space } from '@/ui/theme';
import { DescriptionContent } from '../DescriptionContent';
import { getImagemUrl } from '../images';
import { getOrientacao } from '../orientations/services';

interface QuestionarioOrientacaoModalProps {
  idOrientacaoSaude: number;
  isVisible: boolean;
  onClose: () => void;
}

/** The orientation that the member's answers have led to. */
export function QuestionarioOrientacaoModal({
  idOrientacaoSaude,
  isVisible,
  onClose,
}: QuestionarioOrientacaoModalProps) {
  const orientacao = useLoad(getOrientacao, [idOrientacaoSaude]);

  function close() {
    logEvent('zl_quest_feedback_fechar_orientacao');
    onClose();
  }

  // The sheet can't be dismissed and its header has no close button, so the button at the bottom
  // is needed to leave. It stands outside `Load` so as not to depend on the orientation having
  // arrived.
  return (
    <ModalBottom
      header={{
        label: orientacao.data?.titulo || 'Orientação de saúde',
        labelSize: 'large',
        showCloseButton: false,
      }}
      modal={{ dismissible: false, isVisible }}
    >
      <Load failure={FAILURE} load={orientacao}>
        {({ fonte, pathArquivoImagem, texto, url }) => (
          <DescriptionContent
            image={getImagemUrl(pathArquivoImagem)}
            reference={fonte}
            referenceUrl={url}
            text={texto}
          />
        )}
      </Load>
      <Button label="fechar" onPress={close} style={styles.close} type="transparentTextGreen" />
    </ModalBottom>
  );
}

const FAILURE = { title: 'Não foi possível encontrar esta orientação.' };

const styles = StyleSheet.create({ close: { marginTop: space.m } });
