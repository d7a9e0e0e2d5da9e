import { type Routes, useNavigation, useParams, useRouteTest } from '@/core/navigation';
import { convertAndNavigateToPage, hasPage } from '@/core/navigation/pages';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

export function NotificacaoDefault() {
  const navigation = useNavigation();
  const { titulo, texto, mensagem, pageBotao, tituloBotao } = useParams<
    Routes,
    'NotificacaoPage'
  >();
  const leadsOn = hasPage(pageBotao, useRouteTest());

  return (
    <Content title={titulo ?? ''}>
      <Text color={colors.mediumGray2}>{texto || mensagem}</Text>
      {leadsOn && tituloBotao ? (
        <Button
          label={tituloBotao}
          onPress={() => convertAndNavigateToPage(navigation, pageBotao)}
          style={{ marginTop: space.l }}
          type="green"
        />
      ) : null}
    </Content>
  );
}
