import { createContext, type ReactNode, use, useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { bringIntoView, ScrollArea } from '@/ui/ScrollArea';
import type { TourStep } from './steps';

/** What the tour explains at the moment. */
export interface Marked {
  step: TourStep;
  view: View;
}

export const TourContext = createContext<{
  /** The number of the step that is to be shown. */
  shown?: number;
  mark: (marked: Marked | undefined) => void;
}>({ mark: () => {} });

/** Holds the tour back from what it would explain, until that is there. */
export function TourGate({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const { shown, mark } = use(TourContext);
  return <TourContext value={{ shown: isOpen ? shown : undefined, mark }}>{children}</TourContext>;
}

interface TourGuideStepProps extends ViewProps {
  step: TourStep;
}

/** Marks what one step of the guided tour explains: `<TourGuideStep step={TOUR.score}>…`. */
export function TourGuideStep({ step, ...props }: TourGuideStepProps) {
  const { shown, mark } = use(TourContext);
  const area = use(ScrollArea);
  const ref = useRef<View>(null);
  const isShown = shown === step.number;

  const show = useEffectEvent(() => {
    const view = ref.current;
    if (!view) return;
    if (area) bringIntoView(view, { ...area, animated: false });
    mark({ step, view });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the league's step may learn its name late
  useEffect(() => {
    if (!isShown) return;
    show();
    return () => mark(undefined);
  }, [isShown, mark, step.name]);

  return <View ref={ref} {...props} />;
}
