import type { Dia } from '@/core/format';
import type { Position } from '@/core/location';
import type { CartaoEncontrado, SingularEncontrada } from './services';

/** Who registers, and from where. */
export interface Pessoa {
  cpf: string;
  localizacao?: Position;
}

/** From a CPF to the card that is meant. Whatever stack has these steps can use their look-ups. */
export type CartaoSearchRoutes = {
  Carteirinhas: Pessoa & { carteirinhas: CartaoEncontrado[] };
  SelecionarSingular: Pessoa;
  /** `cartao` may be the cooperative's code alone: the person then completes it. */
  ConfirmarDados: Partial<Pessoa> & {
    cartao: string;
    singular?: SingularEncontrada;
    nascimento?: Dia;
  };
};

export type CadastroRoutes = CartaoSearchRoutes & {
  CPF: { cpf?: string } | undefined;
  QRCode: { localizacao?: Position } | undefined;
  CadastroVisitante: undefined;
  EmailSenha: undefined;
};
