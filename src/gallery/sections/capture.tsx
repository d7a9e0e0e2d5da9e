import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CameraDocumento, type CameraDocumentoHandle } from '@/ui/kit/CameraDocumento';
import { CameraPermission } from '@/ui/kit/CameraPermission';
import { ComandoVoz } from '@/ui/kit/ComandoVoz';
import { TabSwitch } from '@/ui/kit/TabSwitch';
import { Text } from '@/ui/Text';
import type { Section } from '../Section';
import { Stage } from '../Stage';

function Capture() {
  const camera = useRef<CameraDocumentoHandle>(null);
  const [picture, setPicture] = useState<string>();
  const [phrase, setPhrase] = useState('nada ainda');

  function show(uri: string) {
    setPicture(uri);
    camera.current?.reload();
  }

  return (
    <View style={styles.page}>
      <TabSwitch options={['Voz', 'Documento']} contentStyle={styles.content}>
        <View>
          <ComandoVoz onSpeechResults={setPhrase} />
          <Text>{`Entendido: ${phrase}`}</Text>
        </View>
        <CameraPermission style={styles.camera}>
          <CameraDocumento ref={camera} onPicture={show} />
          {picture && <Image source={{ uri: picture }} style={styles.picture} />}
        </CameraPermission>
      </TabSwitch>
    </View>
  );
}

export const Captura: Section = {
  title: 'Voz e documento',
  Content: () => (
    <Stage>
      <Capture />
    </Stage>
  ),
};

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 16 },
  content: { paddingBottom: 0 },
  camera: { backgroundColor: 'white' },
  picture: { position: 'absolute', bottom: 16, left: 16, width: 120, height: 90 },
});
