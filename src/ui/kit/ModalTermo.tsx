import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Maybe } from '@/core/maybe';
import { Icon } from '../icons/Icon';
import { hitSlop, TextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { useTextScale } from '../useTextScale';
import { HTML } from './HTML';
import { useIsHeld } from './hold';
import { Modal } from './Modal';
import { ModalScroll } from './ModalScroll';
import { Touchable } from './Touchable';

export interface ModalTermoProps {
  visible: boolean;
  onClose?: () => unknown;
  /** The term's text, as HTML. */
  termo?: Maybe<string>;
  titulo?: Maybe<string>;
  /** Whose it is, or whom it lets in: the dialog hides the row that was pressed. */
  nome?: Maybe<string>;
  subtitulo?: Maybe<string>;
  headerComponent?: ReactNode;
  /** Consent controls and buttons, under the text. */
  children?: ReactNode;
  showCloseButton?: boolean;
  onModalHide?: () => void;
}

/** Stands in place of a term that came without its text, where nobody can accept it then. */
export const SEM_TEXTO =
  'Não foi possível carregar o texto deste termo, e sem ele não há como aceitar. Tente novamente mais tarde.';

/** Room for the term itself, before texts are enlarged: what is comfortable, and what will do. */
const ROOM = { wanted: 280, least: 100 };

/** The box's padding, and the margins around the text. */
const FRAME = space.m * 4;

/** Shows a term to read. Only its close icon and its owner close it. */
export function ModalTermo({
  visible,
  onClose,
  termo,
  titulo,
  nome,
  subtitulo,
  headerComponent,
  children,
  showCloseButton = true,
  onModalHide,
}: ModalTermoProps) {
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const scale = useTextScale();
  const [heights, setHeights] = useState({ close: 0, heading: 0, intro: 0, controls: 0 });
  const measure =
    (part: keyof typeof heights) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setHeights((former) => ({ ...former, [part]: Math.round(layout.height) }));

  // The box grows with what stands around the term. Where the screen is too low even so, title and
  // controls scroll with it.
  const taken = Object.values(heights).reduce((sum, each) => sum + each, FRAME);
  const tall = Math.max(height * 0.7, taken + ROOM.wanted * scale);
  const isCramped = taken + ROOM.least * scale > height * 0.9 - top - bottom;

  const heading = (
    <View onLayout={measure('heading')}>
      {titulo ? (
        <Text accessibilityRole="header" look="title">
          {titulo}
        </Text>
      ) : null}
      {nome ? (
        <Text look="strong" style={styles.name}>
          {nome}
        </Text>
      ) : null}
      {subtitulo ? (
        <Text color={colors.grayLight} look="note" style={styles.subtitle}>
          {subtitulo}
        </Text>
      ) : null}
    </View>
  );
  const controls = <View onLayout={measure('controls')}>{children}</View>;

  return (
    <Modal
      dismissible={false}
      isVisible={visible}
      modalProps={{ onModalHide }}
      name={titulo || 'Termo'}
      type="center"
    >
      <View style={[styles.box, { height: tall }]}>
        <View onLayout={measure('close')}>
          {showCloseButton && <CloseIcon onPress={onClose} />}
        </View>
        {!isCramped && heading}
        <ModalScroll
          contentContainerStyle={styles.body}
          style={[styles.scroll, !isCramped && styles.between]}
        >
          {isCramped && heading}
          {headerComponent ? <View onLayout={measure('intro')}>{headerComponent}</View> : null}
          <View style={styles.text}>
            {termo ? (
              <HTML baseFontStyle={termStyle} source={{ html: termo }} tagPWithMargin />
            ) : null}
          </View>
          {isCramped && controls}
        </ModalScroll>
        {!isCramped && controls}
      </View>
    </Modal>
  );
}

function CloseIcon({ onPress }: { onPress: ModalTermoProps['onClose'] }) {
  const isHeld = useIsHeld();
  return (
    <Touchable
      accessibilityLabel="Fechar"
      disabled={isHeld || !onPress}
      hitSlop={hitSlop}
      onPress={onPress}
      style={styles.close}
    >
      <Icon color={colors.green} name="close" />
    </Touchable>
  );
}

const termStyle = { ...TextStyleGuide, color: colors.grayLight, fontSize: 13 };

const styles = StyleSheet.create({
  box: { backgroundColor: colors.white, borderRadius: 16, flexShrink: 1, padding: space.m },
  close: {
    alignSelf: 'flex-start',
    marginBottom: space.m,
    paddingHorizontal: space.s,
    paddingVertical: space.m,
  },
  name: { marginTop: space.s },
  subtitle: { marginTop: space.s, opacity: 0.7 },
  scroll: { flex: 1, outlineOffset: space.xs },
  between: { marginVertical: space.m },
  // What introduces the term scrolls with it: enlarged, it would leave the term no room.
  body: { flexGrow: 1, gap: space.m },
  text: {
    backgroundColor: colors.darkWhite,
    borderRadius: 8,
    flexGrow: 1,
    padding: space.m,
  },
});
