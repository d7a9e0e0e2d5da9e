import { StyleSheet, View } from 'react-native';
import { ImagemAnexo } from '@/forms/attachments/ImagemAnexo';
import { svgIcons } from '@/ui/icons/svgIcons';
import { colors } from '@/ui/theme';
import type { FotoGuia } from '../record';
import { isUnread, isValid } from './guidePhotos';

interface GuiaPhotoProps {
  anexo: FotoGuia;
  place: number | undefined;
  onView: (uri: string) => void;
  onReplace: (uri: string) => void;
  onRemove: (anexo: FotoGuia) => void;
}

/** A photo of the guide with the verdict of its reading. */
export function GuiaPhoto({ anexo, place, onView, onReplace, onRemove }: GuiaPhotoProps) {
  if (isUnread(anexo))
    return <ImagemAnexo onPress={onView} onPressDelete={onRemove} place={place} source={anexo} />;

  if (isValid(anexo))
    return (
      <ImagemAnexo
        imageStyle={styles.valid}
        label="Foto válida"
        onPress={onView}
        onPressDelete={onRemove}
        place={place}
        source={anexo}
      >
        <View style={styles.verdict}>
          <svgIcons.IconOk {...MARK} />
        </View>
      </ImagemAnexo>
    );

  return (
    <ImagemAnexo
      imageStyle={styles.invalid}
      label="Substituir foto inválida"
      onPress={onReplace}
      onPressDelete={onRemove}
      openPDFInApp={false}
      place={place}
      source={anexo}
    >
      <View style={styles.verdict}>
        <svgIcons.IconError {...MARK} />
      </View>
    </ImagemAnexo>
  );
}

const MARK = { width: 36, height: 36 };

const styles = StyleSheet.create({
  valid: { borderColor: colors.limeGreen, borderWidth: 2 },
  invalid: { borderColor: colors.darkRed, borderWidth: 2 },
  verdict: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
