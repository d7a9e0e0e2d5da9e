import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import { positionWhileMemberStays } from '@/core/location';
import { useNavigation } from '@/core/navigation';
import { haptics } from '@/platform/haptics';
import { svgIcons } from '@/ui/icons/svgIcons';
import { CameraDocumento, type CameraDocumentoHandle } from '@/ui/kit/CameraDocumento';
import { CameraPermission } from '@/ui/kit/CameraPermission';
import { Content } from '@/ui/kit/Content';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { HoldScreen } from '@/ui/kit/HoldScreen';
import { useGoBack } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import { cadastroDocumento } from '../services';
import { DocumentoRecusado, type RefusalBody } from './DocumentoRecusado';
import { PreviewFotoDocumento } from './PreviewFotoDocumento';
import { TudoCerto } from './TudoCerto';
import { useNextStep } from './useNextStep';

/** Photos of a document: its front, then its back, each judged by the member. */
export function FotoDocumento() {
  const camera = useRef<CameraDocumentoHandle>(null);
  const navigation = useNavigation();
  const goBack = useGoBack();
  const goOn = useNextStep();
  const [frente, setFrente] = useState<string>();
  const [foto, setFoto] = useState<string>();
  const [isAccepted, setAccepted] = useState(false);
  const [refusal, setRefusal] = useState<RefusalBody>();

  const [send, isSending] = usePress(sendDocument, {
    done() {
      haptics.success();
      setAccepted(true);
    },
    failed({ body }) {
      haptics.error();
      setFoto(undefined);
      setRefusal(Object(body));
      return true;
    },
  });

  function takeAnother() {
    setFoto(undefined);
    camera.current?.reload();
  }

  function startOver() {
    setFrente(undefined);
    takeAnother();
  }

  function approve(legible: string) {
    if (frente) return send(frente, legible);
    setFrente(legible);
    takeAnother();
  }

  function proceed() {
    goOn();
    // Whoever comes back photographs the document anew.
    const stop = navigation.addListener('focus', () => {
      stop();
      startOver();
    });
  }

  return (
    <View style={flex}>
      <Content title={frente ? 'Verso do documento' : 'Frente do documento'}>
        <SideHint lado={frente ? 'verso' : 'frente'} />
        <HelperMessage
          color={colors.darkYellow}
          text="Posicione o seu documento dobrado (fechado)"
        />
        <CameraPermission style={styles.camera}>
          <CameraDocumento onPicture={setFoto} ref={camera} />
        </CameraPermission>
      </Content>
      {foto && (
        <PreviewFotoDocumento
          loading={isSending}
          // While it is sent, the page says so, and the photo stays in view.
          onCancel={isSending ? goBack : takeAnother}
          onConfirm={() => approve(foto)}
          uri={foto}
        />
      )}
      <HoldScreen isSending when={isSending} />
      <TudoCerto
        isVisible={isAccepted}
        label="Próximo"
        next={proceed}
        onClose={() => setAccepted(false)}
        picture={<svgIcons.IconUserDocOk height={75} width={75} />}
        text="Agora, precisamos fazer o reconhecimento facial. Não se preocupe, é rápido!"
      />
      <DocumentoRecusado
        onClose={() => {
          setRefusal(undefined);
          startOver();
        }}
        refusal={refusal}
      />
    </View>
  );
}

const SideHint = ({ lado }: { lado: 'frente' | 'verso' }) => (
  <Text style={styles.instruction}>
    {lado === 'frente' ? 'Posicione apenas a ' : 'Agora posicione apenas o '}
    <Text look="strong" weight="bold">
      {lado.toUpperCase()}
    </Text>{' '}
    do seu documento dobrado na área marcada e tire uma foto ou escolha da galeria.
  </Text>
);

const sendDocument = async (frente: string, verso: string) =>
  cadastroDocumento(frente, verso, await positionWhileMemberStays());

const styles = StyleSheet.create({
  instruction: { marginBottom: space.m },
  // It stands in the page, which scrolls on small phones; only the camera's own window is dark.
  camera: {
    backgroundColor: colors.white,
    borderRadius: 16,
    flex: 0,
    flexGrow: 1,
    minHeight: 200,
    overflow: 'hidden',
  },
});
