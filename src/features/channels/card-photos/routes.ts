/**
 * Adds `EditarFotos`, without parameters, to the app's routes; the empty export makes this a
 * module, which the augmentation needs.
 */
export {};

declare module '@/core/navigation/routes' {
  interface Routes {
    EditarFotos: undefined;
  }
}
