import type { Feature } from '@/core/feature';

export const billing = {
  pages: {},
} satisfies Feature;
