import type { Feature } from '@/core/feature';

export const directory = {
  pages: {},
} satisfies Feature;
