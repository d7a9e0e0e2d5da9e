import type { Dia } from '@/core/format';
import type { Position } from '@/core/location';
import type { CartaoEncontrado, RegistroValidado, SingularEncontrada } from '../services';

/** Who registers, and from where. */
export interface Pessoa {
  cpf: string;
  localizacao?: Position;
}

/** What the steps of a registration gather. It lives in their parameters alone. */
export interface DadosCadastro extends Partial<Pessoa> {
  cartao?: string;
  singular?: SingularEncontrada;
  nascimento?: Dia;
  validade?: Dia;
  nomeMae?: string;

  // Of a visitor
  codigoSingular?: string;
  nome?: string;
  sexo?: string;
  rede?: string;
  plano?: string;
}

/** Where the person heard of the app; 0 stands for a place that is not in the list. */
export interface LocalConhecimento {
  idLocalConhecimento: number;
  outroLocalConhecimento?: string;
}

export type DadosAcesso = DadosCadastro & { nascimento: Dia } & Omit<
    RegistroValidado,
    'locaisConhecimento'
  > &
  Partial<LocalConhecimento> & { visitante?: boolean };

/** From a CPF to the card that is meant. Whatever stack has these steps can use their look-ups. */
export type BuscaCartaoRoutes = {
  Carteirinhas: Pessoa & { carteirinhas: CartaoEncontrado[] };
  SelecionarSingular: Pessoa & DadosCadastro;
  /** `cartao` may be the cooperative's code alone: the person then completes it. */
  ConfirmarDados: DadosCadastro & { cartao: string };
};

export type CadastroRoutes = BuscaCartaoRoutes & {
  CPF: { cpf?: string } | undefined;
  QRCode: { localizacao?: Position } | undefined;
  CadastroVisitante: DadosCadastro;
  EmailSenha: DadosAcesso;
};
