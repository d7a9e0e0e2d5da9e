import type { Feature } from '@/core/feature';

export const devices = {
  pages: {},
} satisfies Feature;
