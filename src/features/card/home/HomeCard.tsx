import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Cartao } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { useCartoes } from '@/core/slices';
import { useAppSelector } from '@/core/store';
import { colors } from '@/ui/colorsV2';
import { NewCarousel } from '@/ui/kit/NewCarousel';
import { isTablet } from '@/ui/styleGuide';
import { space } from '@/ui/theme';
import { BotaoGerenciamentoCompartilhamento } from '../sharing/BotaoGerenciamentoCompartilhamento';
import { useTemporaryCards } from '../sharing/temporaryCards';
import { useBlockedCards } from '../useBlockedCards';
import { CardHome } from './CardHome';
import { ModalTokenCartao, type TokenDialog } from './ModalTokenCartao';
import { CAROUSEL_HEIGHT } from './measures';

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
  const tokenDialog = useRef<TokenDialog>(null);

  const openCard = (cartao: Cartao) => {
    logEvent('cartao_home_ver');
    navigation.navigate('CartaoVirtual', { screen: 'DetalhesCartaoVirtual', params: { cartao } });
  };
  const openToken = (cartao: Cartao) => {
    logEvent('cartao_home_token');
    tokenDialog.current?.open(cartao);
  };

  return (
    <>
      <View style={[styles.band, first && styles.first]}>
        <BotaoGerenciamentoCompartilhamento />
        <NewCarousel
          data={cartoes}
          height={CAROUSEL_HEIGHT}
          loop={false}
          mode="parallax"
          modeConfig={{
            parallaxScrollingScale: 0.8,
            parallaxScrollingOffset: width * (isTablet ? 0.5 : 0.22),
          }}
          pageName="Cartão"
          renderItem={({ item, animationValue }) => (
            <CardHome
              animationValue={animationValue}
              cartao={item}
              onPressCartao={() => openCard(item)}
              onPressToken={() => openToken(item)}
            />
          )}
          width={width}
        />
      </View>
      <ModalTokenCartao ref={tokenDialog} />
    </>
  );
}

/** How far the band reaches up behind the round corner of the home's header. */
const RISE = 20 + space.m;

const styles = StyleSheet.create({
  band: { backgroundColor: colors.secondary_green_20, paddingBottom: space.m },
  first: { marginBottom: -space.xl, paddingTop: space.xl, top: -RISE },
});
