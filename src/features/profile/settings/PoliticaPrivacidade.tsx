import { SITE_URL } from '@/core/config';
import { useSingular } from '@/core/slices';
import { SitePage } from '@/ui/kit/SitePage';

export function PoliticaPrivacidade() {
  const address = useSingular()?.urlPoliticaPrivacidade || `${SITE_URL}politicaprivacidade.html`;
  return <SitePage address={address} title="Política de Privacidade" />;
}
