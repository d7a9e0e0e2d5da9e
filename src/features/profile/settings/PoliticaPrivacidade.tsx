/*
 * Shows the cooperative's privacy policy, or the site's own page when the address is missing or
 * empty.
 */
import { SITE_URL } from '@/core/config';
import { useSingular } from '@/core/slices';
import { withScheme } from '@/platform/schemes';
import { SitePage } from '@/ui/kit/SitePage';

export function PoliticaPrivacidade() {
  const address = useSingular()?.urlPoliticaPrivacidade || `${SITE_URL}politicaprivacidade.html`;
  return <SitePage address={withScheme(address)} title="Política de Privacidade" />;
}
