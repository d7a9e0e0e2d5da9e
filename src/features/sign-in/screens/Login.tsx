import { Image, StyleSheet, View } from 'react-native';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { images } from '@/ui/images';
import { Button } from '@/ui/kit/Button';
import { Link } from '@/ui/kit/Link';
import { colors, fonts, padding } from '@/ui/theme';
import { SafeArea } from '../components/SafeArea';
import type { AuthRoutes } from '../routes';

/** The first thing that anybody sees of the app. */
export function Login() {
  const navigation = useNavigation<AuthRoutes>();
  const hasGuiaMedico = useCanOpen('GuiaMedico');

  return (
    <SafeArea style={styles.page}>
      <View style={styles.brand}>
        <Image accessibilityLabel="Corvia" source={images.CorviaLogoPNG} style={styles.logo} />
      </View>
      <View style={styles.ways}>
        <Button label="Entrar" onPress={() => navigation.navigate('Entrar')} stretch type="white" />
        <Button
          label="Criar nova conta"
          onPress={() => navigation.navigate('Cadastro')}
          stretch
          style={styles.register}
          type="green"
          uppercase={false}
        />
        {hasGuiaMedico && (
          <Link
            config={linkConfig}
            label="Acessar o guia médico online"
            onPress={() => navigation.navigate('GuiaMedico', { screen: 'GuiaMedico', params: {} })}
            style={styles.link}
          />
        )}
      </View>
    </SafeArea>
  );
}

const linkConfig = {
  backgroundColor: colors.transparent,
  color: colors.white,
  fontFamily: fonts.corviaSansSemiBold,
  onClickBackgroundColor: colors.transparent,
};

const styles = StyleSheet.create({
  page: { backgroundColor: colors.green, flex: 1 },
  brand: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  logo: { height: 75, width: 225 },
  ways: { flex: 1, justifyContent: 'flex-end', padding: padding.padding * 1.5 },
  register: { borderColor: colors.white, marginTop: padding.padding },
  link: { alignSelf: 'center', marginVertical: padding.padding * 2 },
});
