import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Video } from '@/platform/media';
import { colors } from '../theme';
import { Header } from './Header';
import { Modal } from './Modal';

export interface VideoViewerModalProps {
  isVisible: boolean;
  setIsVisible: (visible: boolean) => void;
  uri: string;
}

export function VideoViewerModal({ isVisible, setIsVisible, uri }: VideoViewerModalProps) {
  const [measured, setMeasured] = useState(false);
  const close = () => setIsVisible(false);

  // A player made without a size stays empty on some phones.
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    setMeasured(layout.width > 0 && layout.height > 0);
  }

  return (
    <Modal name="Vídeo" type="fullscreenBorder" isVisible={isVisible} onBackdropPress={close}>
      <View style={styles.area}>
        <Header type="modalBottom" close={close} customStyles={headerStyles} />
        <View onLayout={measure} style={styles.player}>
          {measured && <Video uri={uri} />}
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, paddingTop: 20, backgroundColor: colors.black },
  header: { backgroundColor: colors.black },
  close: { color: colors.white },
  player: { flex: 1 },
});

const headerStyles = { header: styles.header, icon: styles.close };
