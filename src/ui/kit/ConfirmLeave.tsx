import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { useIsCovered } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { Confirm, type ConfirmProps } from './Confirm';

interface ConfirmLeaveProps extends Pick<ConfirmProps, 'title' | 'message' | 'confirmLabel'> {
  /** Leaving now would lose something. */
  asks: boolean;
  /** Something is on its way, and its outcome must be seen: the screen stays without a question. */
  isBusy?: boolean;
}

/** Holds back whatever would close its screen, until the member has agreed. */
export function ConfirmLeave({ asks, isBusy = false, ...texts }: ConfirmLeaveProps) {
  const navigation = useNavigation();
  const isCovered = useIsCovered();
  const [held, setHeld] = useState<NavigationAction>();
  const [isVisible, setVisible] = useState(false);

  // Under another screen nobody would see the question, and that screen's buttons would seem dead.
  usePreventRemove((asks || isBusy) && !isCovered, ({ data }) => {
    if (isBusy) return;
    setHeld(data.action);
    setVisible(true);
  });

  return (
    <Confirm
      {...texts}
      cancelOnBackdropPress={false}
      confirmOnHide
      confirmType="destructive"
      isVisible={isVisible}
      onCancel={() => setVisible(false)}
      onConfirm={() => held && navigation.dispatch(held)}
    />
  );
}
