import type { Received } from '@/core/maybe';
import type { Endereco } from '@/core/util/contact';

export type Prestador = Received<{
  id: number | string;
  nome?: string;
  nomeFantasia?: string;
  nomeOrdenacao?: string;
  enderecos?: Endereco[];
}>;

/** The name by which lists show a provider. */
export const nomePrestador = ({ nomeOrdenacao, nomeFantasia, nome }: Prestador) =>
  nomeOrdenacao || nomeFantasia || nome || '';

export type FiltroPesquisaPrestador = {
  /** IBGE code. */
  municipio?: number;
  tipoPrestador?: number[];
  bairro?: string;
  especialidade?: number;
  nomePrestador?: string;
  plano?: string;
};
