/*
 * Draws one group of search results: a bar with its name, then an entry for each procedure, which
 * is either a message or a checkbox with the required documents. The selection belongs to the
 * parent. It comes down as a list and goes back up through the state setter, which each row calls
 * with an update function.
 */
import { type Dispatch, memo, type SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/forms/Checkbox';
import { Text } from '@/ui/Text';
import { colors, fonts, space } from '@/ui/theme';
import type { EventoGuiaFacil, GrupoEventoGuiaFacil } from './services';

interface GrupoResultadoProps {
  grupo: GrupoEventoGuiaFacil;
  /** What was ticked, in that order. */
  selecionados: EventoGuiaFacil[];
  /**
   * The state setter itself, not a callback made on each render: its identity stays the same, and
   * without that memo could not spare the other rows.
   */
  onChange: Dispatch<SetStateAction<EventoGuiaFacil[]>>;
}

/** The procedures of one group, each with its documents. */
export const GrupoResultado = ({ grupo, selecionados, onChange }: GrupoResultadoProps) => (
  <View style={styles.group}>
    <View style={styles.bar}>
      <Text accessibilityRole="header" look="label">
        {grupo.estrutura}
      </Text>
    </View>
    {grupo.list.map((evento, place) => (
      // A code may stand there twice: it is no key.
      <View key={String(place)} style={styles.entry}>
        {evento.mensagemErro ? (
          <Text>{evento.mensagemErro}</Text>
        ) : (
          <Evento
            evento={evento}
            isTicked={selecionados.some(({ codigo }) => codigo === evento.codigo)}
            onChange={onChange}
          />
        )}
      </View>
    ))}
  </View>
);

interface EventoProps extends Pick<GrupoResultadoProps, 'onChange'> {
  evento: EventoGuiaFacil;
  /**
   * A plain boolean instead of the list, so that the prop changes only for rows whose own tick
   * changed. It is found by code, so rows that share a code are ticked together.
   */
  isTicked: boolean;
}

/** A group may have hundreds of them: a tick draws only its own anew. */
const Evento = memo(({ evento, isTicked, onChange }: EventoProps) => {
  const { codigo, descricao, motivosRacionalizacao } = evento;

  // Works on the list that React passes in. The row does not get the selection as a prop, and a
  // memoized row would hold an old one.
  const tick = (isWanted: boolean) =>
    onChange((selecionados) => {
      // Taking the code out first keeps it in the list at most once, even when it stands in two
      // groups, and puts a new tick last. From 50, 40, unticking 50 leaves 40, and ticking it
      // again gives 40, 50, which is the order of the shared text.
      const others = selecionados.filter((other) => other.codigo !== codigo);
      return isWanted ? [...others, evento] : others;
    });

  return (
    <>
      <Checkbox
        label={`${descricao ?? ''} (${codigo ?? ''})`}
        labelStyle={styles.name}
        onChange={tick}
        value={isTicked}
      />
      <View style={styles.documents}>
        <Text look="caption">Documentação mínima para análise:</Text>
        <Text look="detail">{motivosRacionalizacao}</Text>
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  group: { marginBottom: space.m },
  bar: {
    backgroundColor: colors.lightGray,
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
  },
  entry: { gap: space.s, paddingHorizontal: space.m, paddingVertical: space.m },
  name: { fontFamily: fonts.corviaSansSemiBold },
  documents: { gap: space.xxs, marginLeft: 25 },
});
