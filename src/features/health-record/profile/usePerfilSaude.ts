import { type Loaded, useLoad } from '@/core/hooks';
import { useAppSelector } from '@/core/store';
import type { SecaoPerfilSaude } from './records';
import { carregarPerfilSaude } from './services';
import { perfilSaude } from './topics';

/** The sections: at once as the phone last saw them, and anew whenever the member comes to them. */
export function usePerfilSaude(): Omit<Loaded<SecaoPerfilSaude[]>, 'update'> {
  const kept = useAppSelector(({ perfilSaude }) => perfilSaude.atributos);
  const load = useLoad(carregarPerfilSaude, [], {
    of: perfilSaude,
    isShared: true,
    seen: kept.length > 0 ? kept : undefined,
  });
  // Whatever is loaded is kept, and what the member has just deleted is gone from there.
  return { ...load, data: load.data && kept };
}
