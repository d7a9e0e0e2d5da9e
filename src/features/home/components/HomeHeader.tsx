import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';
import { colors, row, space } from '@/ui/theme';
import { useTelefonesContato } from '../useTelefonesContato';
import { BotaoHeader, SLOP } from './BotaoHeader';
import { BotaoNotificacao } from './BotaoNotificacao';
import { HeaderSaudacao } from './HeaderSaudacao';

/** How far the page below reaches up behind the header's round corner. */
export const CORNER = 20;

export function HomeHeader() {
  const { top } = useSafeAreaInsets();
  const hasQuestions = usePermission(F.PAGE_PERGUNTAS_FREQUENTES);
  const hasNotices = usePermission(F.PAGE_NOTIFICACOES);
  const { exibirSos, exibirTelefonesContato, exibirContato } = useTelefonesContato();

  return (
    <View style={[styles.header, { paddingTop: top + space.m }]}>
      <HeaderSaudacao />
      <View style={styles.buttons}>
        {hasQuestions && (
          <BotaoHeader
            accessibilityLabel="Perguntas frequentes"
            eventName="header_home_faq"
            name="help"
            page="PerguntasFrequentes"
          />
        )}
        {(exibirSos || exibirTelefonesContato || exibirContato) && (
          <BotaoHeader
            accessibilityLabel="Contato com a Corvia"
            eventName="header_home_telefones"
            name="telephone"
            page="HomeTelefones"
          />
        )}
        {hasNotices && <BotaoNotificacao />}
        <BotaoHeader
          accessibilityLabel="Perfil"
          eventName="header_home_perfil"
          name="user-inline"
          page="Perfil"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    ...row,
    backgroundColor: colors.green,
    borderBottomLeftRadius: CORNER,
    gap: space.m,
    justifyContent: 'space-between',
    paddingBottom: space.m,
    paddingHorizontal: space.m,
    // Above the page, which begins behind it.
    zIndex: 1,
  },
  buttons: { flexDirection: 'row', gap: 2 * SLOP },
});
