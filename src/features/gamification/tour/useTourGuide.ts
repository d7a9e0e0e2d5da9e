import { useAppSelector } from '@/core/store';

/** How far the member has come in the guided tour. */
export function useTourGuide() {
  const tour = useAppSelector(({ gamificacao }) => gamificacao);
  return {
    ...tour,
    currentStepNumber: tour.itemsSeen.length,
    /** Nobody is being shown around. */
    isTourOff: tour.isTourCanceled || tour.isTourComplete,
  };
}
