import { Confirm, type ConfirmProps } from './Confirm';
import { afterDialog } from './dialogs';

export interface MessageProps
  extends Pick<
    ConfirmProps,
    | 'isVisible'
    | 'title'
    | 'subtitle'
    | 'message'
    | 'children'
    | 'image'
    | 'animation'
    | 'footer'
    | 'footerText'
    | 'modal'
  > {
  label?: string;
  /** Its owner hides it. */
  onClose: () => void;
  /** Goes on once it has gone. */
  next?: () => unknown;
  /** False: only its button closes it. */
  dismissible?: boolean;
}

/** Tells something and asks nothing: however it is closed, the same follows. */
export function Message({ label, onClose, next, dismissible = true, ...texts }: MessageProps) {
  function close() {
    onClose();
    if (next) afterDialog(next);
  }

  return (
    <Confirm
      {...texts}
      cancelOnBackdropPress={dismissible}
      confirmLabel={label}
      onCancel={close}
      onConfirm={close}
      showCancelButton={false}
    />
  );
}
