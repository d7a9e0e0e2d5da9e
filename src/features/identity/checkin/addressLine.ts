import { joined } from '@/core/format';
import type { EnderecoPositivacao } from '../services';

/** "Avenida do Batel, 1230 - Batel" */
export const addressLine = ({
  logradouro,
  numero,
  bairro,
}: Pick<EnderecoPositivacao, 'logradouro' | 'numero' | 'bairro'>) =>
  joined(' - ', joined(', ', logradouro, numero), bairro);
