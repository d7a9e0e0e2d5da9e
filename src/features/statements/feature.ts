import type { Feature } from '@/core/feature';

export const statements = {
  pages: {},
} satisfies Feature;
