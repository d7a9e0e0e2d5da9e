/*
 * Shows the entry page: a logo in the upper half and, at the bottom, buttons that lead to sign-in
 * and registration. A link to the medical guide joins them when that page can be opened. It keeps
 * no state of its own and only navigates.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { images } from '@/ui/images';
import { Button } from '@/ui/kit/Button';
import { ScrolledButton } from '@/ui/kit/FixedBottom';
import { Link } from '@/ui/kit/Link';
import { colors, fonts, space } from '@/ui/theme';
import { SafeArea } from '../components/SafeArea';
import type { AuthRoutes } from '../routes';

/** The first thing that anybody sees of the app. */
export function Login() {
  const navigation = useNavigation<AuthRoutes>();
  // Asked on render, so the link is left out altogether rather than shown and refused.
  const hasGuiaMedico = useCanOpen('GuiaMedico');

  // The symbol comes first so that the logo and buttons are drawn over it. It is decoration and
  // hidden from screen readers, whereas the logo is read out by name.
  return (
    <SafeArea style={styles.page}>
      <Image accessible={false} source={images.simboloFundo} style={styles.symbol} />
      <View style={styles.brand}>
        <Image accessibilityLabel="Corvia" source={images.logoEntrada} />
      </View>
      <View style={styles.ways}>
        <ScrolledButton>
          <Button
            label="Entrar"
            onPress={() => navigation.navigate('Entrar')}
            stretch
            type="white"
          />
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
              onPress={() =>
                navigation.navigate('GuiaMedico', { screen: 'GuiaMedico', params: {} })
              }
              style={styles.link}
            />
          )}
        </ScrolledButton>
      </View>
    </SafeArea>
  );
}

/**
 * Kept outside the component, so each render passes the same object.
 */
const linkConfig = {
  backgroundColor: colors.transparent,
  color: colors.white,
  fontFamily: fonts.corviaSansSemiBold,
  onClickBackgroundColor: colors.transparent,
};

/**
 * The symbol hangs 170 points past the right edge and `overflow: 'hidden'` on the page crops it.
 * Being absolute it takes no room, so `brand` and `ways` share the height between them.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.green, flex: 1, overflow: 'hidden' },
  symbol: { position: 'absolute', right: -170, top: '30%' },
  brand: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  ways: { flex: 1, justifyContent: 'flex-end', padding: space.l },
  register: { borderColor: colors.white, marginTop: space.m },
  link: { alignSelf: 'center', marginTop: space.l },
});
