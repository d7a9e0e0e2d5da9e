import { StyleSheet } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useUsuario } from '@/core/slices';
import { keepsAllButWhatsApp } from '@/platform/openOutside';
import { Content } from '@/ui/kit/Content';
import { EmptyState } from '@/ui/kit/EmptyState';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { HTML } from '@/ui/kit/HTML';
import { SitePage } from '@/ui/kit/SitePage';
import { TextStyleGuide } from '@/ui/styleGuide';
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

  const isExplained = data && !data.link && !isLoading && !error;
  if (cartao && !isExplained) {
    return (
      <SitePage
        address={(!isLoading && data?.link) || undefined}
        error={error}
        mayLoad={keepsAllButWhatsApp}
        reload={reload}
        takesPhotos
        title={TITLE}
      />
    );
  }

  const { textoExplicativo, message } = data ?? {};
  return (
    <Content contentContainerStyle={styles.content} fixedBar title={TITLE}>
      {!cartao && <EmptyState />}
      {textoExplicativo ? <Text color={colors.blackOpacity80}>{textoExplicativo}</Text> : null}
      {message ? (
        <HelperMessage color={colors.darkYellow}>
          <HTML baseFontStyle={MESSAGE} source={{ html: withLinks(message) }} />
        </HelperMessage>
      ) : null}
    </Content>
  );
}

const MESSAGE = { ...TextStyleGuide, color: colors.darkYellow };

const styles = StyleSheet.create({ content: { gap: space.m } });
