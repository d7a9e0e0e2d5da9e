import { Confirm, type ConfirmProps } from '@/ui/kit/Confirm';

interface DoneDialogProps extends Pick<ConfirmProps, 'isVisible' | 'title' | 'message' | 'footer'> {
  /** "Ok" was pressed: the owner hides the dialog. */
  onClose: () => void;
  /** The dialog has gone after "Ok". */
  onClosed?: () => void;
}

/** Tells of something done that the member must have read: only "Ok" closes it. */
export const DoneDialog = ({ onClose, onClosed, ...texts }: DoneDialogProps) => (
  <Confirm
    {...texts}
    cancelOnBackdropPress={false}
    confirmOnHide
    onCancel={onClose}
    onConfirm={onClosed}
    showCancelButton={false}
  />
);
