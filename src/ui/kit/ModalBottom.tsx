import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, fonts, paddingModal, space } from '../theme';
import { useIsHeld, waiting } from './hold';
import { Link } from './Link';
import { Modal, type ModalProps } from './Modal';
import { ModalBottomHeader, type ModalBottomHeaderProps } from './ModalBottomHeader';
import { ModalScroll } from './ModalScroll';

export interface ModalBottomProps {
  modal: Omit<ModalProps, 'type' | 'name' | 'children'>;
  /** `close` is what the close icon and the link do; without it they do what the backdrop does. */
  header?: ModalBottomHeaderProps;
  children?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /** Buttons that stay in view under a long content. */
  footer?: ReactNode;
  footerShowCloseButton?: boolean;
  footerTitle?: string;
}

/** The bottom sheet of the app. */
export function ModalBottom({
  modal,
  header,
  children,
  contentStyle,
  footer,
  footerShowCloseButton = false,
  footerTitle = 'Fechar',
}: ModalBottomProps) {
  const { bottom } = useSafeAreaInsets();
  const end = { paddingBottom: 20 + bottom };
  const close = () => (header?.close ?? modal.onBackdropPress)?.();

  return (
    <Modal {...modal} name={header?.label || 'Opções'} type="bottom">
      <ModalBottomHeader {...header} close={close} />
      <ModalScroll
        bounces={false}
        contentContainerStyle={[styles.body, !footer && end, contentStyle]}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
      >
        {children}
        {footerShowCloseButton && <CloseLink close={close} label={footerTitle} />}
      </ModalScroll>
      {footer && <View style={[styles.body, styles.footer, end]}>{footer}</View>}
    </Modal>
  );
}

function CloseLink({ label, close }: { label: string; close: () => void }) {
  const isHeld = useIsHeld();
  return (
    <Link
      config={linkConfig}
      label={label}
      onPress={isHeld ? undefined : close}
      style={[styles.link, isHeld && waiting]}
    />
  );
}

const linkConfig = { color: colors.green, size: 14, fontFamily: fonts.corviaSansSemiBold };

const styles = StyleSheet.create({
  scroll: { backgroundColor: colors.white, flexGrow: 0, flexShrink: 1 },
  body: { ...paddingModal, backgroundColor: colors.white },
  footer: { gap: space.m, paddingTop: space.m },
  link: { alignSelf: 'center', marginTop: space.l },
});
