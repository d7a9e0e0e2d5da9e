import type { Feature } from '@/core/feature';

export const gamification = {
  pages: {},
} satisfies Feature;
