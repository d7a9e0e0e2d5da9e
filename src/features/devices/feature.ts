import type { Feature } from '@/core/feature';
import { deviceSlices } from './device-layer/slice';

export const devices = {
  slices: deviceSlices,
  pages: {},
} satisfies Feature;
