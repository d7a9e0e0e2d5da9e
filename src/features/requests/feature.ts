import type { Feature } from '@/core/feature';

export const requests = {
  pages: {},
} satisfies Feature;
