import { useSyncExternalStore } from 'react';
import { onMidnight } from '@/core/age';
import { type Dia, toDia } from '@/core/format/dates';
import { clock } from '@/platform/clock';

const today = () => toDia(clock.date());

/**
 * The day it is, also after a night in the background. Where the member may choose a day, the state
 * holds only what they chose: `const dia = chosen ?? today`.
 */
export const useToday = (): Dia => useSyncExternalStore(onMidnight, today);
