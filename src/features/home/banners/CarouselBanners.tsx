import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import type { Banner as Published } from '@/core/member';
import { useRouteTest } from '@/core/navigation';
import { hasPage } from '@/core/navigation/pages';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { useAppSelector } from '@/core/store';
import { NewCarousel } from '@/ui/kit/NewCarousel';
import { WidgetHomeContainer } from '@/ui/styleGuide';
import { flex, space } from '@/ui/theme';
import { useIsTablet } from '@/ui/useIsTablet';
import { Banner } from './Banner';
import { BannerImage } from './BannerImage';
import { ButtonLiberacaoGuia } from './ButtonLiberacaoGuia';
import { pageOf } from './target';

const GUIDE_RELEASE: Published = { funcionalidade: 'ConsultaSolicitacoesPage', fixo: true };

const isOfGuideRelease = ({ funcionalidade }: Published) =>
  funcionalidade === GUIDE_RELEASE.funcionalidade;

/** What the cooperative publishes for the member, one banner after the other. */
export function CarouselBanners() {
  const { width } = useWindowDimensions();
  const isTablet = useIsTablet();
  const banners = useBanners();
  if (banners.length === 0) return null;

  return (
    <View style={WidgetHomeContainer}>
      <NewCarousel
        autoPlay
        autoPlayInterval={3000}
        data={banners}
        height={isTablet ? 120 : width / 5}
        pageName="Destaque"
        renderItem={({ item }) => (
          <View style={styles.slide}>
            <Slide banner={item} />
          </View>
        )}
        width={width}
      />
    </View>
  );
}

function useBanners() {
  const published = useAppSelector(({ beneficiario }) => beneficiario.banners) ?? [];
  const hasGuides = usePermission(FUNCIONALIDADES.PAGE_SOLICITACOES);
  const hasRoute = useRouteTest();

  const all =
    hasGuides && !published.some(isOfGuideRelease) ? [GUIDE_RELEASE, ...published] : published;
  // One that names no page only informs; one that names a page we don't have would mislead.
  return all.filter((banner) => !pageOf(banner) || hasPage(pageOf(banner), hasRoute));
}

function Slide({ banner }: { banner: Published }) {
  const log = () => {
    const fields = Object.entries(banner).flatMap(([name, value]) =>
      value == null ? [] : [[name, value] as const],
    );
    logEvent('banner_home', Object.fromEntries(fields));
  };

  if (banner.foto) return <BannerImage {...banner} foto={banner.foto} onPress={log} />;
  if (banner.fixo && isOfGuideRelease(banner)) return <ButtonLiberacaoGuia />;
  return <Banner {...banner} onPress={log} />;
}

const styles = StyleSheet.create({
  slide: { ...flex, borderRadius: 8, marginHorizontal: space.m, overflow: 'hidden' },
});
