import { failure, type Outcome } from '@/core/http';
import { markScreen } from '@/core/navigation';
import { links } from '@/platform/links';
import { siteIn } from './services';

const NOT_OPENED = 'Não foi possível abrir o clube de benefícios, tente novamente';

/**
 * Opens the site that a page leads to. Call it within the press, with the page still to come.
 * Whoever leaves the screen meanwhile is not pulled out of the app.
 */
export async function openSite(page: Promise<Outcome<string>>): Promise<Outcome> {
  const isInView = markScreen();
  const site = page.then((came) => (came.ok && isInView() ? siteIn(came.data) : undefined));
  try {
    await links.open(site);
  } catch {
    return failure(NOT_OPENED);
  }
  return page;
}
