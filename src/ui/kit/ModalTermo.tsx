import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Icon } from '../icons/Icon';
import { hitSlop, TextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { HTML } from './HTML';
import { Modal } from './Modal';
import { Touchable } from './Touchable';

export interface ModalTermoProps {
  visible: boolean;
  onClose?: () => void;
  /** The term's text, as HTML. */
  termo?: Maybe<string>;
  titulo?: Maybe<string>;
  subtitulo?: Maybe<string>;
  headerComponent?: ReactNode;
  /** Consent controls and buttons, under the text. */
  children?: ReactNode;
  showCloseButton?: boolean;
  onModalHide?: () => void;
}

/** Low screens give more of their height: enlarged texts would leave two lines of the term. */
const ROOM_TO_READ = 560;

/** Shows a term to read. Only its close icon and its owner close it. */
export function ModalTermo({
  visible,
  onClose,
  termo,
  titulo,
  subtitulo,
  headerComponent,
  children,
  showCloseButton = true,
  onModalHide,
}: ModalTermoProps) {
  const { height } = useWindowDimensions();

  const tall = Math.max(height * 0.7, Math.min(height * 0.9, ROOM_TO_READ));

  return (
    <Modal dismissible={false} isVisible={visible} modalProps={{ onModalHide }} type="center">
      <View style={[styles.box, { height: tall }]}>
        {showCloseButton && (
          <Touchable
            accessibilityLabel="Fechar"
            hitSlop={hitSlop}
            onPress={onClose}
            style={styles.close}
          >
            <Icon color={colors.green} name="close" />
          </Touchable>
        )}
        {titulo ? (
          <Text accessibilityRole="header" look="title">
            {titulo}
          </Text>
        ) : null}
        {subtitulo ? (
          <Text color={colors.grayLight} look="note" style={styles.subtitle}>
            {subtitulo}
          </Text>
        ) : null}
        <ScrollView contentContainerStyle={styles.body} style={styles.scroll}>
          {headerComponent}
          <View style={styles.text}>
            {termo ? (
              <HTML baseFontStyle={termStyle} source={{ html: termo }} tagPWithMargin />
            ) : null}
          </View>
        </ScrollView>
        {children}
      </View>
    </Modal>
  );
}

const termStyle = { ...TextStyleGuide, color: colors.grayLight, fontSize: 13 };

const styles = StyleSheet.create({
  box: { backgroundColor: colors.white, borderRadius: 16, padding: space.m },
  close: {
    alignSelf: 'flex-start',
    marginBottom: space.m,
    paddingHorizontal: space.s,
    paddingVertical: space.m,
  },
  subtitle: { marginTop: space.s, opacity: 0.7 },
  scroll: { flex: 1, marginVertical: space.m },
  // What introduces the term scrolls with it: enlarged, it would leave the term no room.
  body: { flexGrow: 1, gap: space.m },
  text: {
    backgroundColor: colors.darkWhite,
    borderRadius: 8,
    flexGrow: 1,
    padding: space.m,
  },
});
