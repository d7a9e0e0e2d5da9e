import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { CardItem } from '@/ui/kit/CardItem';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import { Image } from '../Image';
import { getImagemUrl } from '../images';
import type { OrientacaoSaude } from './services';

interface OrientacaoCardProps {
  data: OrientacaoSaude;
  onPress: (orientacao: OrientacaoSaude) => void;
}

export function OrientacaoCard({ data, onPress }: OrientacaoCardProps) {
  const { titulo, nome, pathArquivoImagem, nomeSingular, dtVigenciaInicio, lido } = data;
  return (
    <CardItem hideShadow onPress={() => onPress(data)} style={styles.card} useZeloraStyle>
      <View style={styles.content}>
        <Image source={{ uri: getImagemUrl(pathArquivoImagem) }} style={styles.picture} />
        <View style={flex}>
          <Text look="heading" numberOfLines={2}>
            {titulo || nome}
          </Text>
          {nomeSingular && dtVigenciaInicio ? (
            <Text look="caption">
              {`${nomeSingular} em ${formatDate(dtVigenciaInicio, 'DD/MM/YY')}`}
            </Text>
          ) : null}
        </View>
      </View>
      <CapsuleTag
        label={lido ? 'lido' : 'não lido'}
        type={lido ? 'lightLimeGreen2' : 'red'}
        useZeloraStyle
      />
    </CardItem>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: space.s },
  content: { ...row, gap: space.m, minHeight: 75 },
  picture: { borderRadius: 10, height: 71, width: 60 },
});
