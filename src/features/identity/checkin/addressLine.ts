import type { EnderecoPositivacao } from '../services';

/** "Avenida do Batel, 1230 - Batel" */
export const addressLine = ({
  logradouro,
  numero,
  bairro,
}: Pick<EnderecoPositivacao, 'logradouro' | 'numero' | 'bairro'>) =>
  [[logradouro, numero].filter(Boolean).join(', '), bairro].filter(Boolean).join(' - ');
