import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { crashReports } from '@/platform/crashReports';
import type { AnimationSource } from '@/platform/media';
import { Boundary } from '../Boundary';
import { lazyComponent } from '../lazyComponent';
import { confirmContainer, confirmFooterContainer, TextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, fonts, space } from '../theme';
import { Button } from './Button';
import { Modal, type ModalProps } from './Modal';
import { ModalScroll } from './ModalScroll';

export interface ConfirmProps {
  isVisible: boolean;
  title?: Maybe<string>;
  subtitle?: Maybe<string>;
  message?: ReactNode;
  children?: ReactNode;
  image?: ImageSourcePropType;
  animation?: AnimationSource;
  confirmLabel?: string;
  confirmType?: 'default' | 'destructive';
  cancelLabel?: string;
  showCancelButton?: boolean;
  /** The dialog stays, and both buttons wait, until it has ended. */
  onConfirm?: () => unknown;
  /** The owner hides the dialog in it. */
  onCancel?: () => void;
  cancelOnBackdropPress?: boolean;
  /** Hides the dialog first and confirms once it has gone. */
  confirmOnHide?: boolean;
  footer?: ReactNode;
  footerText?: string;
  modal?: Partial<Omit<ModalProps, 'type' | 'children'>>;
}

// The player is large, and few dialogs play something.
const Animation = lazyComponent(() => import('@/platform/media'), 'Animation');

/** Asks before something is done. */
export function Confirm({
  isVisible,
  title,
  subtitle,
  message,
  children,
  image,
  animation,
  confirmLabel = 'Ok',
  confirmType = 'default',
  cancelLabel = 'Cancelar',
  showCancelButton = true,
  onConfirm,
  onCancel,
  cancelOnBackdropPress = true,
  confirmOnHide = false,
  footer,
  footerText,
  modal,
}: ConfirmProps) {
  const [isBusy, setBusy] = useState(false);
  const waitsForHiding = useRef(false);
  useEffect(() => {
    if (isVisible) waitsForHiding.current = false;
  }, [isVisible]);

  async function confirm() {
    if (confirmOnHide && onCancel) {
      waitsForHiding.current = true;
      onCancel();
      return;
    }
    setBusy(true);
    await run(onConfirm);
    setBusy(false);
  }

  function cancel() {
    waitsForHiding.current = false;
    onCancel?.();
  }

  function pressBackdrop() {
    waitsForHiding.current = false;
    if (modal?.onBackdropPress) modal.onBackdropPress();
    else if (cancelOnBackdropPress) onCancel?.();
  }

  function hidden() {
    if (waitsForHiding.current) void run(onConfirm);
    waitsForHiding.current = false;
    modal?.modalProps?.onModalHide?.();
  }

  return (
    <Modal
      isVisible={isVisible}
      name={title || subtitle || 'Aviso'}
      {...modal}
      modalProps={{ ...modal?.modalProps, onModalHide: hidden }}
      onBackdropPress={pressBackdrop}
      type="center"
    >
      <View style={[confirmContainer, styles.box]}>
        <ModalScroll bounces={false} style={styles.content}>
          {animation && (
            <View style={styles.animation}>
              <Boundary>
                <Animation playing source={animation} />
              </Boundary>
            </View>
          )}
          {image && <Image accessible={false} source={image} style={styles.image} />}
          {title ? (
            <Text accessibilityRole="header" style={[styles.text, styles.title]}>
              {title}
            </Text>
          ) : null}
          {subtitle ? <Text style={[styles.text, styles.subtitle]}>{subtitle}</Text> : null}
          {message ? <Text style={[styles.text, styles.message]}>{message}</Text> : null}
          {children}
        </ModalScroll>
        <View style={[confirmFooterContainer, styles.buttons]}>
          {showCancelButton && (
            <View style={styles.cancel}>
              <Button
                disabled={isBusy}
                label={cancelLabel}
                onPress={cancel}
                style={styles.button}
                type="cancel"
              />
            </View>
          )}
          <View style={styles.confirm}>
            <Button
              label={confirmLabel}
              loading={isBusy}
              onPress={confirm}
              style={styles.button}
              type={confirmType === 'destructive' ? 'red' : 'green'}
            />
          </View>
        </View>
        {footer || footerText ? (
          <View style={styles.footer}>
            {footer ?? (
              <Text color={colors.gray} look="caption">
                {footerText}
              </Text>
            )}
          </View>
        ) : null}
      </View>
    </Modal>
  );
}

/** Ends in every case, so that the buttons come back to life. */
async function run(action: ConfirmProps['onConfirm']) {
  try {
    await action?.();
  } catch (error) {
    crashReports.error(error);
  }
}

const styles = StyleSheet.create({
  box: { flexShrink: 1 },
  // Long texts scroll, so that the buttons stay in reach on small phones and with large text.
  content: { flexGrow: 0, flexShrink: 1, outlineOffset: space.xs },
  animation: { height: 150, marginBottom: space.xl, overflow: 'hidden', width: '100%' },
  image: { alignSelf: 'center', marginBottom: space.xl },
  text: { ...TextStyleGuide, lineHeight: 22 },
  title: { fontFamily: fonts.corviaSansSemiBold, fontSize: 18 },
  subtitle: { color: colors.gray, fontSize: 15, marginTop: space.xs },
  message: { color: colors.gray, fontSize: 16, marginVertical: space.s },
  // Side by side where both labels fit, else the answer above the way out.
  buttons: { columnGap: 15, flexWrap: 'wrap-reverse', rowGap: space.s },
  cancel: { flexGrow: 1, flexShrink: 1, minWidth: '35%' },
  // It takes all the room that is left beside the other.
  confirm: { flexGrow: 1000, flexShrink: 1 },
  // As high as each other. One that grew would fill the height of both rows on phones.
  button: { minHeight: 48 },
  footer: { marginTop: space.m },
});
