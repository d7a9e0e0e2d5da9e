/*
 * Lists the procedures of a request as checkboxes, the available ones first and those still
 * awaited after them. The choice belongs to the parent: each touch works out a whole new list of
 * codes and hands it to setSelecionados, and the boxes are drawn from what comes back. Procedures
 * are matched by code alone, so two with the same code are ticked together.
 */
import { StyleSheet, View } from 'react-native';
import { dateUsToDate, formatDate } from '@/core/format';
import { toggled } from '@/core/util/lists';
import { Checkbox } from '@/forms/Checkbox';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, flex, space } from '@/ui/theme';
import type { ProcedimentoExame } from './services';

interface ListaExamesProps {
  /** Their results can be downloaded. */
  itens: ProcedimentoExame[];
  itensFuturo: ProcedimentoExame[];
  /** The codes of some of `itens`, in the order in which they were chosen. */
  selecionados: string[];
  /**
   * Takes the complete new choice, not the code that changed.
   */
  setSelecionados: (selecionados: string[]) => void;
}

/** By its code a procedure is chosen and asked for: a renewed list knows the choice again. */
export const codigoOf = ({ codigo }: ProcedimentoExame) => codigo ?? '';

export function ListaExames({
  itens,
  itensFuturo,
  selecionados,
  setSelecionados,
}: ListaExamesProps) {
  const hasNone = itens.length === 0;
  const isChosen = (item: ProcedimentoExame) => selecionados.includes(codigoOf(item));

  return (
    <View style={styles.list}>
      <Checkbox
        disabled={hasNone}
        label="Todos"
        onChange={(all) => setSelecionados(all ? itens.map(codigoOf) : [])}
        style={hasNone && styles.disabled}
        touchableStyle={styles.all}
        useZeloraStyle
        value={!hasNone && itens.every(isChosen)}
      />
      {/* A code may stand there twice: it is no key. */}
      {itens.map((item, place) => (
        <Procedimento
          isSelected={isChosen(item)}
          item={item}
          key={String(place)}
          onPress={() => setSelecionados(toggled(selecionados, codigoOf(item)))}
        />
      ))}
      {itensFuturo.map((item, place) => (
        <Procedimento item={item} key={`futuro-${String(place)}`} />
      ))}
    </View>
  );
}

interface ProcedimentoProps {
  item: ProcedimentoExame;
  isSelected?: boolean;
  /** Without it there is no result yet. */
  onPress?: () => void;
}

/**
 * The presence of onPress decides the whole look: with it the row is enabled and green at its
 * edge, without it the row is faded, disabled and shows a date.
 */
function Procedimento({ item, isSelected, onPress }: ProcedimentoProps) {
  // A missing code or description is dropped before joining, so no loose dash remains.
  const name = [item.codigo, item.descricao].filter(Boolean).join(' - ');
  // An awaited result with the forecast "20210325" reads "25/03/2021".
  const when = onPress ? 'Disponível' : formatDate(dateUsToDate(item.dataPrevista), 'DD/MM/YYYY');

  return (
    <Checkbox
      accessibilityLabel={`${name}, ${onPress ? when : `previsão de resultado ${when}`}`}
      disabled={!onPress}
      label={
        <View style={styles.texts}>
          <Text look="detail">{name}</Text>
          <View style={[styles.forecast, onPress && styles.available]}>
            <Text look="caption">Previsão de resultado</Text>
            <Text look="note">{when}</Text>
          </View>
        </View>
      }
      onChange={onPress}
      style={!onPress && styles.disabled}
      touchableStyle={styles.item}
      useZeloraStyle
      value={isSelected}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: space.s },
  all: { minHeight: TOUCH_SIZE },
  disabled: { opacity: 0.5 },
  item: { ...borderWithRadius, borderColor: colors.menuBorderGray, padding: space.m },
  texts: { ...flex, gap: space.s },
  forecast: {
    borderColor: colors.mediumGray,
    borderLeftWidth: 3,
    columnGap: space.s,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingLeft: space.s,
  },
  available: { borderColor: colors.green },
});
