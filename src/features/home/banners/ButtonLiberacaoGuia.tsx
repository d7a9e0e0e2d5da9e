import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { BannerLiberacaoGuias } from '@/ui/icons/drawn/BannerLiberacaoGuias';
import { Touchable } from '@/ui/kit/Touchable';
import { hitSlop } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import { useIsTablet } from '@/ui/useIsTablet';

/** The slide that the app adds to the published ones: the way to have a guide released. */
export function ButtonLiberacaoGuia({ onPress }: { onPress?: () => void }) {
  const navigation = useNavigation();
  const isTablet = useIsTablet();
  const isAllowed = usePermission(FUNCIONALIDADES.PAGE_SOLICITACOES);
  if (!isAllowed) return null;

  const open = () => {
    logEvent('banner_home_liberacaoGuias');
    onPress?.();
    navigation.navigate('LiberacaoGuia');
  };

  return (
    <Touchable activeOpacity={0.8} hitSlop={hitSlop} onPress={open} style={styles.banner}>
      <BannerLiberacaoGuias height="100%" style={styles.art} width={isTablet ? '45%' : '100%'} />
      <Text
        color={colors.darkBlue}
        look="title"
        maxFontSizeMultiplier={1.15}
        style={styles.title}
        weight="bold"
      >
        Liberação de Guias
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { ...flex, backgroundColor: colors.lightLimeGreen3, justifyContent: 'center' },
  art: { position: 'absolute', right: 0 },
  title: { lineHeight: 21, marginLeft: space.m, maxWidth: '50%' },
});
