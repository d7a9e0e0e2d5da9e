import { NewCarousel } from '@/ui/kit/NewCarousel';
import { CardHome } from './CardHome';
import { type CardsProps, cardProps } from './CardsAtRest';
import { CAROUSEL_HEIGHT } from './measures';

/** The home's cards to swipe through. */
export const CardCarousel = (cards: CardsProps) => (
  <NewCarousel
    data={cards.cartoes}
    height={CAROUSEL_HEIGHT}
    loop={false}
    mode="parallax"
    modeConfig={cards.shape}
    pageName="Cartão"
    renderItem={({ item, animationValue }) => (
      <CardHome animationValue={animationValue} {...cardProps(item, cards)} />
    )}
    width={cards.width}
  />
);
