import type { EnderecoPositivacao } from '../services';

/** "Avenida do Batel, 1230 - Batel" */
export const enderecoEmLinha = ({ logradouro, numero, bairro }: Partial<EnderecoPositivacao>) =>
  `${logradouro}, ${numero} - ${bairro}`;
