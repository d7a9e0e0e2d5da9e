export {};

declare module '@/core/navigation/routes' {
  interface Routes {
    EntreEmContato: undefined;
    TelefonesContato: undefined;
    /** Stands for what the app doesn't have yet. */
    EmConstrucao: undefined;
  }
}
