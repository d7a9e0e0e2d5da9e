import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { clock } from '@/platform/clock';
import { flex } from '@/ui/theme';
import { Spotlight } from './Spotlight';
import { type Marked, TourContext } from './TourGuideStep';
import { useTourGuide } from './useTourGuide';

/** What a step is about may have to come first, and the second half of a double tap to pass. */
const PAUSE = 300;

/**
 * Explains the screens in it step by step, each over the `TourGuideStep` that is drawn at the time.
 * A step that nothing is marked with waits unseen.
 */
export function TourGuide({ children }: { children: ReactNode }) {
  const { currentStepNumber, isTourOff } = useTourGuide();
  const [shown, setShown] = useState<number>();
  const [marked, setMarked] = useState<Marked>();
  const ground = useRef<View>(null);

  // Where the tour is called off, the step that is being read stays until it is closed.
  const showNext = useEffectEvent(() => {
    const isRead = marked?.step.number === currentStepNumber;
    setShown(isTourOff && !isRead ? undefined : currentStepNumber);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: after each change of them
  useEffect(() => clock.after(PAUSE, () => showNext()), [currentStepNumber, isTourOff]);

  return (
    <View ref={ground} style={flex}>
      {/* Else Android takes the screens out and puts them back with each step. */}
      <View aria-hidden={marked !== undefined} collapsable={false} style={flex}>
        <TourContext value={{ shown, mark: setMarked }}>{children}</TourContext>
      </View>
      {marked && <Spotlight {...marked} close={() => setShown(undefined)} ground={ground} />}
    </View>
  );
}
