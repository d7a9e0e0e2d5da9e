/*
 * Draws one exam request as a touchable card with its place as the heading. It holds no state and
 * doesn't navigate: the list that renders it decides through onPress what a touch opens.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetterOfWords } from '@/core/format';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, flex, row, space } from '@/ui/theme';
import type { ExameOnline } from './services';

interface ItemResultadoExameProps {
  exame: ExameOnline;
  onPress: () => void;
}

/**
 * Protocol, guide and requester each take a line only when they have a value, so a sparse request
 * gives a shorter card without empty labels. The requester's name is recapitalised for display
 * alone; the exam itself stays as it was received.
 */
export const ItemResultadoExame = ({ exame, onPress }: ItemResultadoExameProps) => (
  <Touchable activeOpacity={0.6} onPress={onPress} style={styles.item}>
    <View style={styles.lines}>
      <Text look="heading">{exame.nomeLocal}</Text>
      {exame.protocolo ? (
        <Text look="detail">{`Protocolo de atendimento ${exame.protocolo}`}</Text>
      ) : null}
      {exame.numeroGuia ? <Text look="detail">{`Guia ${exame.numeroGuia}`}</Text> : null}
      {exame.nomeSolicitante ? (
        <View style={styles.person}>
          <Icon color={colors.grayLight} name="user" size={14} />
          <Text look="detail" style={flex}>
            {`Solicitante: ${capitalizeFirstLetterOfWords(exame.nomeSolicitante)}`}
          </Text>
        </View>
      ) : null}
    </View>
    <Icon color={colors.green} name="thin-arrow-right" size={18} />
  </Touchable>
);

const styles = StyleSheet.create({
  item: {
    ...borderWithRadius,
    ...row,
    borderColor: colors.menuBorderGray,
    gap: space.s,
    marginTop: space.s,
    padding: space.m,
  },
  lines: { ...flex, gap: space.xs },
  person: { ...row, gap: space.xs },
});
