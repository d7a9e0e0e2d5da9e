import type { Dia } from '@/core/format';
import type { Nested } from '@/core/navigation';

export type BeberAguaRoutes = {
  /** After each saving the list turns to the day of what was saved. */
  BeberAgua: { saved?: { dia: Dia } } | undefined;
  BeberAguaForm: undefined;
  BeberAguaIngestaoForm: undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    BeberAgua: Nested<BeberAguaRoutes>;
  }
}
