import type { Feature } from '@/core/feature';

export const careProgramme = { pages: {} } satisfies Feature;
