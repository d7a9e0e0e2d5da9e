import { View } from 'react-native';
import type { Cartao } from '@/core/member';
import { CarouselAtRest } from '@/ui/kit/CarouselAtRest';
import type { CarouselShape } from '@/ui/kit/carouselFrame';
import { flex } from '@/ui/theme';
import { CardWithButtons, type HomeCardProps } from './CardWithButtons';
import { ASIDE } from './measures';

export interface CardsProps {
  cartoes: Cartao[];
  width: number;
  height: number;
  shape: CarouselShape;
  onPressCartao: (cartao: Cartao) => void;
  onPressToken: (cartao: Cartao) => void;
}

export const cardProps = (
  cartao: Cartao,
  { onPressCartao, onPressToken }: CardsProps,
): HomeCardProps => ({
  cartao,
  onPressCartao: () => onPressCartao(cartao),
  onPressToken: () => onPressToken(cartao),
});

/** The home's cards as they stand at first, ready to be read and pressed. */
export const CardsAtRest = (cards: CardsProps) => (
  <CarouselAtRest
    data={cards.cartoes}
    height={cards.height}
    renderItem={({ item, isAside }) => (
      <View style={[flex, isAside && { opacity: ASIDE }]}>
        <CardWithButtons {...cardProps(item, cards)} />
      </View>
    )}
    shape={cards.shape}
    width={cards.width}
  />
);
