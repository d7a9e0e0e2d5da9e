import { useEffect, useEffectEvent, useRef } from 'react';
import { type CarouselHandle, NewCarousel } from '@/ui/kit/NewCarousel';
import { CardHome } from './CardHome';
import { type CardsProps, cardProps } from './CardsAtRest';

interface CardCarouselProps extends CardsProps {
  /** The member has swiped before the cards could move: they follow now. */
  isSwiped: boolean;
}

/** The home's cards to swipe through. */
export function CardCarousel({ isSwiped, ...cards }: CardCarouselProps) {
  const carousel = useRef<CarouselHandle>(null);
  const follow = useEffectEvent(() => isSwiped && carousel.current?.next());
  useEffect(() => void follow(), []);

  return (
    <NewCarousel
      data={cards.cartoes}
      height={cards.height}
      loop={false}
      mode="parallax"
      modeConfig={cards.shape}
      pageName="Cartão"
      ref={carousel}
      renderItem={({ item, animationValue }) => (
        <CardHome animationValue={animationValue} {...cardProps(item, cards)} />
      )}
      width={cards.width}
    />
  );
}
