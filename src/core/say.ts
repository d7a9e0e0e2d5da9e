import { type ToastType, toast } from '@/core/slices';
import { dispatch } from '@/core/store';

/** Tells the member something in a toast, and gives its id: `say('success', 'Código copiado')`. */
export const say = (type: ToastType, message: string, looks?: { letsThrough: boolean }) =>
  dispatch(toast({ type, message, ...looks })).payload.id;
