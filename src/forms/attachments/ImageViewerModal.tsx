import { StyleSheet, View } from 'react-native';
import { Header } from '@/ui/kit/Header';
import { Modal } from '@/ui/kit/Modal';
import { colors, flex } from '@/ui/theme';
import { ImageViewer, type ImageViewerProps } from './ImageViewer';

interface ImageViewerModalProps {
  isVisible: boolean;
  onBackdropPress: () => void;
  imageUrls: ImageViewerProps['imageUrls'];
  viewerProps?: Partial<ImageViewerProps>;
}

/** Pictures over the whole screen, to look at closely. */
export function ImageViewerModal({
  isVisible,
  onBackdropPress,
  imageUrls,
  viewerProps,
}: ImageViewerModalProps) {
  return (
    <Modal
      name="Foto ampliada"
      isVisible={isVisible}
      onBackdropPress={onBackdropPress}
      type="fullscreenBorder"
    >
      <View style={flex}>
        <Header close={onBackdropPress} customStyles={headerStyles} type="modalBottom" />
        <ImageViewer imageUrls={imageUrls} onCancel={onBackdropPress} {...viewerProps} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.black },
  close: { color: colors.white },
});

const headerStyles = { header: styles.bar, icon: styles.close };
