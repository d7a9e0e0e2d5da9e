import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { say } from '@/core/say';
import type { PickedFile } from '@/forms/attachments/getPicture';
import { ImageViewerModal } from '@/forms/attachments/ImageViewerModal';
import { files } from '@/platform/files';
import { Icon } from '@/ui/icons/Icon';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { VideoViewerModal } from '@/ui/kit/VideoViewerModal';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

const PICTURES = ['JPEG', 'JPG', 'PNG'];
const FILMS = ['MP4', 'MPEG', 'MP3'];

interface AttachmentProps {
  anexo: PickedFile;
  clearAnexo: () => void;
}

/** The file that goes with the next message. */
export function ChatMonitoramentoAttachment({ anexo, clearAnexo }: AttachmentProps) {
  const { uri, name, type } = anexo;
  const [isViewed, setViewed] = useState(false);
  const label = (type.split('/')[1] ?? '').toUpperCase();
  const isPicture = PICTURES.includes(label);
  const isFilm = FILMS.includes(label);

  function view() {
    if (isPicture || isFilm) return setViewed(true);
    files.open(uri).catch(() => {
      const missing = `Seu dispositivo não tem um App associado para arquivos do tipo ${label}.`;
      say('error', `${missing} Instale um App apropriado e tente novamente.`);
    });
  }

  return (
    <View style={styles.preview}>
      <Touchable accessibilityLabel={`Ver ${name}`} onPress={view} style={styles.file}>
        {isPicture ? (
          <Image source={{ uri }} style={styles.picture} />
        ) : isFilm ? (
          <svgIcons.Mp4Svg height={SIZE} width={SIZE} />
        ) : (
          <svgIcons.PdfSvg height={SIZE} width={SIZE} />
        )}
        <View style={flex}>
          <Text look="detail" numberOfLines={1}>
            {name}
          </Text>
          <Text look="caption">{label}</Text>
        </View>
      </Touchable>
      <Touchable
        accessibilityLabel="Remover anexo"
        hitSlop={slopAround(BADGE)}
        onPress={clearAnexo}
        style={styles.remove}
      >
        <Icon color={colors.white} name="close" size={12} />
      </Touchable>
      {isPicture && (
        <ImageViewerModal
          imageUrls={isViewed ? [{ url: uri }] : []}
          isVisible={isViewed}
          onBackdropPress={() => setViewed(false)}
        />
      )}
      {isFilm && <VideoViewerModal isVisible={isViewed} setIsVisible={setViewed} uri={uri} />}
    </View>
  );
}

const SIZE = 45;
const BADGE = 22;

const styles = StyleSheet.create({
  preview: { marginHorizontal: space.m, marginBottom: space.s },
  file: {
    ...row,
    backgroundColor: colors.lightGray,
    borderRadius: 8,
    gap: space.s,
    padding: space.s,
    paddingRight: space.xl,
  },
  picture: { borderRadius: 8, height: SIZE, width: SIZE },
  remove: {
    alignItems: 'center',
    backgroundColor: colors.grayLight,
    borderRadius: BADGE,
    height: BADGE,
    justifyContent: 'center',
    position: 'absolute',
    right: -BADGE / 4,
    top: -BADGE / 4,
    width: BADGE,
  },
});
