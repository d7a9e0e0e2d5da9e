import { formataCpfCnpj, joinNames } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { Endereco } from '@/core/util/contact';
import { asId } from '@/core/util/ids';
import { type Especialidade, PROFISSIONAL, type Prestador } from '../records';

export const nomeOf = ({ nomeFantasia, nome }: Prestador) => nomeFantasia || nome || '';

const REDES = ['', 'Rede Básica', 'Rede Especial', 'Rede Master'];

/** A label and what it names, or nothing where the list is empty. */
function listing(one: string, several: string, names: Maybe<string>[]) {
  const known = names.filter(Boolean);
  return known.length > 0 ? `${known.length > 1 ? several : one}: ${known.join(', ')}` : undefined;
}

const especialidadesOf = ({ prestadorEspecialidades }: Prestador, tipo: 'E' | 'A') =>
  (prestadorEspecialidades ?? [])
    .filter(({ especialidade }) => especialidade?.tipo === tipo)
    .map(
      ({ especialidade, registro }) =>
        `${especialidade?.descricao ?? ''}${registro ? ` (RQE: ${registro})` : ''}`,
    );

/** The lines under a provider's name. */
export function basicLines(prestador: Prestador) {
  const { crm, ufCrm, tipoRede } = prestador;
  return [
    listing('Especialidade', 'Especialidades', especialidadesOf(prestador, 'E')),
    listing('Área de atuação', 'Áreas de atuação', especialidadesOf(prestador, 'A')),
    crm && `CRM ${crm}${ufCrm ? `/${ufCrm}` : ''}`,
    REDES[tipoRede ?? 0],
  ].filter((line) => !!line) as string[];
}

type Fact = [title: string, value: Maybe<string>];

export function factsOf(prestador: Prestador): Fact[] {
  const { tipoPrestador, nome, cpfCnpj, diretor, redes, observacao } = prestador;
  const legal: Fact[] = [
    ['Razão Social:', nome],
    ['CNPJ:', formataCpfCnpj(cpfCnpj)],
    ['Diretor técnico:', diretor],
  ];
  const remarks: Fact[] = observacao ? [['Observações:', observacao]] : [];
  return [
    ...((tipoPrestador?.codigo ?? 0) > PROFISSIONAL ? legal : []),
    ['Planos atendidos:', `Código das redes atendidas: ${joinNames(redes)}`],
    ['Tipo de estabelecimento:', tipoPrestador?.descricao],
    ...remarks,
  ];
}

/** What an establishment offers at that address. */
export function servicesLine(prestador: Prestador, endereco: Endereco, table: Especialidade[]) {
  if (prestador.tipoPrestador?.codigo === PROFISSIONAL) return undefined;
  const ids = endereco.especialidades?.map(asId);
  const servicos = ids
    ? table.filter(({ id }) => id && ids.includes(id))
    : prestador.especialidades;
  return listing('Serviço', 'Serviços', servicos?.map(({ descricao }) => descricao) ?? []);
}

/** Who it is, ahead of the address that is shared. */
export function shareStart(prestador: Prestador) {
  const especialidades = joinNames(
    prestador.prestadorEspecialidades?.map(({ especialidade }) => especialidade?.descricao),
  );
  return `${nomeOf(prestador)}\n${especialidades && `(${especialidades}) \n\n`}`;
}
