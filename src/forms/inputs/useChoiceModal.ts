import { useState } from 'react';
import { appEvents } from '@/platform/appEvents';
import { afterDialog } from '@/ui/kit/dialogs';

export interface ChoiceModalProps<Item> {
  /** Hears the choice once the list has gone. */
  onChange?(item: Item): void;
  /** The list was asked to close, with a choice or without. */
  onClose?: () => void;
  /** Decides alone whether the list shows, when given. */
  visible?: boolean | null;
  /** Hears the request to close, and then has to hide the list. */
  onVisibleChange?: (visible: false) => void;
}

export type ChoiceModal = Pick<ReturnType<typeof useChoiceModal>, 'isOpen' | 'open' | 'modal'>;

/** A list over the screen that hands over its choice after it has closed. */
export function useChoiceModal<Item>({
  onChange,
  onClose,
  visible,
  onVisibleChange,
}: ChoiceModalProps<Item>) {
  const [isOpen, setOpen] = useState(false);

  function close() {
    appEvents.hideKeyboard();
    setOpen(false);
    onVisibleChange?.(false);
    onClose?.();
  }

  return {
    isOpen,
    open: () => setOpen(true),
    close,
    choose(item: Item) {
      close();
      afterDialog(() => onChange?.(item));
    },
    modal: { isVisible: visible ?? isOpen, onBackdropPress: close },
  };
}
