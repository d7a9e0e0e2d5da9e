import type { Feature } from '@/core/feature';

export const measurements = { pages: {} } satisfies Feature;
