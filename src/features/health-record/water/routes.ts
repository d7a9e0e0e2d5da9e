import type { Nested } from '@/core/navigation';

export type BeberAguaRoutes = {
  BeberAgua: undefined;
  BeberAguaForm: undefined;
  BeberAguaIngestaoForm: undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    BeberAgua: Nested<BeberAguaRoutes>;
  }
}
