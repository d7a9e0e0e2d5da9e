declare module '@/core/navigation/routes' {
  interface Routes {
    IndiqueCorvia: undefined;
  }
}

export {};
