/*
 * Tells a member who is out of attempts that the registration team will decide, and offers nothing
 * but the way out. The header, the device's back press and the button share one function for
 * leaving. It loads and stores nothing itself.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useBackPress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { signOut } from '@/core/session';
import { images } from '@/ui/images';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useIsBlocking } from './useIsBlocking';

/** The member has tried too often: now people look at who it is. */
export function AprovacaoPendente() {
  const navigation = useNavigation();
  const isBlocking = useIsBlocking();
  // While identification blocks the app, leaving means signing out; otherwise the member goes to
  // the home by name, not one step back, which could lead to the face check that has just failed.
  const leave = () => (isBlocking ? signOut() : navigation.navigate('Home'));
  useBackPress(leave);

  return (
    <Content onBackPress={leave} title="Confirmação de identidade">
      <View style={styles.notice}>
        <Image accessible={false} source={images.falhaNaConfirmacaoDeIdentidade} />
        <Text look="heading" style={styles.centred}>
          Você excedeu as tentativas de validação de identidade
        </Text>
        <View style={styles.box}>
          <Text look="detail">
            Quem fará a análise da sua identidade será nossa equipe de cadastro, logo você receberá
            uma resposta através do aplicativo
          </Text>
        </View>
      </View>
      <Button label="Voltar para o início" onPress={leave} type="green" />
    </Content>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    flexGrow: 1,
    gap: space.l,
    paddingVertical: space.m,
  },
  centred: { textAlign: 'center' },
  box: { backgroundColor: colors.lightGray4, borderRadius: 8, padding: space.m },
});
