export {};

declare module '@/core/navigation/routes' {
  interface Routes {
    /** Where members change their registration data, such as the address. */
    AlteracaoCadastral: undefined;
  }
}
