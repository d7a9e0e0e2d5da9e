import type { Feature } from '@/core/feature';
import { pointsSlices } from './slice';

export const points = { slices: pointsSlices } satisfies Feature;
