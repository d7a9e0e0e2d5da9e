/*
 * Draws one care line as a card with its picture, its title and a tag for the member's situation,
 * and opens the details when pressed. The invitation arrives beside the care line and is merged
 * into it only for the details screen, which hands it on when the member wants to join.
 */
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { CardItem } from '@/ui/kit/CardItem';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import { Image } from '../Image';
import { getImagemUrl } from '../images';
import type { Convite, ProgramaSaude } from './records';
import type { ProgramasSaudeRoutes } from './routes';

/**
 * A situation that is absent or not listed finds nothing, and the card then has no tag. Maybe in
 * the key type lets an absent value be looked up without a check before it.
 */
const SITUATIONS = new Map<Maybe<string>, { label: string; type: string }>([
  ['PERFIL_DO_USUARIO', { label: 'Quero participar', type: 'darkYellow2' }],
  ['PARTICIPEI', { label: 'Participei', type: 'lightBlue' }],
  ['PARTICIPO', { label: 'Participando', type: 'lightLimeGreen2' }],
  ['CONVIDADO', { label: 'Convidado', type: 'darkYellow2' }],
]);

interface ProgramaSaudeCardProps {
  data: ProgramaSaude;
  /**
   * Undefined where there is no invitation. It is written after the spread of data, so it replaces
   * a convite that data may hold, even when it is undefined.
   */
  convite: Convite | undefined;
}

export function ProgramaSaudeCard({ data, convite }: ProgramaSaudeCardProps) {
  const navigation = useNavigation<ProgramasSaudeRoutes>();
  const situation = SITUATIONS.get(data.situacaoBeneficiario);
  return (
    <CardItem
      hideShadow
      onPress={() =>
        navigation.navigate('DetalhesProgramaSaude', { programaSaude: { ...data, convite } })
      }
      style={styles.card}
      useZeloraStyle
    >
      <View style={styles.content}>
        <Image
          contentFit="contain"
          source={{ uri: getImagemUrl(data.pathArquivoImagem) }}
          style={styles.picture}
        />
        <View style={flex}>
          <Text numberOfLines={2} weight="bold">
            {data.titulo}
          </Text>
          {situation && <CapsuleTag {...situation} useZeloraStyle />}
        </View>
      </View>
    </CardItem>
  );
}

/**
 * A picture that can't be had draws nothing, and the minimum height then keeps the card about as
 * tall as one with its picture of 71.
 */
const styles = StyleSheet.create({
  card: { marginBottom: space.s },
  content: { ...row, gap: space.m, minHeight: 75 },
  picture: { borderRadius: 10, height: 71, width: 60 },
});
