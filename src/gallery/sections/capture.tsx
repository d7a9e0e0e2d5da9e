/*
 * Opens voice input, the document camera or the face scan in a modal of its own, and shows what
 * came back on the page below the buttons. A press names the one to open, its result is stored,
 * and the modal closes. The two views of the camera's permission are also drawn directly, so they
 * can be seen whatever the device's real permission is.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { FaceScan, type FaceScanHandle } from '@/features/identity/capture/FaceScan';
import { Button } from '@/ui/kit/Button';
import { CameraDocumento, type CameraDocumentoHandle } from '@/ui/kit/CameraDocumento';
import { CameraPermission, NotAuthorized, PendingView } from '@/ui/kit/CameraPermission';
import { ComandoVoz } from '@/ui/kit/ComandoVoz';
import { Modal } from '@/ui/kit/Modal';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Example, Examples } from '../Example';

/**
 * Each name is both the value of the open state and the name given to its modal.
 */
type Name = 'ComandoVoz' | 'CameraDocumento' | 'FaceScan';

/** Each one starts to listen or to look as soon as it shows, so it waits for a press. */
export function Capture() {
  // One value instead of three flags, so two modals can't be visible together and both don't
  // compete for the camera. Undefined means that none is open.
  const [open, setOpen] = useState<Name>();
  const [phrase, setPhrase] = useState('');
  // Shared by both cameras: a face scanned after a document replaces its picture. It outlives the
  // modal, since closing resets only the open state.
  const [picture, setPicture] = useState<string>();
  const camera = useRef<CameraDocumentoHandle>(null);
  const face = useRef<FaceScanHandle>(null);

  const close = () => setOpen(undefined);
  // CameraDocumento calls this with the address itself, whereas the scan's handler first takes the
  // uri out of its result.
  function show(uri: string) {
    setPicture(uri);
    close();
  }

  return (
    <Examples>
      <Example of="ComandoVoz, CameraDocumento, FaceScan" style={styles.list}>
        <Button label="Falar" onPress={() => setOpen('ComandoVoz')} type="lightGreen" />
        <Button
          label="Fotografar um documento"
          onPress={() => setOpen('CameraDocumento')}
          type="lightGreen"
        />
        <Button label="Mostrar o rosto" onPress={() => setOpen('FaceScan')} type="lightGreen" />
        {phrase ? <Text>{`Entendido: ${phrase}`}</Text> : null}
        {picture && <Image resizeMode="contain" source={{ uri: picture }} style={styles.picture} />}
      </Example>
      <Example of="CameraPermission · NotAuthorized" style={styles.camera}>
        <NotAuthorized />
      </Example>
      <Example of="CameraPermission · PendingView" style={styles.camera}>
        <PendingView />
      </Example>

      <Modal
        isVisible={open === 'ComandoVoz'}
        name="ComandoVoz"
        onBackdropPress={close}
        type="center"
      >
        <View style={styles.panel}>
          <ComandoVoz
            onSpeechResults={(text) => {
              setPhrase(text);
              close();
            }}
          />
        </View>
      </Modal>
      <Modal isVisible={open === 'CameraDocumento'} name="CameraDocumento" onBackdropPress={close}>
        <CameraPermission style={styles.white}>
          <CameraDocumento onPicture={show} ref={camera} />
        </CameraPermission>
      </Modal>
      <Modal
        isVisible={open === 'FaceScan'}
        name="FaceScan"
        onBackdropPress={close}
        type="fullscreenBorder"
      >
        <CameraPermission>
          <FaceScan onScan={async ({ uri }) => show(uri)} ref={face} />
        </CameraPermission>
      </Modal>
    </Examples>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.s },
  picture: { height: 200 },
  camera: { height: 160, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.black },
  panel: { borderRadius: 16, backgroundColor: colors.white },
  white: { paddingTop: space.m, backgroundColor: colors.white },
});
