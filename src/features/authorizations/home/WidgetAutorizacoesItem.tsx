import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { boxStyle } from '@/ui/kit/Box';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { row, space } from '@/ui/theme';
import type { ResumoSituacao } from '../services';
import { Situacao } from '../situations/autorizacao';
import {
  Autorizado,
  Cancelado,
  EmAnalise,
  NaoAutorizado,
  ParcialmenteAutorizado,
  Pendente,
} from './statusDrawings';

const DRAWINGS: Partial<Record<string, ComponentType<SvgProps>>> = {
  [Situacao.AUTORIZADA]: Autorizado,
  [Situacao.EM_ANALISE]: EmAnalise,
  [Situacao.NEGADA]: NaoAutorizado,
  [Situacao.PENDENTE]: Pendente,
  [Situacao.PENDENTE_OUTRO]: Pendente,
  [Situacao.CANCELADA]: Cancelado,
  [Situacao.PARCIALMENTE_AUTORIZADA]: ParcialmenteAutorizado,
};

/** The last tile in view is cut off, which tells that the row goes on. */
const TILES_IN_VIEW = 3.75;

/** With a name in two lines. */
export const TILE_HEIGHT = 78;

interface WidgetAutorizacoesItemProps {
  item: ResumoSituacao;
  onPress: () => void;
}

export function WidgetAutorizacoesItem({ item, onPress }: WidgetAutorizacoesItemProps) {
  const { width } = useWindowDimensions();
  const { situacao, situacaoDesc, qtde } = item;
  const Drawing = DRAWINGS[situacao ?? ''];

  return (
    <Touchable
      activeOpacity={0.6}
      onPress={onPress}
      style={[boxStyle, styles.tile, { minWidth: width / TILES_IN_VIEW }]}
    >
      <View style={styles.top}>
        <Text look="strong">{String(qtde ?? 0).padStart(2, '0')}</Text>
        {Drawing && <Drawing height={22} width={22} />}
      </View>
      <Text look="footnote" numberOfLines={2} style={styles.name}>
        {inTwoLines(situacaoDesc ?? '')}
      </Text>
    </Touchable>
  );
}

const LINE = 12;

/** Broken here, between words: a tile grows with large texts instead of cutting a word in two. */
function inTwoLines(name: string) {
  const gap = name.length > LINE ? name.lastIndexOf(' ', Math.max(LINE, name.length / 2)) : -1;
  return gap < 0 ? name : `${name.slice(0, gap)}\n${name.slice(gap + 1)}`;
}

const styles = StyleSheet.create({
  tile: { gap: space.s, minHeight: TILE_HEIGHT, padding: space.s },
  top: { ...row, gap: space.s, justifyContent: 'space-between' },
  name: { lineHeight: 15 },
});
