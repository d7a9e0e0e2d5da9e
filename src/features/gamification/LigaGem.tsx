import { View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { isLiga, LIGAS, type Liga } from './ligas';

interface LigaGemProps {
  liga: Maybe<string>;
  /** The gems are drawn unevenly large, so each has a size of its own wherever they stand. */
  sizes: Record<Liga, number>;
  /** Tells screen readers which one it is, where no text does. */
  isNamed?: boolean;
}

/** The gem of a league; none for a league that this version of the app doesn't know. */
export function LigaGem({ liga, sizes, isNamed }: LigaGemProps) {
  if (!isLiga(liga)) return null;
  const { Gem, nome } = LIGAS[liga];
  const gem = <Gem size={sizes[liga]} />;
  if (!isNamed) return gem;
  return (
    <View accessibilityLabel={nome} accessible role="img">
      {gem}
    </View>
  );
}
