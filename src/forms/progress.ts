import { useState } from 'react';

/** The files of a request that the back end has, once a sending broke off. */
export interface Arrived {
  request: unknown;
  uris: string[];
}

/** How far a record and its files have been sent: a second try goes on from there. */
export function useProgress() {
  return {
    /** The record that still waits for files, what it was made of, and the draft's entries then. */
    begun: useState<{ body: unknown; owner: unknown; entries: unknown }>(),
    arrived: useState<Arrived>(),
    /** Of the latest try; nothing once it has failed. */
    stage: useState<'sending' | 'arrived'>(),
  };
}

export type Progress = ReturnType<typeof useProgress>;

/** Asks who leaves what they have begun. True also where nobody knows whether a sending arrived. */
export const UNFINISHED = {
  title: 'Deseja sair?',
  message: 'Se sair agora, o que você preencheu será perdido. Deseja sair mesmo assim?',
  confirmLabel: 'Sim, sair',
};

/** Asks who leaves after a sending broke off. What they wrote has arrived by then. */
export const BROKEN_OFF = {
  title: 'Envio incompleto',
  message: 'Ainda faltam anexos e o envio não foi concluído. Deseja sair mesmo assim?',
  confirmLabel: 'Sim, sair',
};
