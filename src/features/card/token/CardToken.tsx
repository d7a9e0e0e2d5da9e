import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { formatDate } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { type Cartao, nameOf } from '@/core/member';
import { markUsed } from '@/core/reviews';
import { clock } from '@/platform/clock';
import { Loading } from '@/ui/kit/Loading';
import { Refusal } from '@/ui/kit/Refusal';
import { Spoken } from '@/ui/Spoken';
import { isLowerScreen } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { ContadorExpiracao } from './ContadorExpiracao';
import { qrToken } from './qrToken';
import { useTokenCartao } from './useTokenCartao';
import { ZoomableQr } from './ZoomableQr';

export interface CardTokenProps {
  cartao: Cartao;
  /** The time of the token on show is up. */
  onFinishExpire?: () => void;
}

const GENERATED = {
  title: 'Token gerado com sucesso!',
  advice: 'Apresente este token no atendimento:',
};

const FAILED = {
  title: 'Não foi possível gerar o token!',
  advice: 'Verifique sua conexão com a internet e tente novamente.',
};

/** A card's valid token to read, to scan, and until when. It never fetches one. */
export function CardToken({ cartao, onFinishExpire }: CardTokenProps) {
  const { getToken } = useTokenCartao();
  const record = getToken(cartao);
  const expiry = record?.dataExpiracao;
  const [wantsLarge, setWantsLarge] = useState(false);

  useEffect(() => void markUsed(F.PAGE_CARTAO_VIRTUAL), []);

  const expire = useEffectEvent(() => onFinishExpire?.());
  useEffect(() => (expiry ? clock.at(Date.parse(expiry), () => expire()) : undefined), [expiry]);

  // Not the token itself: others in a waiting room would hear it.
  const news = record?.token
    ? `Novo token, válido até ${formatDate(expiry, 'HH:mm:ss')}.`
    : undefined;
  const spoken = <Spoken {...useLiveRegion(news)}>{news}</Spoken>;

  if (!record || !expiry) {
    return (
      <View style={styles.container}>
        {spoken}
        <Loading />
      </View>
    );
  }

  const { token, motivo } = record;
  const failed = { ...FAILED, advice: motivo || FAILED.advice };
  const payload = qrToken(cartao.qrcode, token);
  const isEnlarged = wantsLarge && payload !== '';
  return (
    <View style={styles.container}>
      {spoken}
      <Fading isFaded={isEnlarged}>
        <Text look="strong" maxFontSizeMultiplier={1.2} numberOfLines={1} style={styles.text}>
          {nameOf(cartao)}
        </Text>
        {token ? (
          <Result {...GENERATED} />
        ) : (
          <Refusal text={`${failed.title} ${failed.advice}`}>
            <Result {...failed} color={colors.red} />
          </Refusal>
        )}
      </Fading>
      <View style={styles.band}>
        {token && (
          <Text
            accessibilityLabel={[...token].join(' ')}
            selectable
            size={20}
            style={styles.token}
            weight="slabbold"
          >
            {token}
          </Text>
        )}
        {payload !== '' && (
          <ZoomableQr
            isEnlarged={isEnlarged}
            onPress={() => setWantsLarge(!isEnlarged)}
            value={payload}
          />
        )}
      </View>
      <Fading isFaded={isEnlarged}>
        <Text>Expira em</Text>
        <ContadorExpiracao date={expiry} />
      </Fading>
    </View>
  );
}

/** A title that grew further would push the countdown off a low screen. */
const Result = ({ title, advice, color }: typeof FAILED & { color?: string }) => (
  <>
    <Text color={color} look="title" maxFontSizeMultiplier={1.2} style={styles.text}>
      {title}
    </Text>
    <Text style={styles.text}>{advice}</Text>
  </>
);

/** Texts that the enlarged code would cut through. */
const Fading = ({ isFaded, children }: { isFaded: boolean; children: ReactNode }) => (
  <Animated.View style={[styles.fading, { opacity: isFaded ? 0 : 1 }]}>{children}</Animated.View>
);

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: isLowerScreen ? 425 : 445,
  },
  fading: {
    alignItems: 'center',
    alignSelf: 'stretch',
    transitionDuration: 150,
    transitionProperty: 'opacity',
  },
  text: { paddingHorizontal: space.m, textAlign: 'center' },
  token: { fontVariant: ['lining-nums'], letterSpacing: 1 },
  band: {
    alignItems: 'center',
    alignSelf: 'stretch',
    backgroundColor: colors.limeGreen,
    gap: space.s,
    marginVertical: space.s,
    paddingVertical: space.s,
    // The enlarged code lies over what follows.
    zIndex: 1,
  },
});
