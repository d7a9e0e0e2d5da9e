import { getMunicipalities } from '@brazilian-utils/brazilian-utils/get-municipalities';
import { ESTADOS } from '@/core/config';

export interface Cidade {
  id: number;
  ibge: number;
  nome: string;
  uf: string;
}

/** All municipalities of the country, by state and name. Loaded with the first screen that needs them. */
export const cidades: readonly Cidade[] = ESTADOS.map(({ uf }) => uf)
  .sort()
  .flatMap((uf) => getMunicipalities(uf as Parameters<typeof getMunicipalities>[0]))
  .map(({ code, name, stateCode }, index) => ({
    id: index + 1,
    ibge: Number(code),
    nome: name,
    uf: stateCode,
  }));
