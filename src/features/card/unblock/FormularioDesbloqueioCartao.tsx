import { useState } from 'react';
import { useInView, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { FormAlteracaoCadastral, type ValoresCadastro } from '@/features/requests/registration';
import { Content } from '@/ui/kit/Content';
import type { DesbloqueioRoutes } from '../routes';
import { loadBlockedCards } from './loadBlockedCards';
import { ResultadoDesbloqueio, tellUnblocked } from './ResultadoDesbloqueio';
import { alteracaoCadastralCustomizadaDesbloquearCartao, type Desbloqueio } from './services';

const FAILED = 'Não foi possível solicitar a alteração, tente novamente.';

async function confirmData(values: ValoresCadastro) {
  const outcome = await alteracaoCadastralCustomizadaDesbloquearCartao(values);
  if (!outcome.ok && !outcome.dropped) say('error', FAILED);
  return outcome;
}

/** Unblocks a card once the member has confirmed their registration data. */
export function FormularioDesbloqueioCartao() {
  const { item } = useParams<DesbloqueioRoutes['FormularioDesbloqueioCartao']>();
  const navigation = useNavigation<DesbloqueioRoutes>();
  const isInView = useInView();
  const [result, setResult] = useState<Desbloqueio>();

  const [send] = usePress(confirmData, {
    taken(desbloqueio) {
      if (isInView()) return setResult(desbloqueio);
      tellUnblocked();
      void loadBlockedCards(true);
    },
  });

  return (
    <Content title="DESBLOQUEAR CARTÃO">
      <FormAlteracaoCadastral item={item} onSubmit={send} submitButton />
      <ResultadoDesbloqueio
        onClosed={() => navigation.navigate('DesbloqueioCartao')}
        result={result}
      />
    </Content>
  );
}
