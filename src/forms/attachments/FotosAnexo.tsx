import {
  type Ref,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { say } from '@/core/say';
import { appEvents } from '@/platform/appEvents';
import { storage } from '@/platform/storage';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { Touchable } from '@/ui/kit/Touchable';
import { colors, space } from '@/ui/theme';
import { useDrafted } from '../draft';
import { useComplaint } from '../useComplaint';
import type { ArquivoAnexo } from './arquivoAnexo';
import { FotoNews } from './FotoNews';
import { type Choice, type PickerKind, selectType } from './getPicture';
import { ImagemAnexo, ModalFotosStyles } from './ImagemAnexo';
import { ImageViewerModal } from './ImageViewerModal';
import { ModalCamera, type ModalCameraHandle } from './ModalCamera';
import { ModalOrientacoes } from './ModalOrientacoes';
import { STORAGE_IGNORE_ORIENTACOES } from './photoGuidance';
import { mustWaitForFile, usePicker } from './usePicker';

export interface FotosAnexoHandle {
  /** Whether there is something to send; tells the member when there isn't. */
  validate(): boolean;
  /** The addresses of the added files. */
  listUpload: string[];
  listUploadFile: ArquivoAnexo[];
}

export interface FotosAnexoProps {
  type?: PickerKind;
  /** The most files that may be added; 0: any number. */
  max?: number;
  /** Shown first, for good. */
  initial?: (string | ArquivoAnexo)[];
  /** What counts as added from the start. */
  initialListUpload?: ArquivoAnexo[];
  /** The addresses of added files that the back end has by now: they can't be taken back. */
  arrived?: string[];
  readOnly?: boolean;
  label?: string;
  /** Once there is a file, a tile beside it takes the place of the button. */
  showImageButton?: boolean;
  /** Tells how to take a good photo first, unless the member has seen enough of it. */
  showOrientacoes?: boolean;
  textOrientacoes?: string;
  /** Takes photos inside the app. */
  modalInApp?: boolean;
  /** Hears the addresses of the added files, at first and after every change. */
  onChange?: (uris: string[]) => void;
  /** The added files are kept there, and not here: `draft={partOf(draft, 'fotos')}`. */
  draft?: { data: ArquivoAnexo[]; put(change: (now: ArquivoAnexo[]) => ArquivoAnexo[]): void };
  ref?: Ref<FotosAnexoHandle>;
}

/** The attachments of a form, in a row that grows. */
export function FotosAnexo({
  type = 'all',
  max = 0,
  initial = [],
  initialListUpload = [],
  arrived = [],
  readOnly = false,
  label = 'ADICIONAR FOTO',
  showImageButton = false,
  showOrientacoes = false,
  textOrientacoes,
  modalInApp = false,
  onChange,
  draft,
  ref,
}: FotosAnexoProps) {
  const [anexos, setAnexos] = useDrafted(draft, initialListUpload);
  const [viewed, setViewed] = useState<string>();
  const [choice, setChoice] = useState<Choice>();
  const [showsGuidance, setShowsGuidance] = useState(false);
  const [pickFile, isPicking] = usePicker();
  const camera = useRef<ModalCameraHandle>(null);
  const strip = useRef<ScrollView>(null);
  const complain = useComplaint();

  const uris = anexos.map(({ uri }) => uri);
  const tell = useEffectEvent(() => onChange?.(uris));
  // Before anything can be pressed, which would go without the new file.
  // biome-ignore lint/correctness/useExhaustiveDependencies: told of every change of the list
  useLayoutEffect(() => tell(), [uris.join()]);

  useImperativeHandle(ref, () => ({
    validate() {
      if (mustWaitForFile()) return false;
      complain(anexos.length === 0 ? 'Adicione ao menos uma foto para enviar' : undefined);
      return anexos.length > 0;
    },
    listUpload: uris,
    listUploadFile: anexos,
  }));

  function attach({ uri, name, type: mediaType }: ArquivoAnexo) {
    if (!uri || !mediaType) return;
    setAnexos((list) =>
      list.some((anexo) => anexo.uri === uri) ? list : [...list, { uri, name, type: mediaType }],
    );
  }

  async function pick(chosen?: Choice) {
    if (modalInApp && chosen === 'TIRAR_FOTO') return camera.current?.open();
    await pickFile(attach, type, chosen);
  }

  async function add() {
    appEvents.hideKeyboard();
    complain();
    if (max > 0 && anexos.length >= max) {
      say('warning', `Limite máximo de ${max} imagens.`);
      return;
    }
    const chosen = await selectType(type);
    if (!chosen) return;
    if (showOrientacoes && !(await storage.get(STORAGE_IGNORE_ORIENTACOES))) {
      setChoice(chosen);
      setShowsGuidance(true);
    } else {
      await pick(chosen);
    }
  }

  const remove = ({ uri }: ArquivoAnexo) =>
    setAnexos((list) => list.filter((anexo) => anexo.uri !== uri));

  const press = () => void add().catch(leaveList);
  const showsTile = showImageButton && anexos.length > 0;
  const count = initial.length + anexos.length;
  const isEmpty = count === 0;
  const placeOf = (index: number) => (count > 1 ? index + 1 : undefined);

  return (
    <View>
      <FotoNews count={count} />
      <ScrollView
        contentContainerStyle={!isEmpty && styles.strip}
        horizontal
        keyboardShouldPersistTaps="always"
        onContentSizeChange={() => strip.current?.scrollToEnd()}
        ref={strip}
        showsHorizontalScrollIndicator={false}
      >
        {initial.map((source, index) => (
          <ImagemAnexo
            key={typeof source === 'string' ? source : source.uri}
            onPress={setViewed}
            place={placeOf(index)}
            source={source}
          />
        ))}
        {anexos.map((anexo, index) => (
          <ImagemAnexo
            key={anexo.uri}
            onPress={setViewed}
            onPressDelete={anexo.uploaded || arrived.includes(anexo.uri) ? undefined : remove}
            place={placeOf(initial.length + index)}
            source={anexo}
          />
        ))}
        {showsTile && !readOnly && (
          <Touchable accessibilityLabel={label} onPress={press} style={styles.tile}>
            <Icon color={colors.gray} name="camera" size={35} />
          </Touchable>
        )}
      </ScrollView>
      {!showsTile && !readOnly && (
        <Button
          icons={buttonIcons}
          label={label}
          loading={isPicking}
          onPress={press}
          type="lightGreen"
        />
      )}
      <ImageViewerModal
        imageUrls={viewed ? [{ url: viewed }] : []}
        isVisible={Boolean(viewed)}
        onBackdropPress={() => setViewed(undefined)}
      />
      {showOrientacoes && (
        <ModalOrientacoes
          isVisible={showsGuidance}
          onCancel={() => setShowsGuidance(false)}
          onConfirm={() => pick(choice)}
          text={textOrientacoes}
        />
      )}
      {modalInApp && <ModalCamera onPictureTaken={attach} ref={camera} />}
    </View>
  );
}

/** A pick that fails leaves the list as it was. */
function leaveList() {}

const buttonIcons = { leftIcon: { name: 'camera', color: colors.green } } as const;

const styles = StyleSheet.create({
  strip: { gap: space.s, paddingBottom: space.m },
  tile: {
    ...ModalFotosStyles.thumbnail,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.lightGray,
  },
});
