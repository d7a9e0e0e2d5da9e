import { getLabelForSelectOption, textToLowerFormatter } from '@/core/format';
import { categoriasAlergia, OUTRO } from '../profile/options';
import type { AlergiaPerfilSaude } from '../profile/records';

/**
 * One that this version has no name for is called by its code, which spells it; without a code, by
 * its category.
 */
export const nomeDe = ({ atributo, valor, desc, descricaoOutro }: AlergiaPerfilSaude) =>
  [
    desc ||
      textToLowerFormatter(valor?.replace(`${atributo}_`, '').replaceAll('_', ' ')) ||
      getLabelForSelectOption(categoriasAlergia, atributo) ||
      'Alergia',
    (!valor || valor === OUTRO) && descricaoOutro,
  ]
    .filter(Boolean)
    .join(' - ');
