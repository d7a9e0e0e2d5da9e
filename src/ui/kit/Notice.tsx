import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { Modal, type ModalProps } from './Modal';
import { ModalScroll } from './ModalScroll';

/** Of a dialog that comes by itself. Its owner says when, and hides it for good in `onClose`. */
export interface PopupProps {
  isVisible: boolean;
  onClose: () => void;
}

export interface NoticeProps {
  isVisible: boolean;
  /** The backdrop or the back key was pressed. Without it they do nothing. */
  onDismiss?: () => void;
  mayLeave?: ModalProps['mayLeave'];
  /** It has finished closing. */
  onModalHide?: () => void;
  picture?: ReactNode;
  title?: Maybe<string>;
  /** For screen readers, where the children bring the title. */
  name?: Maybe<string>;
  children?: ReactNode;
  /** The answers, one under the other. They stay in reach while the rest scrolls. */
  footer: ReactNode;
  /** The answers come at the end of the scroll, for what must have been read before. */
  readFirst?: boolean;
  minHeight?: number;
}

/** A centred dialog that tells the member something they did not ask for. */
export function Notice({
  isVisible,
  onDismiss,
  mayLeave,
  onModalHide,
  picture,
  title,
  name = title,
  children,
  footer,
  readFirst,
  minHeight,
}: NoticeProps) {
  const answers = <View style={styles.footer}>{footer}</View>;

  return (
    <Modal
      name={name || 'Aviso'}
      isVisible={isVisible}
      mayLeave={mayLeave}
      modalProps={{ onModalHide }}
      onBackdropPress={onDismiss}
      type="center"
    >
      <View style={[styles.box, { minHeight }]}>
        <ModalScroll bounces={false} persistentScrollbar>
          <View style={styles.content}>
            {picture && <View style={styles.picture}>{picture}</View>}
            {title ? (
              <Text accessibilityRole="header" look="title" style={styles.title}>
                {title}
              </Text>
            ) : null}
            {children}
          </View>
          {readFirst && answers}
        </ModalScroll>
        {!readFirst && answers}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.white, borderRadius: 16, flexShrink: 1, overflow: 'hidden' },
  content: { gap: space.m, padding: space.l, paddingBottom: 0 },
  picture: { alignItems: 'center' },
  title: { textAlign: 'center' },
  footer: { gap: space.s, padding: space.l, paddingTop: space.m },
});
