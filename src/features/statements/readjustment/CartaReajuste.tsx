import { useParams } from '@/core/navigation';
import { Content } from '@/ui/kit/Content';
import { CartaReajusteList, TITLE } from './CartaReajusteList';
import { DetalheCarta } from './DetalheCarta';
import type { CartaReajusteRoutes } from './routes';

/** The letter that a notification names. One that names none leads to them all. */
export function CartaReajuste() {
  const { id, titulo } = useParams<CartaReajusteRoutes, 'CartaReajuste'>();
  if (!id) return <CartaReajusteList />;

  return (
    <Content title={titulo || TITLE}>
      <DetalheCarta id={id} />
    </Content>
  );
}
