import type { Feature } from '@/core/feature';

export const authorizations = {
  pages: {},
} satisfies Feature;
