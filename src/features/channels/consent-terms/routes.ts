export {};

declare module '@/core/navigation/routes' {
  interface Routes {
    TermosLGPD: undefined;
  }
}
