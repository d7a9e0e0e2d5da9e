import type { Feature } from '@/core/feature';

export const electronicRecord = {
  pages: {},
} satisfies Feature;
