import type { Received } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { Meant } from './items';
import type {
  Autorizacao,
  ItemSolicitacao,
  MensagemSolicitacao,
  PendenciaAutorizacao,
  Solicitacao,
} from './records';

/** A search. The descriptions say in words what was chosen. */
export type FiltroAutorizacao = Received<{
  protocolo?: string;
  numero?: string;
  situacao?: number | string;
  situacaoDescricao?: string;
  quantDias?: number;
  quantDiasDescricao?: string;
}>;

/** What an opened push notification tells of its authorization. */
export type NotificacaoAutorizacao = Received<{
  autorizacao?: string | { autorizacao?: number | string };
}>;

export type AutorizacaoRoutes = {
  Autorizacao: { filtro?: FiltroAutorizacao; notification?: NotificacaoAutorizacao } | undefined;
  AutorizacaoBusca: { filtro?: FiltroAutorizacao } | undefined;
  AutorizacaoDetail: { item: ItemSolicitacao };
  AutorizacaoPendenciaList: { autorizacao: Autorizacao };
  AutorizacaoPendencia: { autorizacao: Autorizacao; pendencia: PendenciaAutorizacao };
};

/** The steps that the footer counts; `stepsOf` says which of them a request goes through. */
export type Step =
  | 'FormDadosProfissional'
  | 'FormLocalRealizacao'
  | 'FormAnexosGuias'
  | 'FormProcedimentos'
  | 'FormAnexos'
  | 'FormConfirmacao';

/** What is entered in a step lives in the draft of the request. */
interface StepParams {
  /** Reopened from the summary, to be saved or left. */
  edit?: boolean;
  /** The addresses of attachments that the back end has by now. */
  arrived?: string[];
}

/** The request that the wizard has just made, and whose it is. */
interface SentFor {
  id: Solicitacao['id'];
  cartao?: Cartao;
}

export type LiberacaoGuiaRoutes = Record<Step, StepParams | undefined> & {
  LiberacaoGuiaLista: { notification?: Meant; sentFor?: SentFor } | undefined;
  PrazosLiberacao: undefined;
  NovaLiberacaoSelecionarCidade: undefined;
  DetalheSolicitacao: { item: ItemSolicitacao };
  EnviarMensagemSolicitacao: { item: Solicitacao };
  SolicitacaoPendenteEnvioFoto: { solicitacao: Solicitacao };
  SolicitacaoPendenteEnvioInfo: { solicitacao: Solicitacao };
  SolicitacaoPendenteEnvioInfoResponder: { item: MensagemSolicitacao };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Autorizacao: Nested<AutorizacaoRoutes>;
    LiberacaoGuia: Nested<LiberacaoGuiaRoutes>;
  }
}
