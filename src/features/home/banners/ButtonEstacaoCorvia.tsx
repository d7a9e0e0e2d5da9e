import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { images } from '@/ui/images';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { pressServicoExterno, useServicosExternos } from '../grid/servicoExterno';
import { Strip } from './Strip';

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
    <Strip color={colors.lightGreen2} height={73} onPress={open} picture={images.btEstacaoCorviaBg}>
      <Text
        allowFontScaling={false}
        color={colors.white}
        size={20}
        style={styles.title}
        weight="semibold"
      >
        Estação Corvia
      </Text>
      <Text allowFontScaling={false} color={colors.darkPurple} look="note" style={styles.subtitle}>
        Agende sua consulta, 24 horas e 100% on-line.
      </Text>
    </Strip>
  );
}

const styles = StyleSheet.create({
  title: { lineHeight: 24 },
  subtitle: { lineHeight: 15, maxWidth: '55%' },
});
