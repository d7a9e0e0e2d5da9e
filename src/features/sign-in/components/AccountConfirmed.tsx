import { useEffect, useEffectEvent } from 'react';
import { useLoad } from '@/core/hooks';
import { say } from '@/core/say';
import { type Beneficiario, followRecord } from '@/core/session';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Skeleton } from '@/ui/kit/Skeleton';

const STILL_PENDING =
  'Seu código foi aceito, mas o cadastro continua pendente. Aguarde um pouco ou peça um novo código';

const isStillPending = ({ usuario }: Beneficiario) => usuario?.situacao === 'PENDENTE';

const loadRecord = () => followRecord((record) => !isStillPending(record));

interface AccountConfirmedProps {
  /** The account waits for its confirmation all the same: the member may try another code. */
  onPending: () => void;
}

/**
 * Follows the right code, which cannot be used twice: loads the record of the confirmed account,
 * with which the app leaves this page by itself.
 */
export function AccountConfirmed({ onPending }: AccountConfirmedProps) {
  const { data, isLoading, reload } = useLoad(loadRecord, []);

  const goBack = useEffectEvent(() => {
    say('warning', STILL_PENDING);
    onPending();
  });
  const isPending = data !== undefined && isStillPending(data);
  useEffect(() => {
    if (isPending) goBack();
  }, [isPending]);

  return isLoading || isPending ? (
    <Skeleton blocks={[{ height: 80 }]} />
  ) : (
    <ErrorState
      onPressRefresh={reload}
      showButtonSuporte={false}
      text="Seu código foi aceito, mas não foi possível carregar os seus dados. Tente novamente"
    />
  );
}
