import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsDrawn } from '@/core/hooks';
import { useUsuario } from '@/core/slices';
import { useAppSelector } from '@/core/store';
import { PushNotificationRedirect } from '@/features/notifications';
import { useIdContrato } from '@/features/profile';
import { Boundary } from '@/ui/Boundary';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { lazyComponent } from '@/ui/lazyComponent';
import { SplashScreen } from '@/ui/SplashScreen';
import { Page } from '@/ui/styleGuide';
import { colors, space } from '@/ui/theme';
import { ChatbotButton, ChatbotHomeSpace } from '../components/ChatbotButton';
import { HomeContent, type HomeItem } from '../components/HomeContent';
import { CORNER, HomeHeader } from '../components/HomeHeader';
import { SeloConsumidor } from '../components/SeloConsumidor';
import { useTour } from '../tour/useTour';

const HomeNotices = lazyComponent(() => import('../components/HomeNotices'), 'HomeNotices');

export const ITEMS: HomeItem[] = [
  'CARTAO',
  'BUSCA_FUNCIONALIDADES',
  'CHECKIN_POSITIVACAO',
  'MENU',
  'BOX_SOLICITACOES_COM_PENDENCIA',
  'CONEXAO_SAUDE',
  'PERFIL_SAUDE_QUESTIONARIO',
  'SAUDE',
  'ACESSO_RAPIDO',
  'CARROSSEL_BANNERS',
  'BANNER_APP_VIBO',
  'AUTORIZACOES',
  'BOLETOS',
  'BANNER_ESTACAO_CORVIA',
];

/** Where a member lands. Another contract is another home: nothing of the first one stays. */
export function Home() {
  const isAuthenticated = useAppSelector(({ auth }) => auth.isAuthenticated);
  const contract = useIdContrato();

  return isAuthenticated ? <Contents key={contract} /> : <SplashScreen />;
}

function Contents() {
  const isCancelled = useUsuario()?.contratoCancelado;
  const isTourPending = useTour();
  const isDrawn = useIsDrawn();
  const { bottom } = useSafeAreaInsets();

  return (
    <>
      <PushNotificationRedirect />
      <View style={Page}>
        <HomeHeader />
        <ScrollView
          contentContainerStyle={[styles.content, { paddingBottom: bottom + space.m }]}
          showsVerticalScrollIndicator={false}
          style={styles.scroll}
        >
          {isCancelled && (
            <HelperMessage
              color={colors.darkRed}
              style={styles.notice}
              text="Esse plano está cancelado e algumas funcionalidades estão restritas."
            />
          )}
          <HomeContent items={ITEMS} onTop={!isCancelled}>
            <SeloConsumidor />
            <ChatbotHomeSpace />
          </HomeContent>
        </ScrollView>
        <ChatbotButton autoClose={!isTourPending} />
      </View>
      <Boundary>{isDrawn && <HomeNotices isTourPending={isTourPending} />}</Boundary>
    </>
  );
}

const styles = StyleSheet.create({
  scroll: { marginTop: -CORNER },
  content: { flexGrow: 1, paddingTop: CORNER },
  notice: { marginHorizontal: space.m, marginTop: space.m },
});
