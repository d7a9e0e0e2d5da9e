import type { Nested } from '@/core/navigation';
import type { ItemSolicitacao, MensagemSolicitacao, Solicitacao } from '../records';
import type { WizardRoutes } from '../wizard/routes';

export type LiberacaoGuiaRoutes = WizardRoutes & {
  /** `update`: a time; each new one loads the list anew. */
  LiberacaoGuiaLista: { update?: number; notification?: { solicitacao?: string } } | undefined;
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
