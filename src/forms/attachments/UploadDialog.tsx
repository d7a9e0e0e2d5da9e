import { StyleSheet, View } from 'react-native';
import { Loading } from '@/ui/kit/Loading';
import { Modal } from '@/ui/kit/Modal';
import { TitleStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { ProgressBar } from './ProgressBar';
import type { UploadState } from './useUploads';

/** How far the files are. It goes by itself. */
export const UploadDialog = ({ current, total, ...dialog }: UploadState) => (
  <ProgressDialog {...dialog} text={`Enviando anexo ${current} de ${total}`} />
);

interface ProgressDialogProps extends Pick<UploadState, 'isVisible' | 'progress'> {
  text: string;
  /** For screen readers, where the text changes too often to be read out each time. */
  said?: string;
}

export function ProgressDialog({ isVisible, text, said = text, progress }: ProgressDialogProps) {
  const live = useLiveRegion(isVisible ? said : undefined);
  return (
    <Modal dismissible={false} isVisible={isVisible} name="Envio de anexos" type="center">
      <View style={styles.box}>
        <View style={styles.heading}>
          <Text {...live} accessibilityLabel={said} style={[TitleStyleGuide, flex]}>
            {text}
          </Text>
          {/* On a slow line the bar may stand still for a while. */}
          <Loading color={colors.green} />
        </View>
        <ProgressBar progress={progress} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  heading: { ...row, gap: space.m },
  box: {
    borderRadius: 16,
    backgroundColor: colors.white,
    padding: space.l,
    // The bar brings the rest.
    paddingBottom: space.s,
  },
});
