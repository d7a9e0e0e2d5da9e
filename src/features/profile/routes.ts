declare module '@/core/navigation/routes' {
  interface Routes {
    Perfil: undefined;
  }
}

export {};
