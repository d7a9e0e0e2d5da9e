declare module '@/core/navigation/routes' {
  interface Routes {
    ResAcesso: undefined;
    /** The name by which the back end may lead to the same page. */
    RegistroEletronicoSaude: undefined;
  }
}

export {};
