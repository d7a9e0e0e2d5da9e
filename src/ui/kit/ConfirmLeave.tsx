import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { useIsCovered, useIsTheirs } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { Confirm, type ConfirmProps } from './Confirm';
import { afterDialog } from './dialogs';

interface ConfirmLeaveProps extends Pick<ConfirmProps, 'title' | 'message' | 'confirmLabel'> {
  /** Leaving now would lose something. */
  asks: boolean;
  /** The member has agreed: lets go of what is lost. */
  onLeave?: () => void;
  /** Where leaving leads, in place of where the member was going. */
  leadsTo?: () => void;
}

/** Holds back whatever would close its screen, until the member has agreed. */
export function ConfirmLeave({ asks, onLeave, leadsTo, ...texts }: ConfirmLeaveProps) {
  const navigation = useNavigation();
  const isCovered = useIsCovered();
  const [held, setHeld] = useState<NavigationAction>();
  const [isVisible, setVisible] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const isTheirs = useIsTheirs();

  function leave(action = held) {
    setVisible(false);
    setLeaving(true);
    afterDialog(() => {
      onLeave?.();
      if (leadsTo) leadsTo();
      else if (action) navigation.dispatch(action);
      setLeaving(false);
    });
  }

  // Under another screen nobody would see the question, and that screen's buttons would seem dead.
  usePreventRemove(asks && !isCovered && !isLeaving, ({ data }) => {
    // What was entered for one person is nothing to another, such as after a switch of contract.
    if (!isTheirs()) return leave(data.action);
    setHeld(data.action);
    setVisible(true);
  });

  return (
    <Confirm
      {...texts}
      cancelOnBackdropPress={false}
      confirmType="destructive"
      isVisible={isVisible}
      onCancel={() => setVisible(false)}
      onConfirm={() => leave()}
    />
  );
}
