import { StyleSheet } from 'react-native';
import { signOut } from '@/core/session';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { HoldScreen } from '@/ui/kit/HoldScreen';
import { SuccessState } from '@/ui/kit/SuccessState';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';

/** Nothing behind this screen works any more. Signing out takes it away with all the others. */
export const ExclusaoLogout = () => (
  <Content
    contentContainerStyle={styles.page}
    showBackButton={false}
    title="Excluir conta do aplicativo"
  >
    <HoldScreen when />
    <SuccessState />
    <Text accessibilityRole="header" look="heading" style={styles.text}>
      Conta removida com sucesso
    </Text>
    <Text look="instruction" style={styles.text}>
      Seus dados de acesso ao aplicativo foram excluídos. Para entrar novamente no aplicativo, crie
      uma nova conta.
    </Text>
    <Button label="Sair" onPress={signOut} style={styles.leave} type="lightGreen" />
  </Content>
);

const styles = StyleSheet.create({
  page: { gap: space.m, justifyContent: 'center' },
  text: { textAlign: 'center' },
  leave: { marginTop: space.m },
});
