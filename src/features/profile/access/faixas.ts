import { dateBrToDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { BeneficiarioPermissoes, PermissaoCartao } from '@/core/slices';
import { clock } from '@/platform/clock';

type FaixaEtaria = 'MENOR' | 'ENTRE' | 'MAIOR';

/** The age band of today. Whose birth is unknown counts as an adult. */
export function agrupoPorData(nascimento: Maybe<string>, today = clock.date()): FaixaEtaria {
  const born = dateBrToDate(nascimento);
  const birthday = (age: number) =>
    new Date(born.getFullYear() + age, born.getMonth(), born.getDate());
  if (today < birthday(18)) return 'MENOR';
  return today >= birthday(65) ? 'MAIOR' : 'ENTRE';
}

export interface Grupo {
  titulo: string;
  cartoes: PermissaoCartao[];
}

/** The family by age. Its adults stand apart only where the cooperative treats the old otherwise. */
export function gruposOf({ permissoes, configSingularPermissoes: rules }: BeneficiarioPermissoes) {
  const grupo = (titulo: string, ...faixas: FaixaEtaria[]): Grupo => ({
    titulo,
    cartoes: faixas.flatMap((faixa) =>
      (permissoes ?? []).filter(({ nascimento }) => agrupoPorData(nascimento) === faixa),
    ),
  });

  const adults =
    rules?.naoVisualizaCartoesBeneficiariosEntre18A64 &&
    !rules.naoVisualizaCartoesBeneficiariosMaiores64
      ? [
          grupo('Beneficiário entre 18 e 64 anos', 'ENTRE'),
          grupo('Beneficiário maior 64 anos', 'MAIOR'),
        ]
      : [grupo('Beneficiário acima de 18 anos', 'ENTRE', 'MAIOR')];

  return [grupo('Beneficiário menor 18 anos', 'MENOR'), ...adults].filter(
    ({ cartoes }) => cartoes.length > 0,
  );
}
