import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { alerts } from '@/platform/alerts';
import { Link } from '@/ui/kit/Link';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';
import { TitleStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { ArquivoAnexo } from './arquivoAnexo';
import { FotoNews } from './FotoNews';
import { ImagemAnexo } from './ImagemAnexo';
import { ImageViewerModal } from './ImageViewerModal';

/** A field that documents are asked for in. */
interface CampoDocumento {
  descricao?: Maybe<string>;
  /** The kinds of document it takes. */
  documentos?: unknown[];
}

interface Documento {
  descricao?: Maybe<string>;
  fotos?: ArquivoAnexo[];
}

interface ModalFotosDocumentoProps<Campo, Doc> {
  visible: boolean;
  onClose: () => void;
  campo?: Campo;
  documento?: Doc;
  onPressAdd: (documento: Doc) => void;
  /** Gives what removes one of the document's photos. */
  onPressDelete: (documento: Doc) => (foto: ArquivoAnexo) => void;
  onPressAlterarDocumento: (documento: Doc, campo: Campo) => void;
  /** The most photos of one document. */
  max?: number;
  /** False: `title` heads the sheet in place of the field's name. */
  showDocumentoList?: boolean;
  title?: string;
}

/** The photos of one document. */
export function ModalFotosDocumento<Campo extends CampoDocumento, Doc extends Documento>({
  visible,
  onClose,
  campo,
  documento,
  onPressAdd,
  onPressDelete,
  onPressAlterarDocumento,
  max,
  showDocumentoList = true,
  title,
}: ModalFotosDocumentoProps<Campo, Doc>) {
  const [viewed, setViewed] = useState<string>();
  const fotos = documento?.fotos ?? [];
  const header = (!showDocumentoList && title) || campo?.descricao;

  async function change() {
    if (!documento || !campo) return;
    const answer = await alerts.show({
      title: 'Enviar outro tipo de documento',
      message: 'As fotos anexadas neste documento serão perdidas',
      buttons: [{ text: 'Cancelar', style: 'cancel' }, { text: 'Ok' }],
    });
    if (answer === 1) onPressAlterarDocumento(documento, campo);
  }

  return (
    <ModalBottom
      header={{ label: header ?? undefined }}
      modal={{ isVisible: visible, onBackdropPress: onClose }}
    >
      {documento?.descricao !== header && (
        <Text style={TitleStyleGuide}>{documento?.descricao}</Text>
      )}
      <FotoNews count={fotos.length} />
      <ScrollView contentContainerStyle={styles.strip} horizontal>
        {documento &&
          fotos.map((foto, index) => (
            <ImagemAnexo
              key={foto.uri}
              onPress={setViewed}
              onPressDelete={foto.uploaded ? undefined : onPressDelete(documento)}
              place={fotos.length > 1 ? index + 1 : undefined}
              source={foto}
            />
          ))}
      </ScrollView>
      {documento && (max === undefined || fotos.length < max) && (
        <ModalBottomOption
          border={false}
          label="Adicionar outra foto"
          onPress={() => onPressAdd(documento)}
        />
      )}
      {(campo?.documentos?.length ?? 0) > 1 && !fotos.some(({ uploaded }) => uploaded) && (
        <Link
          config={linkConfig}
          label="Enviar outro tipo de documento"
          onPress={change}
          style={styles.link}
        />
      )}
      <ImageViewerModal
        imageUrls={viewed ? [{ url: viewed }] : []}
        isVisible={Boolean(viewed)}
        onBackdropPress={() => setViewed(undefined)}
      />
    </ModalBottom>
  );
}

const linkConfig = { color: colors.green, size: 15 };

const styles = StyleSheet.create({
  strip: { gap: space.s, paddingVertical: space.m },
  link: { paddingVertical: space.m, borderTopWidth: 1, borderTopColor: colors.lightGray },
});
