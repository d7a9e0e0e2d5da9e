export {};

declare module '@/core/navigation/routes' {
  interface Routes {
    /** Reimbursement through a partner's site. */
    ReembolsoTRUV: undefined;
  }
}
