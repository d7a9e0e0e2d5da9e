import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/forms/Checkbox';
import { Text } from '@/ui/Text';
import { colors, fonts, space } from '@/ui/theme';
import type { EventoGuiaFacil, GrupoEventoGuiaFacil } from './services';

interface GrupoResultadoProps {
  grupo: GrupoEventoGuiaFacil;
  /** What was ticked, in that order. */
  selecionados: EventoGuiaFacil[];
  onChange: (selecionados: EventoGuiaFacil[]) => void;
}

/** The procedures of one group, each with its documents. */
export function GrupoResultado({ grupo, selecionados, onChange }: GrupoResultadoProps) {
  return (
    <View style={styles.group}>
      <View style={styles.bar}>
        <Text accessibilityRole="header" look="label">
          {grupo.estrutura}
        </Text>
      </View>
      {grupo.list.map((evento, place) => {
        const others = selecionados.filter(({ codigo }) => codigo !== evento.codigo);
        return (
          // A code may stand there twice: it is no key.
          <View key={String(place)} style={styles.entry}>
            {evento.mensagemErro ? (
              <Text>{evento.mensagemErro}</Text>
            ) : (
              <>
                <Checkbox
                  label={`${evento.descricao ?? ''} (${evento.codigo ?? ''})`}
                  labelStyle={styles.name}
                  onChange={(isTicked) => onChange(isTicked ? [...others, evento] : others)}
                  value={others.length < selecionados.length}
                />
                <View style={styles.documents}>
                  <Text look="caption">Documentação mínima para análise:</Text>
                  <Text look="detail">{evento.motivosRacionalizacao}</Text>
                </View>
              </>
            )}
          </View>
        );
      })}
    </View>
  );
}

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
