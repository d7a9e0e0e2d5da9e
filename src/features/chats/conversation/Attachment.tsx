import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePress } from '@/core/hooks';
import { ImagemAnexo } from '@/forms/attachments/ImagemAnexo';
import { ImageViewerModal } from '@/forms/attachments/ImageViewerModal';
import { safeName } from '@/platform/fileNames';
import { Icon } from '@/ui/icons/Icon';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { fetchAttachment, pictureOf, showAttachment } from './openAttachment';
import { type MensagemData, mediaTypeOf } from './records';

/** The file of a message: a small picture to enlarge, or a name to open. */
export function Attachment({ item }: { item: MensagemData }) {
  const picture = pictureOf(item);
  return picture ? <Photo uri={picture} /> : <Document item={item} />;
}

function Photo({ uri }: { uri: string }) {
  const [viewed, setViewed] = useState<string>();
  return (
    <>
      <ImagemAnexo onPress={setViewed} source={{ uri, type: 'image' }} />
      {viewed && (
        <ImageViewerModal
          imageUrls={[{ url: viewed }]}
          isVisible
          onBackdropPress={() => setViewed(undefined)}
        />
      )}
    </>
  );
}

function Document({ item }: { item: MensagemData }) {
  const [open, isOpening] = usePress(fetchAttachment, { done: showAttachment });
  const color = item.received ? colors.white : colors.darkGray;
  const isPdf = /pdf/i.test(mediaTypeOf(item));
  return (
    <Touchable onPress={() => open(item)} style={styles.document}>
      {isOpening ? (
        <Loading color={color} style={styles.icon} />
      ) : (
        <Icon color={color} name={isPdf ? 'pdffile1' : 'file1'} size={ICON} />
      )}
      <Text color={color} numberOfLines={2} style={styles.name}>
        {item.fileName ? safeName(item.fileName) : 'Visualizar anexo'}
      </Text>
    </Touchable>
  );
}

const ICON = 30;

const styles = StyleSheet.create({
  document: { ...row, gap: space.s, minHeight: 44 },
  icon: { width: ICON },
  name: { flexShrink: 1, maxWidth: 180 },
});
