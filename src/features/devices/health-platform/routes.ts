export {};

declare module '@/core/navigation/routes' {
  interface Routes {
    /** Connects the phone's health record. */
    AplicativoSaude: undefined;
  }
}
