import type { Feature } from '@/core/feature';
import { releaseSlices } from './release/slice';

export const authorizations = {
  pages: {},
  slices: releaseSlices,
} satisfies Feature;
