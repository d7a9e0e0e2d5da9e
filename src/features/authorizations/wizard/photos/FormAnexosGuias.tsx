import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FotoNews } from '@/forms/attachments/FotoNews';
import { type Choice, selectType } from '@/forms/attachments/getPicture';
import { ImageViewerModal } from '@/forms/attachments/ImageViewerModal';
import { ModalCamera, type ModalCameraHandle } from '@/forms/attachments/ModalCamera';
import { ModalUploadProgress } from '@/forms/attachments/ModalUploadProgress';
import { mustWaitForFile, usePicker } from '@/forms/attachments/usePicker';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Content } from '@/ui/kit/Content';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Refusal } from '@/ui/kit/Refusal';
import { colors, space } from '@/ui/theme';
import type { FotoGuia } from '../record';
import { StepIntro } from '../StepIntro';
import { StepsFooter } from '../StepsFooter';
import { GuiaPhoto } from './GuiaPhoto';
import { isInvalid } from './guidePhotos';
import { ModalInstrucaoGuia, type ModalInstrucaoGuiaHandle } from './ModalInstrucaoGuia';
import { PHOTO_NEEDED, useFormAnexoGuias } from './useFormAnexoGuias';

export function FormAnexosGuias() {
  const step = useFormAnexoGuias();
  const { anexos, loading } = step;
  const [viewed, setViewed] = useState<string>();
  const [pickFile, isPicking] = usePicker();
  const strip = useRef<ScrollView>(null);
  const hints = useRef<ModalInstrucaoGuiaHandle>(null);
  const camera = useRef<ModalCameraHandle>(null);
  const replaced = useRef<string>(undefined);

  async function askForPhoto(inPlaceOf?: string) {
    replaced.current = inPlaceOf;
    const choice = await selectType('all');
    if (choice) hints.current?.open(choice);
  }

  function attach(photo: FotoGuia, inPlaceOf?: string) {
    if (photo.uri && photo.type) step.adicionarAnexo(photo, inPlaceOf);
  }

  async function pick(choice: Choice) {
    if (choice === 'TIRAR_FOTO') return camera.current?.open();
    // Another may be asked for before this one is there.
    const inPlaceOf = replaced.current;
    await pickFile((photo) => attach(photo, inPlaceOf), 'all', choice);
  }

  const warning = step.dropsInvalid
    ? 'Identificamos fotos inválidas, apenas fotos das guias válidas serão anexadas na solicitação. Você pode tocar na foto para editar ou remover.'
    : 'Identificamos fotos inválidas. Você pode tocar na foto para editar ou remover.';

  return (
    <Content
      footer={
        <StepsFooter
          {...step.footer}
          disabled={anexos.every(isInvalid)}
          loading={loading}
          onPress={() => mustWaitForFile() || step.next()}
        />
      }
      title="Foto da Guia"
    >
      <StepIntro text={PHOTO_NEEDED} />
      <HelperMessage color={colors.darkYellow} text="Guia Corvia" />
      {anexos.some(isInvalid) && (
        <Refusal text={warning}>
          <HelperMessage text={warning} />
        </Refusal>
      )}
      <FotoNews count={anexos.length} />
      <ScrollView
        contentContainerStyle={anexos.length > 0 && styles.strip}
        horizontal
        onContentSizeChange={() => strip.current?.scrollToEnd()}
        ref={strip}
        showsHorizontalScrollIndicator={false}
        style={styles.frame}
      >
        {anexos.map((anexo, index) => (
          <GuiaPhoto
            anexo={anexo}
            key={anexo.uri}
            onRemove={step.removerAnexo}
            onReplace={askForPhoto}
            onView={setViewed}
            place={anexos.length > 1 ? index + 1 : undefined}
          />
        ))}
      </ScrollView>
      <Button
        icons={ICONS}
        label="Anexar foto"
        loading={isPicking}
        onPress={() => askForPhoto()}
        type="lightGreen"
      />

      <ModalInstrucaoGuia onConfirm={pick} ref={hints} />
      <ModalCamera onPictureTaken={(photo) => attach(photo, replaced.current)} ref={camera} />
      <ImageViewerModal
        imageUrls={viewed ? [{ url: viewed }] : []}
        isVisible={Boolean(viewed)}
        onBackdropPress={() => setViewed(undefined)}
      />
      <ModalUploadProgress isVisible={loading} progress={step.progress} />
      <Confirm
        cancelLabel="Corrigir"
        confirmLabel="Continuar"
        confirmOnHide
        isVisible={step.showConfirmFotoInvalida}
        message="As fotos inválidas serão descartadas no envio da sua solicitação, deseja corrigir ou continuar mesmo assim?"
        onCancel={() => step.setShowConfirmFotoInvalida(false)}
        onConfirm={step.goOnWithValid}
        title="Identificamos fotos inválidas"
      />
    </Content>
  );
}

const ICONS = { leftIcon: { name: 'camera', color: colors.green } } as const;

const styles = StyleSheet.create({
  frame: { flexGrow: 0 },
  strip: { gap: space.s, paddingBottom: space.m },
});
