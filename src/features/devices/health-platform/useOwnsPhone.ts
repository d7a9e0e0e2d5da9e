import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { ownsPhone } from './appSaude';

const load = async () => success(await ownsPhone());

/** Whether the phone's health record is that of the member in use. Not until that is known. */
export const useOwnsPhone = () => useLoad(load, []).data === true;
