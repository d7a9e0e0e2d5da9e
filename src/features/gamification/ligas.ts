import type { Maybe } from '@/core/maybe';
import { svgIcons } from '@/ui/icons/svgIcons';
import { colors } from '@/ui/theme';

/** From the lowest to the highest, by the back end's codes. */
export const LIGAS = {
  ESMERALDA: {
    nome: 'Esmeralda',
    color: colors.zelora.emerald,
    Gem: svgIcons.GamificationEmerald,
  },
  AMETISTA: {
    nome: 'Ametista',
    color: colors.zelora.amethyst,
    Gem: svgIcons.GamificationAmethyst,
  },
  DIAMANTE: {
    nome: 'Diamante',
    color: colors.zelora.diamond,
    Gem: svgIcons.GamificationDiamond,
  },
};

export type Liga = keyof typeof LIGAS;

export const isLiga = (code: Maybe<string>): code is Liga => Boolean(code && code in LIGAS);
