export {};

declare module '@/core/navigation/routes' {
  interface Routes {
    AvaliarApp: undefined;
  }
}
