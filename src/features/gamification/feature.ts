import type { Feature } from '@/core/feature';
import { tourSlices } from './tour/slice';
import { limparGamificacao } from './ultimaAfericao';

export const gamification = {
  slices: tourSlices,
  cleanUps: [limparGamificacao],
} satisfies Feature;
