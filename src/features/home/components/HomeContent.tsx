import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { whenCalm } from '@/core/calm';
import { HomeCard } from '@/features/card';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { Boundary, type Failure } from '@/ui/Boundary';
import { Button } from '@/ui/kit/Button';
import { lazyComponent } from '@/ui/lazyComponent';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

type Widgets = Record<string, ComponentType<{ first: boolean }>>;

/** What a member opens the app for, often at a counter. What moves, asks or opens in it comes later. */
const AT_ONCE = { CARTAO: HomeCard } satisfies Widgets;

const widgets = () => import('../widgets');

/** The rest of what is seen as the home opens. Each widget decides whether it has anything to say. */
const NEXT = {
  BUSCA_FUNCIONALIDADES: lazyComponent(widgets, 'BuscaFuncionalidades'),
  CHECKIN_POSITIVACAO: lazyComponent(widgets, 'PositivacaoFacialHome'),
  MENU: lazyComponent(widgets, 'HomeMenu'),
  BOX_SOLICITACOES_COM_PENDENCIA: lazyComponent(widgets, 'BoxSolicitacoesComPendencia'),
} satisfies Widgets;

const lowerWidgets = () => import('../widgets/lower');

/** What stands further down: its code and its requests come last. */
const LATER = {
  CONEXAO_SAUDE: lazyComponent(lowerWidgets, 'ConexaoSaude'),
  PERFIL_SAUDE_QUESTIONARIO: lazyComponent(lowerWidgets, 'WidgetPerfilSaudeQuestionario'),
  SAUDE: lazyComponent(lowerWidgets, 'MinhaSaude'),
  ACESSO_RAPIDO: lazyComponent(lowerWidgets, 'AcessoRapido'),
  CARROSSEL_BANNERS: lazyComponent(lowerWidgets, 'CarouselBanners'),
  BANNER_APP_VIBO: lazyComponent(lowerWidgets, 'ButtonAppVibo'),
  AUTORIZACOES: lazyComponent(lowerWidgets, 'WidgetAutorizacoes'),
  BOLETOS: lazyComponent(lowerWidgets, 'WidgetBoletos'),
  BANNER_ESTACAO_CORVIA: lazyComponent(lowerWidgets, 'ButtonEstacaoCorvia'),
} satisfies Widgets;

export type HomeItem = keyof typeof AT_ONCE | keyof typeof NEXT | keyof typeof LATER;

interface HomeContentProps {
  items: HomeItem[];
  /** Whether the page begins with them; otherwise none reaches up behind the header. */
  onTop: boolean;
  /** Stands under the widgets once they are there. */
  children?: ReactNode;
}

/** Draws the widgets in the order given and tells the one that stands on top of the page. */
export function HomeContent({ items, onTop, children }: HomeContentProps) {
  const { height } = useWindowDimensions();
  const [hasHeight, setHasHeight] = useState<{ [Item in HomeItem]?: boolean }>({});
  const { widgets, isWhole } = useParts();
  const isSettled = useSettled(isWhole);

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
        const isHidden = item in LATER && !isSettled;
        return (
          <View
            key={item}
            onLayout={({ nativeEvent }) => isHidden || measured(item, nativeEvent.layout.height)}
            style={[item !== 'CARTAO' && styles.inset, isHidden && styles.hidden]}
          >
            <Boundary failed={item === 'CARTAO' ? cardsFailed : undefined}>
              {Widget && <Widget first={item === first} />}
            </Boundary>
          </View>
        );
      })}
      {isSettled && children}
    </>
  );
}

const PARTS = [NEXT, LATER];

/** Each part is drawn before the next one is loaded, and none behind another screen. */
function useParts() {
  const [count, setCount] = useState(0);
  const isInView = useIsFocused();
  useEffect(() => {
    const next = PARTS[count];
    if (!next || !isInView) return;
    let isGone = false;
    const cancel = appEvents.whenIdle(async () => {
      // All at once: a widget that came by itself would push the others down.
      await Promise.all(Object.values(next).map(({ preload }) => preload()));
      if (!isGone) setCount(count + 1);
    });
    return () => {
      isGone = true;
      cancel();
    };
  }, [count, isInView]);

  const widgets: Partial<Widgets> = Object.assign({}, AT_ONCE, ...PARTS.slice(0, count));
  return { widgets, isWhole: count === PARTS.length };
}

/** A phone with a poor signal shows them before their answers. */
const PATIENCE = 2000;

/**
 * What stands further down shows once it is known what there is to say: an invitation that came
 * later would push away the button that a thumb is on its way to.
 */
function useSettled(isWhole: boolean) {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    if (!isWhole) return;
    const show = () => setSettled(true);
    const cancels = [whenCalm(show, 100), clock.after(PATIENCE, show)];
    return () => {
      for (const cancel of cancels) cancel();
    };
  }, [isWhole]);
  return isSettled;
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
  hidden: { display: 'none' },
});
