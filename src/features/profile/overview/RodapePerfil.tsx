import { StyleSheet, View } from 'react-native';
import { ENV } from '@/core/config';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { device } from '@/platform/device';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { UnderlinedLink } from '../components/UnderlinedLink';

/** Testers must be able to tell which build they hold. */
const IS_TEST_BUILD = ['DEV', 'HOM', 'QA'].includes(ENV);

export function RodapePerfil() {
  const navigation = useNavigation();
  const mayRate = usePermission(F.PAGE_FEEDBACK);

  return (
    <View style={styles.footer}>
      {mayRate && (
        <UnderlinedLink
          label="Avalie o aplicativo"
          onPress={() => navigation.navigate('AvaliarApp')}
          style={styles.link}
        />
      )}
      <Text color={colors.grayLight} look="footnote">
        VERSÃO {device.appVersion}
        {IS_TEST_BUILD && ` (${device.build})`}
      </Text>
      {IS_TEST_BUILD && <CapsuleTag label={ENV} style={styles.tag} type="limeGreen" />}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', marginTop: space.m },
  link: { marginBottom: space.l },
  tag: { alignSelf: 'center' },
});
