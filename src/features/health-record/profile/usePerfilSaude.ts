import { type Loaded, useLoad } from '@/core/hooks';
import { useAppSelector } from '@/core/store';
import type { SecaoPerfilSaude } from './records';
import { carregarPerfilSaude } from './services';
import { perfilSaude } from './topics';

/** The sections: at once as the phone last saw them, and anew whenever the member comes to them. */
export function usePerfilSaude(): Omit<Loaded<SecaoPerfilSaude[]>, 'update'> {
  const kept = useAppSelector(({ perfilSaude }) => perfilSaude.atributos);
  const { data, ...load } = useLoad(carregarPerfilSaude, [], { of: perfilSaude, isShared: true });
  const isThere = data !== undefined || kept.length > 0;
  return {
    ...load,
    // Whatever is loaded is kept, and so is what the member has just deleted.
    data: isThere ? kept : undefined,
    isOutdated: load.isOutdated || (isThere && data === undefined),
  };
}
