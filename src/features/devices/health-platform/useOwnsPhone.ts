import { useAppSelector } from '@/core/store';
import { ownsPhone } from './appSaude';

/** Whether the phone's health record is that of the member in use. */
export const useOwnsPhone = () => useAppSelector(ownsPhone);
