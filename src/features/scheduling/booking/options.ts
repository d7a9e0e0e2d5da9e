/*
 * Gathers the choices for the booking form: cities, specialties and doctors, each through a hook
 * that returns the state of a load with its data. The city comes first, since specialties are
 * asked for by its codigoIbge. One permission, read in useOwnLists, decides for both cities and
 * specialties whether the agendas or the cooperative and its directory supply them, so the two
 * lists agree. An outraCidade overrides the list of cities with its single city and also narrows
 * the doctors asked for.
 */
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import type { Cartao, Singular } from '@/core/member';
import { useSingular } from '@/core/slices';
import { orderAsc, sort } from '@/core/util/lists';
import type { AtendimentoOutraCidade } from '@/features/directory';
import {
  getEspecialidades as getEspecialidadesGuiaMedico,
  getTabelaEspecialidades,
} from '@/features/directory';
import { usePermitted } from '../appointments/outraCidade';
import {
  getCidades,
  getEspecialidades,
  getMeusMedicos,
  type MeuMedico,
} from '../appointments/services';
import type { Options } from '../searchIn';
import type { CidadeOpcao, EspecialidadeOpcao } from './agenda';

// The lists of the search form. Each belongs to one card, and is never shown for another.

type OutraCidade = AtendimentoOutraCidade | undefined;

export type MedicoOpcao = MeuMedico & { outro?: boolean };

/**
 * Stands for a doctor who is not in the list; the outro mark tells it from a real one, so code
 * should test that and not the label.
 */
const ANOTHER_MEDICO: MedicoOpcao = { nomePrestador: 'Informar outro médico', outro: true };

const MEDICOS = 1;

/** Cities and specialties then come from the agendas, not from the cooperative and its directory. */
const useOwnLists = (outraCidade: OutraCidade) =>
  usePermitted(F.FUNC_AGENDA_MEDICA_PARAMETRIZAR_CIDADES, outraCidade);

const optionOf = (codigoIbge: number, nome: string, uf?: string | null): CidadeOpcao => ({
  nome: uf ? `${nome} - ${uf}` : nome,
  codigoIbge,
});

export const cidadeOf = ({ cidade }: AtendimentoOutraCidade) =>
  optionOf(cidade.ibge, cidade.nome, cidade.uf);

async function citiesOfAgendas() {
  const answer = await getCidades();
  if (!answer.ok) return answer;
  return success(answer.data.map(({ codigo, descricao }) => optionOf(codigo, descricao ?? '')));
}

/**
 * Names sent with the cooperative's cities are used only when every city has one. With three
 * listed and two named, 2 differs from 3, so all three codes are looked up in the bundled table
 * instead, and a code that the table lacks drops out. The card's own codes count only when the
 * cooperative lists none.
 */
async function citiesOfPlan(ofCartao: Cartao['cidades'], ofSingular: Singular['cidades']) {
  const listed = ofSingular ?? [];
  const named = listed.flatMap(({ codigoIbge, nome, uf }) =>
    nome ? optionOf(codigoIbge, nome, uf) : [],
  );
  if (named.length > 0 && named.length === listed.length) return success(named);

  const codes = listed.length > 0 ? listed.map((each) => each.codigoIbge) : (ofCartao ?? []);
  // The table's ibge is compared by strict equality, so the codes must be numbers here.
  const wanted = codes.map(Number);
  // Imported on demand, so the table is loaded only when the names at hand do not suffice.
  const { cidades } = await import('@/forms/cities/cidades');
  const found = cidades.filter(({ ibge }) => wanted.includes(ibge));
  return success(found.map(({ ibge, nome, uf }) => optionOf(ibge, nome, uf)));
}

interface Area {
  /** The card's. */
  numero: string;
  ofCartao: Cartao['cidades'];
  outraCidade: OutraCidade;
  hasOwnLists: boolean;
  ofSingular: Singular['cidades'];
}

async function loadCidades({ ofCartao, outraCidade, hasOwnLists, ofSingular }: Area) {
  if (outraCidade) return success([cidadeOf(outraCidade)]);
  return hasOwnLists ? citiesOfAgendas() : citiesOfPlan(ofCartao, ofSingular);
}

export function useCidades(
  { numero, cidades: ofCartao }: Cartao,
  outraCidade: OutraCidade,
): Options<CidadeOpcao> {
  const hasOwnLists = useOwnLists(outraCidade);
  const ofSingular = useSingular()?.cidades;
  return useLoad(loadCidades, [{ numero, ofCartao, outraCidade, hasOwnLists, ofSingular }]);
}

async function especialidadesOfDirectory(codigoIbge: number) {
  const [ids, table] = await Promise.all([
    getEspecialidadesGuiaMedico({ codigoIbge, tipoPrestador: [MEDICOS] }),
    getTabelaEspecialidades(),
  ]);
  if (!ids.ok) return ids;
  if (!table.ok) return table;
  // Keeps the specialties whose id the directory reports for this city; an id without a row in the
  // table is left out.
  const found = table.data.filter(({ id }) => ids.data.includes(id));
  return success(sort<EspecialidadeOpcao>(found, (a, b) => orderAsc(a, b, 'descricao')));
}

interface Place {
  cartao: string;
  codigoIbge: number;
  hasOwnLists: boolean;
}

const loadEspecialidades = ({ codigoIbge, hasOwnLists }: Place) =>
  hasOwnLists ? getEspecialidades(codigoIbge) : especialidadesOfDirectory(codigoIbge);

export function useEspecialidades(
  { numero: cartao }: Cartao,
  cidade: CidadeOpcao | undefined,
  outraCidade: OutraCidade,
): Options<EspecialidadeOpcao> {
  const hasOwnLists = useOwnLists(outraCidade);
  return useLoad(
    loadEspecialidades,
    cartao && cidade && [{ cartao, codigoIbge: cidade.codigoIbge, hasOwnLists }],
  );
}

export function useMedicos(
  cartao: Cartao | undefined,
  outraCidade: OutraCidade,
): Options<MedicoOpcao> {
  const medicos = useLoad(
    getMeusMedicos,
    cartao && [cartao.numero, outraCidade?.cidade.codigoSingular],
  );
  // The extra choice comes first even while the load runs or after it fails, so a doctor can still
  // be named by hand.
  return { ...medicos, data: [ANOTHER_MEDICO, ...(medicos.data ?? [])] };
}
