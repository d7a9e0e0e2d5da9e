import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { InformationCard } from '@/features/identity';
import type { Choice } from '@/forms/attachments/getPicture';
import { images } from '@/ui/images';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { afterDialog } from '@/ui/kit/dialogs';
import { Modal } from '@/ui/kit/Modal';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

export interface ModalInstrucaoGuiaHandle {
  open(choice: Choice): void;
}

interface ModalInstrucaoGuiaProps {
  /** Its button was pressed, and it has gone. */
  onConfirm: (choice: Choice) => void;
  ref?: Ref<ModalInstrucaoGuiaHandle>;
}

const TITLE = 'Foto da Guia';

const HINTS = [
  'Enquadre a guia na câmera do celular',
  'Mantenha a guia de forma que seja possível a leitura',
  'Evite flash e sombras no documento',
];

const LABELS: Record<Choice, string> = {
  TIRAR_FOTO: 'Abrir câmera',
  SELECIONAR_IMAGEM: 'Selecionar imagem',
  SELECIONAR_ARQUIVO: 'Selecionar arquivo',
};

/** How to photograph a guide so that it can be read. It comes before every photo. */
export function ModalInstrucaoGuia({ onConfirm, ref }: ModalInstrucaoGuiaProps) {
  const { bottom } = useSafeAreaInsets();
  const [choice, setChoice] = useState<Choice>();

  useImperativeHandle(ref, () => ({ open: setChoice }));

  const close = () => setChoice(undefined);

  function confirm() {
    close();
    afterDialog(() => choice && onConfirm(choice));
  }

  return (
    <Modal
      isVisible={Boolean(choice)}
      modalProps={{ style: styles.page }}
      name={TITLE}
      onBackdropPress={close}
    >
      <Content
        footer={
          <View style={[styles.footer, { paddingBottom: space.m + bottom }]}>
            <Button label={choice && LABELS[choice]} onPress={confirm} type="green" />
          </View>
        }
        onBackPress={close}
        title={TITLE}
      >
        <Text look="lead" style={styles.lead}>
          Siga as dicas para o envio correto e para você ter o retorno mais rápido
        </Text>
        <Image accessible={false} source={images.fotoGuia} style={styles.picture} />
        {HINTS.map((hint) => (
          <InformationCard key={hint} text={hint} />
        ))}
      </Content>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { marginTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  lead: { textAlign: 'center' },
  picture: { alignSelf: 'center', marginVertical: space.m },
  footer: { backgroundColor: colors.white, padding: space.m },
});
