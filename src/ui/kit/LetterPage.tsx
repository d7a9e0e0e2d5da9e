import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Loaded } from '@/core/hooks';
import { type Carta, type CartaParams, useOpenLetter } from '@/core/util/letters';
import { TextCenter } from '../styleGuide';
import { Text } from '../Text';
import { space } from '../theme';
import { Button } from './Button';
import { EmptyState } from './EmptyState';
import { HeaderPage } from './HeaderPage';
import { Load } from './Load';
import { usePull } from './usePull';

interface LetterPageProps<T> {
  /** How a notification named the letter. */
  params: CartaParams;
  load: Loaded<T>;
  /** Stands there where no letter was named. */
  unnamed?: ReactNode;
  children: (carta: T) => ReactNode;
}

/** A letter of the cooperative that a notification leads to. */
export const LetterPage = <T,>({ params, load, unnamed, children }: LetterPageProps<T>) => (
  <HeaderPage refreshControl={usePull(load)} title={params?.titulo || 'Aviso'}>
    {params?.id ? (
      <Load load={load}>{children}</Load>
    ) : (
      (unnamed ?? (
        <EmptyState text="Procure por ele nas suas notificações" title="Aviso não encontrado" />
      ))
    )}
  </HeaderPage>
);

/** What a letter is about, and the way to it. */
export function Letter({ mensagem, url }: Carta) {
  const [open, isOpening] = useOpenLetter();

  return (
    <View style={styles.letter}>
      <Text look="lead" style={TextCenter}>
        {mensagem || 'Toque no botão abaixo para visualizar seu aviso.'}
      </Text>
      <Button label="ABRIR PDF" loading={isOpening} onPress={() => open(url)} type="green" />
    </View>
  );
}

const styles = StyleSheet.create({ letter: { gap: space.xl, paddingTop: space.m } });
