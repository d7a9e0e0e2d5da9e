import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import { clock } from '@/platform/clock';
import { createEvent } from '@/platform/event';
import type { Aba, CompartilhamentoRoutes } from './routes';

/** A reload takes the dialogs with it: they get the time to close. */
export const PAUSE = 250;

const changes = createEvent<[tab?: Aba]>();

/** Has the management screen load anew, also behind another screen, which stays in view. */
export const recarregar = (tab?: Aba) => changes.emit(tab);

/** The tab is always named: a route keeps the parameters that are left out. */
const reloading = (tab?: Aba) => ({ refresh: clock.now(), tab });

/** Makes this the screen that `recarregar` reaches. */
export function useRecarga() {
  const navigation = useNavigation<CompartilhamentoRoutes>();
  useEffect(() => {
    let cancel = () => {};
    const stop = changes.on((tab) => {
      cancel();
      cancel = clock.after(PAUSE, () => navigation.setParams(reloading(tab)));
    });
    return () => {
      stop();
      cancel();
    };
  }, [navigation]);
}

/** Leads back to the management screen, loaded anew. */
export function useVoltarAoGerenciamento() {
  const navigation = useNavigation<CompartilhamentoRoutes>();
  return (tab?: Aba) => navigation.navigate('GerenciamentoCompartilhamento', reloading(tab));
}
