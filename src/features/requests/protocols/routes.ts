import type { Nested } from '@/core/navigation';
import type { BuscaContatos } from '../contacts';
import type { Motivo, Opcao, Protocolo } from './records';

export interface FiltroProtocolo extends BuscaContatos {
  tipo?: Opcao;
  motivo?: Motivo;
  categoria?: Opcao;
}

export type ProtocoloRoutes = {
  Protocolos: { filtro?: FiltroProtocolo } | undefined;
  FiltroBuscarProtocolos: { filtro?: FiltroProtocolo };
  /** `cartao` is the card in whose list the protocol stands. */
  DetalhesProtocolo: { dataValue: Protocolo; cartao: string };
  EnviarProtocoloOuvidoria: { protocolo: Protocolo; cartao: string };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Protocolos: Nested<ProtocoloRoutes>;
  }
}
