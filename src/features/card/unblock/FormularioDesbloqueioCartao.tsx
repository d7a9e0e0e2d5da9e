import { useState } from 'react';
import { useInView, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import {
  FormAlteracaoCadastral,
  useCadastro,
  type ValoresCadastro,
} from '@/features/requests/registration';
import { LeaveForm } from '@/forms/LeaveForm';
import { LoadContent } from '@/ui/kit/LoadContent';
import { useLeadOn } from '@/ui/kit/useGoBack';
import type { DesbloqueioRoutes } from '../routes';
import { CartaoDesbloqueado, tellUnblocked } from './CartaoDesbloqueado';
import { alteracaoCadastralCustomizadaDesbloquearCartao, type Desbloqueio } from './services';

const FAILED = 'Não foi possível solicitar a alteração, tente novamente.';

async function confirmData(values: ValoresCadastro) {
  const outcome = await alteracaoCadastralCustomizadaDesbloquearCartao(values);
  if (!outcome.ok && !outcome.dropped && !outcome.error.isUnknown) say('error', FAILED);
  return outcome;
}

/** Unblocks a card once the member has confirmed their registration data. */
export function FormularioDesbloqueioCartao() {
  const load = useCadastro(useParams<DesbloqueioRoutes, 'FormularioDesbloqueioCartao'>().item);
  const navigation = useNavigation<DesbloqueioRoutes>();
  const isInView = useInView();
  // Null once it has been read.
  const [unblocked, setUnblocked] = useState<Desbloqueio | null>();
  const openList = () => navigation.navigate('DesbloqueioCartao');
  const close = useLeadOn(openList);

  const [send, isSending] = usePress(confirmData, {
    taken(desbloqueio) {
      const isSeen = isInView();
      setUnblocked(isSeen ? desbloqueio : null);
      if (isSeen) return;
      tellUnblocked();
      close();
    },
  });

  return (
    <LoadContent fixedBar load={load} title="DESBLOQUEAR CARTÃO">
      {(item) => (
        <>
          <FormAlteracaoCadastral item={item} load={load} onSubmit={send} submitButton>
            <LeaveForm isSafe={isSending || unblocked !== undefined} />
          </FormAlteracaoCadastral>
          <CartaoDesbloqueado
            desbloqueio={unblocked}
            next={openList}
            onClose={() => setUnblocked(null)}
          />
        </>
      )}
    </LoadContent>
  );
}
