import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useIsDrawn } from '@/core/hooks';
import type { Cartao } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { useCartoes } from '@/core/slices';
import { useAppSelector } from '@/core/store';
import { type Blame, Boundary, tellNotOpened } from '@/ui/Boundary';
import { colors } from '@/ui/colorsV2';
import { lazyComponent } from '@/ui/lazyComponent';
import { space } from '@/ui/theme';
import { useIsTablet } from '@/ui/useIsTablet';
import { BotaoGerenciamentoCompartilhamento } from '../sharing/BotaoGerenciamentoCompartilhamento';
import { useTemporaryCards } from '../sharing/temporaryCards';
import { useBlockedCards } from '../useBlockedCards';
import { CardsAtRest, type CardsProps } from './CardsAtRest';
import type { AskedToken } from './ModalTokenCartao';
import { useCarouselHeight } from './measures';
import { useMoves } from './useMoves';

const CardCarousel = lazyComponent(() => import('./CardCarousel'), 'CardCarousel');
const ModalTokenCartao = lazyComponent(() => import('./ModalTokenCartao'), 'ModalTokenCartao');

/** The member's cards on the home: to show at a counter, with a token in one press. */
export function HomeCard({ first = false }: { first?: boolean }) {
  const hasCards = usePermission(F.PAGE_CARTAO_VIRTUAL);
  const isVisitor = useAppSelector(({ beneficiario }) => beneficiario.visitante === true);
  const cartoes = useCartoes();
  useBlockedCards({ isWanted: hasCards, quiet: true });
  useTemporaryCards();

  return hasCards && !isVisitor && cartoes?.length ? (
    <Cards cartoes={cartoes} first={first} />
  ) : null;
}

function Cards({ cartoes, first }: { cartoes: Cartao[]; first: boolean }) {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const height = useCarouselHeight();
  const isTablet = useIsTablet();
  const isDrawn = useIsDrawn();
  const { moves, isSwiped, hands } = useMoves(cartoes.length > 1, CardCarousel.preload);
  const [asked, setAsked] = useState<AskedToken>();

  const cards: CardsProps = {
    cartoes,
    width,
    height,
    shape: {
      parallaxScrollingScale: 0.8,
      parallaxScrollingOffset: width * (isTablet ? 0.5 : 0.22),
    },
    onPressCartao(cartao) {
      logEvent('cartao_home_ver');
      navigation.navigate('CartaoVirtual', { screen: 'DetalhesCartaoVirtual', params: { cartao } });
    },
    onPressToken(cartao) {
      logEvent('cartao_home_token');
      setAsked({ cartao });
    },
  };
  const atRest = <CardsAtRest {...cards} />;
  const notOpened = (blame: Blame) => {
    if (asked) tellNotOpened(blame);
    setAsked(undefined);
  };

  return (
    <>
      <View {...hands} style={[styles.band, first && styles.first]}>
        <BotaoGerenciamentoCompartilhamento />
        {moves ? (
          <Boundary waiting={atRest}>
            <CardCarousel {...cards} isSwiped={isSwiped} />
          </Boundary>
        ) : (
          atRest
        )}
      </View>
      {(isDrawn || asked) && (
        <Boundary onFail={notOpened}>
          <ModalTokenCartao asked={asked} />
        </Boundary>
      )}
    </>
  );
}

/** How far the band reaches up behind the round corner of the home's header. */
const RISE = 20 + space.m;

const styles = StyleSheet.create({
  band: { backgroundColor: colors.secondary_green_20, paddingBottom: space.m },
  first: { marginBottom: -space.xl, paddingTop: space.xl, top: -RISE },
});
