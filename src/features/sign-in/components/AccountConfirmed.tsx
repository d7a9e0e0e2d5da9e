import { useLoad } from '@/core/hooks';
import { reloadRecord } from '@/core/session';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Skeleton } from '@/ui/kit/Skeleton';

const reloadQuietly = () => reloadRecord({ quiet: true });

/**
 * Follows the right code, which cannot be used twice: loads the record of the confirmed account,
 * with which the app leaves this page by itself.
 */
export function AccountConfirmed() {
  const { isLoading, reload } = useLoad(reloadQuietly, []);

  return isLoading ? (
    <Skeleton blocks={[{ height: 80 }]} />
  ) : (
    <ErrorState
      onPressRefresh={reload}
      showButtonSuporte={false}
      text="Seu código foi aceito, mas não foi possível carregar os seus dados. Tente novamente"
    />
  );
}
