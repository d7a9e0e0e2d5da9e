import type { Nested } from '@/core/navigation';
import type { CampoComprovado, DadosCadastro, SolicitacaoAnalise } from './records';
import type { ValoresCadastro } from './values';

/** What a documents screen is told of a request that staff examine. */
interface Pedido {
  solicitacaoAnalise: SolicitacaoAnalise;
  nome?: string | null;
  /** The change is part of unblocking that person's card. */
  desbloqueioCartao?: boolean;
}

export type AlteracaoCadastralRoutes = {
  AlteracaoCadastral: undefined;
  DetalheSolicitacao: { item: DadosCadastro };
  DetalheCadastro: { item: DadosCadastro; desbloqueioCartao?: boolean };
  SolicitarAlteracao: {
    item: DadosCadastro;
    desbloqueioCartao?: boolean;
    /** The member's face has just been checked. */
    positivacao?: object;
  };
  AnexarDocumentos: Pedido;
  CorrigirCadastro: Pedido;
  AnexarDocumentosIntegracao: {
    /** Changed from what the `item` held. */
    form: ValoresCadastro;
    item: DadosCadastro;
    camposAnexos: CampoComprovado[];
  };
  ReenviarAnexoIntegracao: {
    atendimento: string | number;
    nome?: string | null;
    obs?: string | null;
  };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    /** Where members change their registration data, such as the address. */
    AlteracaoCadastral: Nested<AlteracaoCadastralRoutes>;
  }
}
