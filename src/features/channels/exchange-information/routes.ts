declare module '@/core/navigation/routes' {
  interface Routes {
    InformacoesIntercambio: undefined;
  }
}

export {};
