import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import type { CartaParams } from '@/core/util/letters';
import { Letter, LetterPage } from '@/ui/kit/LetterPage';
import { getCartaPermanencia } from './services';

export function CartaPermanencia() {
  const params = useParams<CartaParams>();
  const load = useLoad(getCartaPermanencia, !!params.id && [params.id]);

  return (
    <LetterPage load={load} params={params} unnamed={<Letter />}>
      {(carta) => <Letter {...carta} />}
    </LetterPage>
  );
}
