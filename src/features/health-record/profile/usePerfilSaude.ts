import { type Loaded, useLoad } from '@/core/hooks';
import { dispatch, useAppSelector } from '@/core/store';
import type { SecaoPerfilSaude } from './records';
import { carregarPerfilSaude } from './services';
import { setAtributos } from './slice';
import { perfilSaude } from './topics';

/** The sections as the phone last saw them, and what keeps them: options of a load. */
export function useKeptPerfil() {
  const kept = useAppSelector(({ perfilSaude }) => perfilSaude.atributos);
  return {
    of: perfilSaude,
    seen: kept.length > 0 ? kept : undefined,
    save: (secoes: SecaoPerfilSaude[]) => dispatch(setAtributos(secoes)),
  };
}

/** The sections: at once as the phone last saw them, and anew whenever the member comes to them. */
export function usePerfilSaude(): Omit<Loaded<SecaoPerfilSaude[]>, 'update'> {
  const kept = useKeptPerfil();
  const load = useLoad(carregarPerfilSaude, [], { ...kept, isShared: true });
  // Whatever is loaded is kept, and what the member has just deleted is gone from there.
  return { ...load, data: load.data && (kept.seen ?? load.data) };
}
