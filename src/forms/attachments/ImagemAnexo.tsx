import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePress } from '@/core/hooks';
import { Icon } from '@/ui/icons/Icon';
import { Confirm } from '@/ui/kit/Confirm';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { ArquivoAnexo } from './arquivoAnexo';
import { fetchPdf, isPdf, nameInAddress, showPdf } from './openPdf';

export interface ImagemAnexoProps {
  source: string | ArquivoAnexo;
  /** Receives the address. Without it a press does nothing. */
  onPress?: (uri: string) => void;
  /** Called after the member has confirmed; without it the file cannot be removed. */
  onPressDelete?: (anexo: ArquivoAnexo) => void;
  /** Whether a PDF opens in the phone's viewer in place of `onPress`. */
  openPDFInApp?: boolean;
  /** What screen readers call it, where there is more to say than that it is attached. */
  label?: string;
  /** Its place among several, which tells them apart for screen readers. */
  place?: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  children?: ReactNode;
}

const MISSING = 'Foto indisponível';

/** An attachment as a small picture. */
export function ImagemAnexo({
  source,
  onPress,
  onPressDelete,
  openPDFInApp = true,
  label,
  place,
  style,
  imageStyle,
  children,
}: ImagemAnexoProps) {
  const anexo = typeof source === 'string' ? { uri: source } : source;
  const isDocument = isPdf(anexo);
  const name = anexo.name || nameInAddress(anexo.uri);
  const [open, isOpening] = usePress(fetchPdf, { done: showPdf });
  const [failedUri, setFailedUri] = useState<string>();
  const isMissing = failedUri === anexo.uri;
  const photoName = isMissing ? MISSING : 'Foto anexada';

  function press() {
    if (!anexo.uri || !onPress) return;
    if (isDocument && openPDFInApp) void open(anexo);
    else onPress(anexo.uri);
  }

  return (
    <View style={[ModalFotosStyles.thumbnail, style]}>
      <Touchable
        accessibilityLabel={
          isDocument && !label
            ? `Documento ${name ?? 'anexado'}`
            : withPlace(label ?? photoName, place)
        }
        accessibilityRole={onPress ? 'button' : 'image'}
        disabled={!onPress}
        onPress={press}
        style={[ModalFotosStyles.picture, imageStyle]}
      >
        {isDocument ? (
          <Document isOpening={isOpening} name={name} />
        ) : (
          <>
            <View aria-hidden style={styles.underPhoto}>
              {isMissing ? (
                <Text look="footnote" maxFontSizeMultiplier={1.3} style={styles.missing}>
                  {MISSING}
                </Text>
              ) : (
                <Loading />
              )}
            </View>
            <Picture
              onError={() => setFailedUri(anexo.uri)}
              onLoad={() => setFailedUri(undefined)}
              source={anexo}
              style={StyleSheet.absoluteFill}
            />
          </>
        )}
        {children}
      </Touchable>
      {onPressDelete && <RemoveBadge onRemove={() => onPressDelete(anexo)} place={place} />}
    </View>
  );
}

function Document({ isOpening, name }: { isOpening: boolean; name?: string }) {
  return (
    <>
      <View style={styles.document}>
        {isOpening ? <Loading /> : <Icon color={colors.gray} name="file" size={26} />}
      </View>
      <View style={styles.name}>
        <Text
          color={colors.white}
          maxFontSizeMultiplier={1.3}
          numberOfLines={2}
          size={10}
          style={styles.nameText}
        >
          {name}
        </Text>
      </View>
    </>
  );
}

const withPlace = (name: string, place: number | undefined) => (place ? `${name} ${place}` : name);

function RemoveBadge({ onRemove, place }: { onRemove: () => void; place?: number }) {
  const [asks, setAsks] = useState(false);
  return (
    <>
      <Touchable
        accessibilityLabel={withPlace('Remover foto', place)}
        hitSlop={REMOVE_SLOP}
        onPress={() => setAsks(true)}
        style={ModalFotosStyles.remove}
      >
        <Icon color={colors.white} name="close" size={14} />
      </Touchable>
      <Confirm
        confirmLabel="Sim, remover"
        confirmOnHide
        confirmType="destructive"
        isVisible={asks}
        message="Você deseja realmente remover essa foto?"
        onCancel={() => setAsks(false)}
        onConfirm={onRemove}
        title="Remover foto"
      />
    </>
  );
}

const SIZE = 100;
const REMOVE = 20;
const INSET = 4;

/** Stays inside the picture: beyond it the strip cuts it off, and the next picture begins. */
const inwards = TOUCH_SIZE - REMOVE - INSET;
const REMOVE_SLOP = { top: INSET, right: INSET, bottom: inwards, left: inwards };

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

export const ModalFotosStyles = StyleSheet.create({
  thumbnail: { width: SIZE, height: SIZE },
  picture: { flex: 1, borderRadius: 8, backgroundColor: colors.lightGray, overflow: 'hidden' },
  remove: {
    ...centred,
    position: 'absolute',
    top: INSET,
    right: INSET,
    width: REMOVE,
    height: REMOVE,
    borderRadius: REMOVE / 2,
    backgroundColor: colors.black,
  },
});

const styles = StyleSheet.create({
  underPhoto: { ...StyleSheet.absoluteFill, ...centred },
  missing: { textAlign: 'center' },
  document: { ...centred, height: '65%' },
  name: {
    ...centred,
    height: '35%',
    paddingHorizontal: space.xs,
    backgroundColor: colors.blackOpacity60,
  },
  nameText: { lineHeight: 13, textAlign: 'center' },
});
