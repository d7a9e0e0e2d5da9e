import type { Received } from '@/core/maybe';

export type EnderecoCadastro = Received<{
  id?: string | number;
  cep?: string;
  tipoEndereco?: string;
  tipoEnderecoDesc?: string;
  endereco?: string;
  /** Of a street that was chosen among those of a whole city's postal code. */
  codigoEndereco?: string;
  numero?: string;
  complemento?: string;
  bairro?: string;
  municipio?: string;
  estado?: string;
  codigoIbge?: string;
  telefone?: string;
  celular?: string;
  /** Here null is not absent: it says yes. */
  editavel?: boolean;
}>;

/** A member's registration record. It has the keys, even empty, of what the cooperative asks for. */
export type DadosCadastro = Received<{
  /** Of the card. */
  numero?: string;
  titular?: boolean;
  nome?: string;
  nomeEditavel?: boolean;
  nomeSocial?: string;
  nomeSocialEditavel?: boolean;
  /** "YYYYMMDD" */
  nascimento?: string;
  nomeMae?: string;
  cpf?: string;
  rg?: string;
  email?: string;
  pis?: string;
  celular?: string;
  enderecos?: EnderecoCadastro[];
  editavel?: boolean;
  /** Of the latest request for a change. */
  situacao?: number;
  solicitacaoAnalise?: object;
}>;
