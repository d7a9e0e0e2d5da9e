import { useCanOpen } from '@/core/navigation';

/** Whether the enrolment stands in front of the app, so that there is no home to go back to. */
export const useIsBlocking = () => !useCanOpen('Home');
