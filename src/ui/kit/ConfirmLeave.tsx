import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { PAGE_SLIDE } from '@/core/config';
import { useIsCovered, useIsTheirs } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { alerts } from '@/platform/alerts';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { Confirm } from './Confirm';
import { afterDialog } from './dialogs';
import { useHoldBeneath } from './useHoldBeneath';

interface ConfirmLeaveProps {
  title: string;
  message: string;
  confirmLabel: string;
  /** Leaving now would lose something. */
  asks: boolean;
  /** The member has agreed: lets go of what is lost. */
  onLeave?: () => void;
  /** Where leaving leads, in place of where the member was going. */
  leadsTo?: () => void;
}

/** An iPhone's swipe alone pops a page: the arrow and all other ways go back or navigate. */
const isSwipe = ({ type }: NavigationAction) => device.os === 'ios' && type === 'POP';

/** Holds back whatever would close its screen, until the member has agreed. */
export function ConfirmLeave({ asks, onLeave, leadsTo, ...texts }: ConfirmLeaveProps) {
  const navigation = useNavigation();
  const isCovered = useIsCovered();
  const [held, setHeld] = useState<NavigationAction>();
  const [isVisible, setVisible] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  const isTheirs = useIsTheirs();
  /** By the phone's own question, which lies over all others. */
  const isAsked = useRef(false);
  // What it asks about has arrived meanwhile.
  if (isVisible && !asks) setVisible(false);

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
    if (isAsked.current) return;
    setHeld(data.action);
    setVisible(!isSwipe(data.action));
  });
  // Before the page that was swiped away has slid back, nobody could press the dialog.
  useEffect(
    () => (held && isSwipe(held) ? clock.after(PAGE_SLIDE, () => setVisible(true)) : undefined),
    [held],
  );

  // What was asked about may have arrived, or failed, before the member has answered.
  const leaveIfStill = useEffectEvent((asked: string, action: NavigationAction) => {
    if (asks && texts.message === asked) leave(action);
  });

  // Before the way home closes it beneath other screens, the question is the phone's own.
  useHoldBeneath(asks, async (action) => {
    if (isAsked.current) return;
    setVisible(false);
    isAsked.current = true;
    const { title, message, confirmLabel: text } = texts;
    const buttons = [{ text }, { text: 'Cancelar', style: 'cancel' as const }];
    const answer = await alerts.show({ title, message, buttons });
    isAsked.current = false;
    if (answer === 0) leaveIfStill(message, action);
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
