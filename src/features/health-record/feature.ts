import type { Feature } from '@/core/feature';

export const healthRecord = { pages: {} } satisfies Feature;
