import { Image, StyleSheet, View } from 'react-native';
import { say } from '@/core/say';
import { images } from '@/ui/images';
import { Touchable } from '@/ui/kit/Touchable';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { PROFISSIONAL, type Prestador, type Qualidade } from '../records';

const has = (flag: Qualidade) => (prestador: Prestador) => prestador[flag] === 'SIM';

const isSpecialist = ({ tipoPrestador, prestadorEspecialidades }: Prestador) =>
  tipoPrestador?.codigo === PROFISSIONAL &&
  prestadorEspecialidades?.some(({ registro, registro2 }) => registro || registro2);

/** `offset` is where its icon begins in the strip of all ten. */
const QUALIFICACOES = [
  { holds: has('icParticipNotivisa'), offset: 27, text: 'Comunicação de eventos adversos' },
  { holds: has('icPosGraduacao'), offset: 50, text: 'Profissional com especialização' },
  { holds: has('icResidencia'), offset: 72.5, text: 'Profissional com residência' },
  { holds: has('icParticipQualissANS'), offset: 118, text: 'Qualidade monitorada' },
  { holds: has('icDoutorado'), offset: 185.5, text: 'Profissional com Doutorado ou Pós-Doutorado' },
  { holds: isSpecialist, offset: 95, text: 'Título de especialista' },
  { holds: has('icQualidadeNacionalA'), offset: 5, text: 'Programa de Acreditação' },
  {
    holds: has('icQualidadeNacionalG'),
    offset: 141.5,
    text: 'Certificações de Entidades Gestoras de Outros Programas de Qualidade',
  },
  { holds: has('icMestrado'), offset: 207, text: 'Profissional com Mestrado' },
  { holds: has('icIso'), offset: 163, text: 'Certificação ISO 9001' },
];

/** The provider's qualifications as icons, each of which explains itself at a press. */
export function GuiaMedicoPrestadorCapacitacao({ prestador }: { prestador: Prestador }) {
  const held = QUALIFICACOES.filter(({ holds }) => holds(prestador));
  if (held.length === 0) return null;

  return (
    <View style={styles.row}>
      <Text look="label">Certificações: </Text>
      {held.map(({ offset, text }) => (
        <Touchable
          accessibilityLabel={text}
          key={text}
          onPress={() => say('info', text)}
          style={styles.target}
        >
          <View style={styles.window}>
            <Image source={images.iconesANS} style={[styles.strip, { top: -offset }]} />
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...row,
    flexWrap: 'wrap',
    paddingHorizontal: space.m,
    paddingTop: space.s,
    borderTopWidth: 1,
    borderColor: colors.lightGray2,
  },
  target: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  window: { width: 15, height: 17, overflow: 'hidden', transform: [{ scale: 1.4 }] },
  strip: { position: 'absolute', width: 15, height: 222 },
});
