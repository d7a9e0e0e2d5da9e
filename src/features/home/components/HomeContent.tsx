import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BoxSolicitacoesComPendencia, WidgetAutorizacoes } from '@/features/authorizations';
import { WidgetBoletos } from '@/features/billing';
import { HomeCard } from '@/features/card';
import { PositivacaoFacialHome } from '@/features/identity';
import { appEvents } from '@/platform/appEvents';
import { Boundary, type Failure } from '@/ui/Boundary';
import { Button } from '@/ui/kit/Button';
import { lazyComponent } from '@/ui/lazyComponent';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { BuscaFuncionalidades } from '../grid/BuscaFuncionalidades';
import { HomeMenu } from '../menu/HomeMenu';
import { AcessoRapido } from '../widgets/AcessoRapido';

type Widgets = Record<string, ComponentType<{ first: boolean }>>;

/** What the member sees as the home opens. Each widget decides whether it has anything to say. */
const AT_ONCE = {
  CARTAO: HomeCard,
  BUSCA_FUNCIONALIDADES: BuscaFuncionalidades,
  CHECKIN_POSITIVACAO: PositivacaoFacialHome,
  MENU: HomeMenu,
  BOX_SOLICITACOES_COM_PENDENCIA: BoxSolicitacoesComPendencia,
  ACESSO_RAPIDO: AcessoRapido,
} satisfies Widgets;

const banners = () => import('../banners');

/** What stands further down: its code and its requests wait until the cards are drawn. */
const LATER = {
  CARROSSEL_BANNERS: lazyComponent(banners, 'CarouselBanners'),
  BANNER_APP_VIBO: lazyComponent(banners, 'ButtonAppVibo'),
  AUTORIZACOES: WidgetAutorizacoes,
  BOLETOS: WidgetBoletos,
  BANNER_ESTACAO_CORVIA: lazyComponent(banners, 'ButtonEstacaoCorvia'),
} satisfies Widgets;

export type HomeItem = keyof typeof AT_ONCE | keyof typeof LATER;

interface HomeContentProps {
  items: HomeItem[];
  /** Whether the page begins with them; otherwise none reaches up behind the header. */
  onTop: boolean;
}

/** Draws the widgets in the order given and tells the one that stands on top of the page. */
export function HomeContent({ items, onTop }: HomeContentProps) {
  const { height } = useWindowDimensions();
  const [hasHeight, setHasHeight] = useState<{ [Item in HomeItem]?: boolean }>({});
  const [widgets, setWidgets] = useState<Partial<Widgets>>(AT_ONCE);
  useEffect(() => appEvents.whenIdle(() => setWidgets({ ...AT_ONCE, ...LATER })), []);

  // Until they are measured the cards are expected to show, so that they needn't jump into place.
  const first = onTop ? items.find((item) => hasHeight[item] ?? true) : undefined;

  // Only a widget's first measure counts: what fills later leaves the others in their place.
  const measured = (item: HomeItem, itemHeight: number) =>
    setHasHeight((known) => (item in known ? known : { ...known, [item]: itemHeight > 0 }));

  return (
    <>
      {first === 'CARTAO' && <View style={[styles.backdrop, { height, top: -height }]} />}
      {items.map((item) => {
        const Widget = widgets[item];
        return (
          <View
            key={item}
            onLayout={({ nativeEvent }) => measured(item, nativeEvent.layout.height)}
            style={item !== 'CARTAO' && styles.inset}
          >
            <Boundary failed={item === 'CARTAO' ? cardsFailed : undefined}>
              {Widget && <Widget first={item === first} />}
            </Boundary>
          </View>
        );
      })}
    </>
  );
}

/** Any other widget that breaks is just left out; the cards would be missed. */
const cardsFailed = ({ retry }: Failure) => (
  <View style={styles.failed}>
    <Text look="detail">Não foi possível mostrar o seu cartão.</Text>
    <Button label="Tentar novamente" onPress={retry} type="lightGreenSmall" />
  </View>
);

const styles = StyleSheet.create({
  /** Shows when the page is pulled down: the cards' band seems to go on. */
  backdrop: { backgroundColor: colors.lightGray, left: 0, position: 'absolute', right: 0 },
  failed: { alignItems: 'center', gap: space.s, padding: space.m },
  inset: { paddingHorizontal: space.m },
});
