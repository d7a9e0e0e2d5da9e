import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useUsuario } from '@/core/slices';
import { keepsAllButWhatsApp } from '@/platform/openOutside';
import { EmptyState } from '@/ui/kit/EmptyState';
import { Header } from '@/ui/kit/Header';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { HTML } from '@/ui/kit/HTML';
import { SitePage } from '@/ui/kit/SitePage';
import { useContentStyle } from '@/ui/kit/useContentStyle';
import { Page, TextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { getLinkReembolso } from './services';
import { withLinks } from './withLinks';

const TITLE = 'Reembolso';

/** The partner's site for the member's own card, or why there is none. */
export function ReembolsoTRUV() {
  const cartao = useUsuario()?.cartao;
  const { data, error, isLoading, reload } = useLoad(getLinkReembolso, cartao && [cartao], {
    isBegun: true,
  });
  const contentStyle = useContentStyle(true);

  const isExplained = data && !data.link && !isLoading && !error;
  if (cartao && !isExplained) {
    return (
      <SitePage
        address={(!isLoading && data?.link) || undefined}
        error={error}
        mayLoad={keepsAllButWhatsApp}
        reload={reload}
        title={TITLE}
      />
    );
  }

  const { textoExplicativo, message } = data ?? {};
  return (
    <View style={Page}>
      <Header label={TITLE} type="arrow" />
      <ScrollView contentContainerStyle={[contentStyle, styles.content]}>
        {!cartao && <EmptyState />}
        {textoExplicativo ? <Text color={colors.blackOpacity80}>{textoExplicativo}</Text> : null}
        {message ? (
          <HelperMessage color={colors.darkYellow}>
            <HTML baseFontStyle={MESSAGE} source={{ html: withLinks(message) }} />
          </HelperMessage>
        ) : null}
      </ScrollView>
    </View>
  );
}

const MESSAGE = { ...TextStyleGuide, color: colors.darkYellow };

const styles = StyleSheet.create({ content: { gap: space.m } });
