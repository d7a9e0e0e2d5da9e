import type { Feature } from '@/core/feature';
import { directorySlices } from './slice';

export const directory = {
  pages: {},
  slices: directorySlices,
} satisfies Feature;
