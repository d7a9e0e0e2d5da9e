import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoad, usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { Header } from '@/ui/kit/Header';
import { Load } from '@/ui/kit/Load';
import { useContentStyle } from '@/ui/kit/useContentStyle';
import { Page } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { openSite } from './openSite';
import type { ClubeBeneficiosRoutes } from './routes';
import { getClubeBeneficios, getRedirectInfo } from './services';

const FAILURE = {
  text: 'Não foi possível verificar o seu registro neste Programa de Relacionamento',
};

/** The door to the benefits club: with an account to its site, else to a sign-in or a sign-up. */
export function ClubeBeneficios() {
  const registro = useLoad(getClubeBeneficios, []);
  const contentStyle = useContentStyle(true);

  return (
    <View style={Page}>
      <Header label="CLUBE DE BENEFÍCIOS" type="arrow" />
      <ScrollView contentContainerStyle={[contentStyle, styles.content]}>
        <Load failure={FAILURE} load={registro}>
          {({ registrado, texto }) => (registrado ? <Access texto={texto} /> : <Join />)}
        </Load>
      </ScrollView>
    </View>
  );
}

function Access({ texto }: { texto: Maybe<string> }) {
  const [access, isOpening] = usePress(() => openSite(getRedirectInfo()));
  return (
    <>
      {texto ? <Text>{texto}</Text> : null}
      <Button label="ACESSAR" loading={isOpening} onPress={access} type="green" />
    </>
  );
}

function Join() {
  const { navigate } = useNavigation<ClubeBeneficiosRoutes>();
  return (
    <>
      <Button label="LOGIN" onPress={() => navigate('EntrarClubeBeneficios')} type="green" />
      <Button
        label="Criar Conta"
        onPress={() => navigate('CadastrarClubeBeneficios')}
        type="lightGreen"
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: space.m } });
