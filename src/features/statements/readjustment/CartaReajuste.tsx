import { useParams } from '@/core/navigation';
import type { CartaParams } from '@/core/util/letters';
import { Content } from '@/ui/kit/Content';
import { CartaReajusteList, TITLE } from './CartaReajusteList';
import { DetalheCarta } from './DetalheCarta';

/** The letter that a notification names. One that names none leads to them all. */
export function CartaReajuste() {
  const { id, titulo } = useParams<CartaParams>();
  if (!id) return <CartaReajusteList />;

  return (
    <Content title={titulo || TITLE}>
      <DetalheCarta id={id} />
    </Content>
  );
}
