import { textToLowerFormatter } from '@/core/format';
import { OUTRO } from '../profile/options';
import type { AlergiaPerfilSaude } from '../profile/records';

/** One that this version has no name for is called by its code, which spells it. */
export const nomeDe = ({ atributo, valor, desc, descricaoOutro }: AlergiaPerfilSaude) =>
  [
    desc || textToLowerFormatter(valor.replace(`${atributo}_`, '').replaceAll('_', ' ')),
    valor === OUTRO && descricaoOutro,
  ]
    .filter(Boolean)
    .join(' - ');
