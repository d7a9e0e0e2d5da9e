import type { Banner } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { convertAndNavigateToPage } from '@/core/navigation/pages';
import { pressServicoExterno, useServicosExternos } from '../grid/servicoExterno';

/** The page that each kind of banner opens; any other kind names its own. */
const TipoBannerPagina = new Map<Banner['tipo'], string>([
  ['NOTICIA', 'NoticiaPage'],
  ['LINK_EXTERNO', 'ServicoExterno'],
  ['CAMPANHA', 'CampanhaPageDetalhe'],
]);

export const pageOf = ({ tipo, funcionalidade }: Banner) =>
  TipoBannerPagina.get(tipo) ?? funcionalidade;

export type BannerProps = Banner & {
  /** Called before the banner's target opens. */
  onPress?: () => void;
};

/** What a press on a published banner does. */
export function useBannerPress({ onPress, ...banner }: BannerProps) {
  const navigation = useNavigation();
  const { findServicoExternoById } = useServicosExternos();

  return () => {
    onPress?.();
    const id = banner.idExterno ?? undefined;
    const servico = banner.tipo === 'LINK_EXTERNO' && findServicoExternoById(id);
    if (servico) return pressServicoExterno(servico, navigation);
    const page = pageOf(banner);
    return convertAndNavigateToPage(navigation, page, { id, tipo: page, idBanner: banner.id });
  };
}
