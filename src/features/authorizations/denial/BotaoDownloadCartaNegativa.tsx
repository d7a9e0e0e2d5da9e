/*
 * Offers the denial letter as a full button, which spins while downloading and is absent for
 * members without the permission.
 */
import { Button } from '@/ui/kit/Button';
import { type CartaNegativaProps, useCartaNegativa } from './useCartaNegativa';

export function BotaoDownloadCartaNegativa(props: CartaNegativaProps) {
  const { isAllowed, isBusy, download } = useCartaNegativa(props);
  if (!isAllowed) return null;
  return (
    <Button label="Baixar carta de negativa" loading={isBusy} onPress={download} type="green" />
  );
}
