import type { Feature } from '@/core/feature';

export const channels = {
  pages: {},
} satisfies Feature;
