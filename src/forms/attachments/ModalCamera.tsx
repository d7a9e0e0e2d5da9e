import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { say } from '@/core/say';
import { Camera } from '@/platform/camera';
import type { Picture as Photo } from '@/platform/images';
import { CameraPermission } from '@/ui/kit/CameraPermission';
import { HeaderButtonIcon } from '@/ui/kit/HeaderButtonIcon';
import { Modal } from '@/ui/kit/Modal';
import { Picture } from '@/ui/Picture';
import { Spoken } from '@/ui/Spoken';
import { colors, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { CameraFooter } from './CameraFooter';
import { useCamera } from './useCamera';

export interface ModalCameraHandle {
  open(): void;
}

interface ModalCameraProps {
  /** Receives the photo that the member approved, ready for sending. */
  onPictureTaken: (photo: Photo) => void;
  ref?: Ref<ModalCameraHandle>;
}

/** Takes a photo without leaving the app. */
export function ModalCamera({ onPictureTaken, ref }: ModalCameraProps) {
  const [isVisible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ open: () => setVisible(true) }));

  function end(photo?: Photo) {
    setVisible(false);
    if (photo) onPictureTaken(photo);
  }

  return <CameraWindow isVisible={isVisible} onEnd={end} />;
}

export interface CameraWindowProps {
  isVisible: boolean;
  /** Its owner hides it, and receives the approved photo unless the member has given up. */
  onEnd: (photo?: Photo) => void;
  /** The photo may be of the member. */
  canTurn?: boolean;
}

export function CameraWindow({ isVisible, onEnd, canTurn = false }: CameraWindowProps) {
  const { cameraRef, ready, preview, cleanPreview, takePicture, resizePreview } = useCamera();
  const [facing, setFacing] = useState<'back' | 'front'>('back');
  const { top } = useSafeAreaInsets();
  const taken = preview ? 'Foto tirada' : undefined;
  const live = useLiveRegion(taken);

  function end(photo?: Photo) {
    cleanPreview();
    onEnd(photo);
  }

  const close = () => end();

  const turn = () => setFacing(facing === 'back' ? 'front' : 'back');

  function giveUp() {
    if (facing === 'front') {
      say('warning', 'Este aparelho tem uma câmera só.');
      turn();
      return;
    }
    say('warning', 'Não encontramos a câmera deste aparelho.');
    close();
  }

  async function confirm() {
    const photo = await resizePreview();
    if (photo) end(photo);
  }

  return (
    <Modal
      name="Câmera"
      isVisible={isVisible}
      modalProps={{ style: styles.page }}
      onBackdropPress={close}
    >
      <CameraPermission>
        <Camera
          active={ready && isVisible && !preview}
          facing={facing}
          onMissing={giveUp}
          ref={cameraRef}
        />
        <Spoken {...live}>{taken}</Spoken>
        {preview && (
          <Picture
            accessibilityLabel={taken}
            accessible
            source={{ uri: preview }}
            style={StyleSheet.absoluteFill}
          />
        )}
        <CameraFooter
          onCancel={cleanPreview}
          onConfirm={confirm}
          onPicture={takePicture}
          preview={Boolean(preview)}
        />
        {canTurn && !preview && (
          <View style={[styles.button, styles.turn, { top: top + space.m }]}>
            <HeaderButtonIcon color={colors.white} name="camera-rotate" onPress={turn} />
          </View>
        )}
      </CameraPermission>
      {/* Not every phone has a back key, and nothing lies beside the camera to be pressed. */}
      {!preview && (
        <View style={[styles.button, styles.close, { top: top + space.m }]}>
          <HeaderButtonIcon color={colors.white} name="close" onPress={close} />
        </View>
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { marginTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  close: { right: space.m },
  turn: { left: space.m },
  button: {
    position: 'absolute',
    padding: 10,
    borderRadius: 20,
    backgroundColor: colors.blackOpacity60,
  },
});
