import { type ComponentType, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HomeCard } from '@/features/card';
import { PositivacaoFacialHome } from '@/features/identity';
import { colors, space } from '@/ui/theme';
import { BuscaFuncionalidades } from '../grid/BuscaFuncionalidades';
import { HomeMenu } from '../menu/HomeMenu';
import { ButtonEstacaoCorvia } from './ButtonEstacaoCorvia';

export type HomeItem =
  'CARTAO' | 'BUSCA_FUNCIONALIDADES' | 'CHECKIN_POSITIVACAO' | 'MENU' | 'BANNER_ESTACAO_CORVIA';

/** Each widget decides by itself whether it has anything to say. */
const WIDGETS: Record<HomeItem, ComponentType<{ first: boolean }>> = {
  CARTAO: HomeCard,
  BUSCA_FUNCIONALIDADES: BuscaFuncionalidades,
  CHECKIN_POSITIVACAO: PositivacaoFacialHome,
  MENU: HomeMenu,
  BANNER_ESTACAO_CORVIA: ButtonEstacaoCorvia,
};

interface HomeContentProps {
  items: HomeItem[];
  /** Whether the page begins with them; otherwise none reaches up behind the header. */
  onTop: boolean;
}

/** Draws the widgets in the order given and tells the one that stands on top of the page. */
export function HomeContent({ items, onTop }: HomeContentProps) {
  const { height } = useWindowDimensions();
  const [hasHeight, setHasHeight] = useState<{ [Item in HomeItem]?: boolean }>({});
  // Until they are measured the cards are expected to show, so that they needn't jump into place.
  const first = onTop ? items.find((item) => hasHeight[item] ?? true) : undefined;

  // Only a widget's first measure counts: what fills later leaves the others in their place.
  const measured = (item: HomeItem, itemHeight: number) =>
    setHasHeight((known) => (item in known ? known : { ...known, [item]: itemHeight > 0 }));

  return (
    <>
      {first === 'CARTAO' && <View style={[styles.backdrop, { height, top: -height }]} />}
      {items.map((item) => {
        const Widget = WIDGETS[item];
        return (
          <View
            key={item}
            onLayout={({ nativeEvent }) => measured(item, nativeEvent.layout.height)}
            style={item !== 'CARTAO' && styles.inset}
          >
            <Widget first={item === first} />
          </View>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  /** Shows when the page is pulled down: the cards' band seems to go on. */
  backdrop: { backgroundColor: colors.lightGray, left: 0, position: 'absolute', right: 0 },
  inset: { paddingHorizontal: space.m },
});
