import { Image, StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { images } from '@/ui/images';
import { Touchable } from '@/ui/kit/Touchable';
import { hitSlop, WidgetHomeContainer } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { pressServicoExterno, useServicosExternos } from '../grid/servicoExterno';

/** The way to the cooperative's online consultations, where it has them. */
export function ButtonEstacaoCorvia() {
  const navigation = useNavigation();
  const isAllowed = usePermission(FUNCIONALIDADES.FUNC_ESTACAO_CORVIA);
  const { servicosExternos } = useServicosExternos();
  const servico = servicosExternos?.find(
    ({ chaveIdentificacao }) => chaveIdentificacao === 'estacao_corvia',
  );
  if (!servico || !isAllowed) return null;

  const open = () => {
    logEvent('banner_home_estacaoCorvia');
    return pressServicoExterno(servico, navigation);
  };

  return (
    <Touchable
      activeOpacity={0.6}
      hitSlop={hitSlop}
      onPress={open}
      style={[WidgetHomeContainer, styles.card]}
    >
      <Image resizeMode="contain" source={images.btEstacaoCorviaBg} style={styles.picture} />
      <View style={styles.texts}>
        <Text
          allowFontScaling={false}
          color={colors.white}
          size={20}
          style={styles.title}
          weight="semibold"
        >
          Estação Corvia
        </Text>
        <Text
          allowFontScaling={false}
          color={colors.darkPurple}
          look="note"
          style={styles.subtitle}
        >
          Agende sua consulta, 24 horas e 100% on-line.
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.lightGreen2,
    borderRadius: 8,
    justifyContent: 'center',
    minHeight: 73,
    overflow: 'hidden',
    paddingVertical: space.s,
  },
  picture: { height: '100%', position: 'absolute', right: 0 },
  texts: { paddingHorizontal: space.m },
  title: { lineHeight: 24 },
  subtitle: { lineHeight: 15, maxWidth: '55%' },
});
