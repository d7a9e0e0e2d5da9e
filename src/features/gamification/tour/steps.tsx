import type { ReactNode } from 'react';
import type { Maybe } from '@/core/maybe';
import { svgIcons } from '@/ui/icons/svgIcons';
import { LigaGem } from '../LigaGem';
import { isLiga } from '../ligas';

export interface TourStep {
  /** Its place in the tour. */
  number: number;
  /** By which it is remembered as seen. */
  name: string;
  text: string;
  icon?: ReactNode;
}

const GEM_SIZES = { ESMERALDA: 35, AMETISTA: 35, DIAMANTE: 50 };

function league(liga: Maybe<string>): TourStep {
  const where = isLiga(liga) ? `, atualmente você está na liga ${liga}` : '';
  return {
    number: 2,
    name: `league-${liga ?? ''}`,
    text: `Essa é sua liga${where}. Você pode avançar para uma próxima liga realizando uma sequência de aferições!`,
    icon: <LigaGem liga={liga} sizes={GEM_SIZES} />,
  };
}

/** What the guided tour explains, in its order. */
export const TOUR = {
  score: {
    number: 0,
    name: 'score',
    text: 'Esses são seus pontos de vitalidade atuais que você ganha a cada nova aferição feita!',
    icon: <svgIcons.GamificationScore size={35} />,
  },
  record: {
    number: 1,
    name: 'record',
    text: 'E esse é o seu recorde de aferições feitas em sequência.',
    icon: <svgIcons.GamificationRecord size={35} />,
  },
  league,
  leagues: {
    number: 3,
    name: 'leagues',
    text: 'Existem 3 ligas que você pode alcançar. A maior delas é a Diamante, depois a Ametista e a menor é a Esmeralda.',
  },
  emblems: {
    number: 4,
    name: 'emblems',
    text: 'Esses são os emblemas que você pode conquistar. Realize determinadas ações no aplicativo para desbloquear novos emblemas!',
  },
  progress: {
    number: 5,
    name: 'progress',
    text: 'Você pode acompanhar tudo isso em sua página de progresso.',
  },
  historical: {
    number: 6,
    name: 'historical',
    text: 'Na tela de histórico você acompanha suas últimas conquistas e compartilha com outras pessoas!',
  },
  ranking: {
    number: 7,
    name: 'ranking',
    text: 'Na tela de Ranking você acompanha informações sobre a temporada atual. Fique atento ao período restante da temporada!',
  },
};

export const LAST_STEP = TOUR.ranking;
