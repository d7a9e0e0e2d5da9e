import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { ItemSolicitacao, MensagemSolicitacao, Solicitacao } from '../records';
import type { WizardRoutes } from '../wizard/routes';

/** The request that the wizard has just made, and whose it is. */
export interface SentFor {
  id: Solicitacao['id'];
  cartao?: Cartao;
}

export type LiberacaoGuiaRoutes = WizardRoutes & {
  /** `update`: a time; each new one loads the list anew. */
  LiberacaoGuiaLista:
    | { update?: number; notification?: { solicitacao?: string }; sentFor?: SentFor }
    | undefined;
  PrazosLiberacao: undefined;
  /** Who returns to it with `update` needn't bring the item again. */
  DetalheSolicitacao: { item: ItemSolicitacao; update?: number } | { update: number };
  EnviarMensagemSolicitacao: { item: Solicitacao };
  SolicitacaoPendenteEnvioFoto: { solicitacao: Solicitacao };
  SolicitacaoPendenteEnvioInfo: { solicitacao: Solicitacao; update?: number };
  SolicitacaoPendenteEnvioInfoResponder: { item: MensagemSolicitacao };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    LiberacaoGuia: Nested<LiberacaoGuiaRoutes>;
  }
}
