import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSecondsLeft } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { useAppDispatch } from '@/core/store';
import { clock } from '@/platform/clock';
import { Page } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { VerCartaoCompartilhadoRoutes } from '../routes';
import { CartaoVirtualDetalhes } from '../screens/CartaoVirtualDetalhes';
import { clearCartaoTokens, setCartaoCompartilhado } from '../slice';
import { roughDuration } from './roughDuration';

const EXPIRED = 'Visualização do cartão expirou, solicite um novo compartilhamento.';

/** Somebody else's card, for as long as they have allowed. */
export function CartaoCompartilhado() {
  const { dataExpiracao } = useParams<VerCartaoCompartilhadoRoutes, 'CartaoCompartilhado'>();
  const navigation = useNavigation<{ Entrar: undefined }>();
  const dispatch = useAppDispatch();
  const end = Date.parse(dataExpiracao);
  const isOver = useIsOver(end);

  useEffect(() => {
    if (!isOver) return;
    dispatch(setCartaoCompartilhado({}));
    say('error', EXPIRED);
    navigation.navigate('Entrar');
  }, [isOver, dispatch, navigation]);

  // Tokens are saved on the phone, and this one is not its owner's.
  useEffect(() => () => void dispatch(clearCartaoTokens()), [dispatch]);

  // The card is gone before the screen has slid away.
  if (isOver) return <View style={Page} />;
  return (
    <View style={Page}>
      <CartaoVirtualDetalhes />
      <TimeLeft end={end} />
    </View>
  );
}

/** A timer stands still while the phone sleeps and a clock can be set back: the first one counts. */
function useIsOver(end: number) {
  const [isOver, setOver] = useState(() => end <= clock.now());
  useEffect(() => {
    const finish = () => setOver(true);
    const stops = [clock.at(end, finish), clock.after(end - clock.now(), finish)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [end]);
  return isOver;
}

function TimeLeft({ end }: { end: number }) {
  const { bottom } = useSafeAreaInsets();
  const seconds = useSecondsLeft(end);
  return (
    <View style={[styles.pill, { bottom: bottom + space.s }]}>
      <Text color={colors.white} size={11} weight="semibold">
        Visualização expira em {roughDuration(seconds)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    backgroundColor: colors.red,
    borderRadius: 20,
    marginLeft: space.s,
    paddingHorizontal: space.s,
    paddingVertical: space.xs,
    pointerEvents: 'none',
    position: 'absolute',
    right: space.s,
  },
});
