import type { Feature } from '@/core/feature';
import { limparAvaliacoes } from '@/core/reviews';

export const review = { cleanUps: [limparAvaliacoes] } satisfies Feature;
