import { StyleSheet, View } from 'react-native';
import { Loading } from '@/ui/kit/Loading';
import { Modal } from '@/ui/kit/Modal';
import { TitleStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { ProgressBar } from './ProgressBar';
import type { UploadState } from './useUploads';

interface UploadDialogProps extends UploadState {
  borderRadius: number;
  onHidden?: () => void;
}

/** How far the files are. It goes by itself. */
export function UploadDialog({
  isVisible,
  current,
  total,
  progress,
  borderRadius,
  onHidden,
}: UploadDialogProps) {
  const step = `Enviando anexo ${current} de ${total}`;
  const live = useLiveRegion(isVisible ? step : undefined);
  return (
    <Modal
      name="Envio de anexos"
      dismissible={false}
      isVisible={isVisible}
      modalProps={{ onModalHide: onHidden }}
      type="center"
    >
      <View style={[styles.box, { borderRadius }]}>
        <View style={styles.heading}>
          <Text {...live} style={[TitleStyleGuide, flex]}>
            {step}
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
    backgroundColor: colors.white,
    padding: space.l,
    // The bar brings the rest.
    paddingBottom: space.s,
  },
});
