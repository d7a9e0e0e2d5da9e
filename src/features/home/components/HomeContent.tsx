import { type ComponentType, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HomeCard } from '@/features/card';
import { colors, padding } from '@/ui/theme';
import { BuscaFuncionalidades } from '../grid/BuscaFuncionalidades';
import { HomeMenu } from '../menu/HomeMenu';
import { ButtonEstacaoCorvia } from './ButtonEstacaoCorvia';

export type HomeItem = 'CARTAO' | 'BUSCA_FUNCIONALIDADES' | 'MENU' | 'BANNER_ESTACAO_CORVIA';

/** Each widget decides by itself whether it has anything to say. */
const WIDGETS: { [Item in HomeItem]?: ComponentType<{ first: boolean }> } = {
  CARTAO: HomeCard,
  BUSCA_FUNCIONALIDADES: BuscaFuncionalidades,
  MENU: HomeMenu,
  BANNER_ESTACAO_CORVIA: ButtonEstacaoCorvia,
};

/** Draws the widgets in the order given and tells the one that stands on top of the page. */
export function HomeContent({ items }: { items: HomeItem[] }) {
  const { height } = useWindowDimensions();
  const [hasHeight, setHasHeight] = useState<{ [Item in HomeItem]?: boolean }>({});
  const first = items.find((item) => hasHeight[item]);

  // Only a widget's first measure counts: what fills later leaves the others in their place.
  const measured = (item: HomeItem, itemHeight: number) =>
    setHasHeight((known) => (item in known ? known : { ...known, [item]: itemHeight > 0 }));

  return (
    <>
      {first === 'CARTAO' && <View style={[styles.backdrop, { height, top: -height }]} />}
      {items.map((item) => {
        const Widget = WIDGETS[item];
        return (
          Widget && (
            <View
              key={item}
              onLayout={({ nativeEvent }) => measured(item, nativeEvent.layout.height)}
              style={item !== 'CARTAO' && styles.inset}
            >
              <Widget first={item === first} />
            </View>
          )
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  /** Shows when the page is pulled down: the cards' band seems to go on. */
  backdrop: { backgroundColor: colors.lightGray, left: 0, position: 'absolute', right: 0 },
  inset: { paddingHorizontal: padding.padding },
});
