import type { ReactNode } from 'react';
import { useLoad } from '@/core/hooks';
import { type Outcome, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useParams } from '@/core/navigation';
import { useUsuario } from '@/core/slices';
import { theOnly } from '@/core/util/lists';
import type { ContentProps } from '@/ui/kit/Content';
import { EmptyState } from '@/ui/kit/EmptyState';
import { LoadContent } from '@/ui/kit/LoadContent';
import { isPaid } from '../boleto';
import type { BoletosRoutes } from '../routes';
import { type Boleto, getBoletosPendentes } from '../services';
import { boletos } from '../topics';

/** The bill as it is now; null once there is nothing to pay any more. */
async function getPendente(cartao: Maybe<string>, opened: Boleto): Promise<Outcome<Boleto | null>> {
  if (!cartao || !opened.doc) return success(opened);
  const list = await getBoletosPendentes(cartao);
  if (!list.ok) return list;
  const sameDoc = list.data.filter(({ doc }) => doc === opened.doc);
  if (sameDoc.length === 0) return success(null);
  // One that was issued again may keep its number, and the code of another would be paid unseen.
  const now = theOnly(sameDoc, ({ vencimento }) => vencimento === opened.vencimento) ?? opened;
  return success(isPaid(now) ? null : now);
}

interface BoletoAPagarProps extends Omit<ContentProps, 'children' | 'refreshControl'> {
  children: (boleto: Boleto) => ReactNode;
}

/** A screen by which the bill that it was opened with is paid: once, wherever that was done. */
export function BoletoAPagar({ children, ...frame }: BoletoAPagarProps) {
  const { boleto: opened } = useParams<BoletosRoutes, 'PagarFatura' | 'PagarQRCode'>();
  const cartao = useUsuario()?.cartao;
  const load = useLoad(getPendente, [cartao, opened], { of: boletos, given: opened });

  return (
    <LoadContent {...frame} load={load}>
      {(boleto) =>
        boleto ? (
          children(boleto)
        ) : (
          <EmptyState
            text="Ele pode já ter sido pago. Confira no histórico de pagamentos."
            title="Este boleto não está mais pendente"
          />
        )
      }
    </LoadContent>
  );
}
