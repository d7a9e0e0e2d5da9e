import type { CidadeRealizacao } from './record';

export const notServedText = ({ nome, uf }: CidadeRealizacao) =>
  `Este processo não é atendido em ${nome} - ${uf}`;
