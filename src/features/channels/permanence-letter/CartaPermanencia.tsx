/*
 * Loads the letter whose id came with the route and hands it to the shared letter page.
 */
import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { Letter, LetterPage } from '@/ui/kit/LetterPage';
import type { CartaPermanenciaRoutes } from './routes';
import { getCartaPermanencia } from './services';

export function CartaPermanencia() {
  const params = useParams<CartaPermanenciaRoutes, 'CartaPermanencia'>();
  // Without an id, or with 0, the arguments are false instead of a list, and nothing is requested.
  const load = useLoad(getCartaPermanencia, !!params.id && [params.id]);

  return (
    <LetterPage load={load} params={params} unnamed={<Letter />}>
      {(carta) => <Letter {...carta} />}
    </LetterPage>
  );
}
