import { memo, startTransition, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate, textToLowerFormatter } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { groupsOf } from '@/core/util/lists';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { careCard, colors, flex, row, space } from '@/ui/theme';
import { momentoRes } from '../momentoRes';
import { ResVazio } from '../ResVazio';
import type { RegistroRes } from './records';

interface ListProps {
  list: Maybe<RegistroRes[]>;
  onCardPress: (resultado: RegistroRes) => void;
}

/** A year may hold hundreds of results: drawn all at once, they would hold up the finger. */
const DAYS_AT_ONCE = 10;

export function ResResultadoExamesAtendimentosListagemList({ list, onCardPress }: ListProps) {
  const days = groupsOf(list, ({ data }) => formatDate(momentoRes(data)));
  const [shown, setShown] = useState(DAYS_AT_ONCE);
  useEffect(() => {
    if (shown < days.length) startTransition(() => setShown(shown + DAYS_AT_ONCE));
  }, [shown, days.length]);

  if (days.length === 0) return <ResVazio text="Sem resultados de exames e atendimentos" />;
  return (
    <View style={styles.days}>
      {days.slice(0, shown).map((day) => (
        <Dia key={day[0].id} onCardPress={onCardPress} resultados={day} />
      ))}
    </View>
  );
}

interface DiaProps extends Pick<ListProps, 'onCardPress'> {
  resultados: [RegistroRes, ...RegistroRes[]];
}

/** Those that stand already are left alone while further ones come. */
const Dia = memo(({ resultados, onCardPress }: DiaProps) => (
  <View style={styles.day}>
    <Text accessibilityRole="header" look="label">
      {nameOf(resultados[0]) || 'Data não informada'}
    </Text>
    {resultados.map((resultado) => (
      <ResResultadoExamesAtendimentosListagemListCard
        item={resultado}
        key={resultado.id}
        onPress={() => onCardPress(resultado)}
      />
    ))}
  </View>
));

/** "Sex, dia 6 de março de 2026". */
const nameOf = ({ data }: RegistroRes) =>
  textToLowerFormatter(formatDate(momentoRes(data), 'ddd, [dia] D [de] MMMM [de] YYYY'));

interface CardProps {
  item: RegistroRes;
  onPress: () => void;
}

function ResResultadoExamesAtendimentosListagemListCard({ item, onPress }: CardProps) {
  const time = formatDate(momentoRes(item.data), 'HH:mm');
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={styles.line}>
        <Text look="strong" style={flex}>
          {item.valor || 'Resultado'}
        </Text>
        <svgIcons.ArrowRight />
      </View>
      {time !== '' && (
        <Text color={colors.darkGray3} look="footnote">
          {`REALIZADO ÀS ${time}`}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  days: { gap: space.l },
  day: { gap: space.s },
  card: { ...careCard, gap: space.xs, padding: space.m },
  line: { ...row, gap: space.s },
});
