import type { Feature } from '@/core/feature';

export const scheduling = {
  pages: {},
} satisfies Feature;
