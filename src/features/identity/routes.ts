import type { Nested } from '@/core/navigation';
import type { EnderecoPositivacao } from './services';

/** The place chosen at the start goes from step to step. */
type Endereco = { endereco?: EnderecoPositivacao } | undefined;

export type CheckinRoutes = {
  PositivacaoFacial: undefined;
  IntroFotoDocumento: Endereco;
  SelecionarTipoDocumento: Endereco;
  FotoDocumento: Endereco;
  IntroPositivar: Endereco;
  Positivar: Endereco;
};

export type ConfirmacaoRoutes = {
  ConfirmacaoIdentidade:
    | {
        /** Nobody gets past it into the app. */
        acessoInicial?: boolean;
        /** The enrolment is done; only the record that opens the app is still missing. */
        lacksRecord?: boolean;
      }
    | undefined;
  AprovacaoPendente: undefined;
};

/** A check before an operation. It begins with the document unless the member is enrolled. */
export type Check<Params extends object = object> = Params & {
  screen: 'IntroPositivar' | 'IntroFotoDocumento';
};

declare module '@/core/navigation/routes' {
  interface Routes {
    /** The facial check-in for care. */
    PositivacaoFacial: Nested<CheckinRoutes>;
    /** Enrolment by document and face. */
    ConfirmacaoIdentidade: Nested<ConfirmacaoRoutes>;
    /** Before a teleconsultation. The room gets all parameters. */
    TeleatendimentoPositivacao: Check<{ agendamento: object }>;
    /** Before registration data change. */
    AlteracaoCadastralPositivacao: Check;
  }
}
