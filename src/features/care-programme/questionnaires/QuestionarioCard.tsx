/*
 * Draws a questionnaire as a card with its picture and title, followed by up to two lines of text
 * and a status tag. Those parts are worked out by the helpers in `./texts`, and an empty result
 * leaves its part out.
 */
import { StyleSheet, View } from 'react-native';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { CardItem } from '@/ui/kit/CardItem';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { Image } from '../Image';
import { getImagemUrl } from '../images';
import type { Questionario } from './services';
import { envioDe, estadoDe, prazoDe, tituloDe } from './texts';

interface QuestionarioCardProps {
  questionario: Questionario;
  /**
   * Left out by the list for a questionnaire without `idAplicacaoPessoa`.
   */
  onPress?: () => void;
}

export function QuestionarioCard({ questionario, onPress }: QuestionarioCardProps) {
  const { pathArquivoImagem } = questionario;
  // Holds the tag's properties, which are spread into it below; a falsy value means no tag.
  const estado = estadoDe(questionario);
  const envio = envioDe(questionario);
  const prazo = prazoDe(questionario);
  return (
    <CardItem hideShadow onPress={onPress} style={styles.card} useZeloraStyle>
      <View style={styles.content}>
        <Image source={{ uri: getImagemUrl(pathArquivoImagem) }} style={styles.picture} />
        <Text look="heading">{tituloDe(questionario)}</Text>
        {envio ? <Text look="caption">{envio}</Text> : null}
        {prazo ? <Text look="note">{prazo}</Text> : null}
        {estado && <CapsuleTag {...estado} useZeloraStyle />}
      </View>
    </CardItem>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: space.s },
  content: { gap: space.xs },
  picture: { borderRadius: 8, height: 71, width: '100%' },
});
