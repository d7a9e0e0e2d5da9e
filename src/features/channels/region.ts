import type { Maybe } from '@/core/maybe';
import { useSingular } from '@/core/slices';
import { useAppSelector } from '@/core/store';

/** By whom the back end finds phones and units: a visitor's card, or else the cooperative. */
export const useOwner = (): [isVisitor: boolean, owner: string] => {
  const { visitante, usuario, singular } = useAppSelector(({ beneficiario }) => beneficiario);
  return visitante ? [true, usuario?.cartao ?? ''] : [false, singular?.codigo ?? ''];
};

/**
 * Tells the own cooperative's phones and units from those of others. What names none, such as the
 * number of the ambulance, says nothing of where the member is.
 */
export function useIsOwn() {
  const codigo = useSingular()?.codigo;
  return ({ codSingular }: { codSingular?: Maybe<string> }) =>
    !codigo || !codSingular || codSingular === codigo;
}

export const OTHER_REGION =
  'Verificamos que você está em uma região diferente da sua Corvia de origem. Os telefones apresentados se referem apenas a serviços administrativos da Corvia.';
