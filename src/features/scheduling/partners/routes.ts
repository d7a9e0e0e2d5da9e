/*
 * Declares the parameters of the partner pages and merges their routes into the app-wide Routes
 * interface, so that navigation to them is type-checked.
 */
import type { Nested } from '@/core/navigation';

export type CorretoraRoutes = { CorretoraDigital: undefined };

export type ConexaRoutes = {
  TelessaudeConexa: undefined;
  ConexaLink: { link?: string } | undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    PsicologiaViva: undefined;
    CorretoraDigital: Nested<CorretoraRoutes>;
    /** The urgent online consultation. */
    TelessaudeConexa: Nested<ConexaRoutes>;
  }
}
