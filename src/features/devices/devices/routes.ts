import type { Nested } from '@/core/navigation';

/** What a device's own page shows, by what it measures. */
export type TypeDevice = 'CLOCK' | 'WEIGHT_BALANCE' | 'BLOOD_PRESSURE' | 'GLUCOMETER';

export type DispositivosRoutes = {
  Dispositivos: undefined;
  Dados: { typeDevice: TypeDevice };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Dispositivos: Nested<DispositivosRoutes>;
  }
}
