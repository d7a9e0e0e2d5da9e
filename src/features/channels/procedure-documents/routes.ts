import type { Maybe } from '@/core/maybe';
import type { Nested } from '@/core/navigation';

/** The cooperative whose rules count; the member's own without it. */
interface Where {
  codigoSingular?: Maybe<number | string>;
}

export type GuiaFacilRoutes = {
  GuiaFacil: Where | undefined;
  GuiaFacilResultado: Where & { search: string };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    GuiaFacil: Nested<GuiaFacilRoutes>;
  }
}
