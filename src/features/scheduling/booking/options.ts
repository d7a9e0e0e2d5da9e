import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoadByKey } from '@/core/hooks';
import { success } from '@/core/http';
import type { Cartao, Singular } from '@/core/member';
import { useSingular } from '@/core/slices';
import { orderAsc, sort } from '@/core/util/lists';
import type { AtendimentoOutraCidade } from '@/features/directory';
import {
  getEspecialidades as getEspecialidadesGuiaMedico,
  getTabelaEspecialidades,
} from '@/features/directory';
import { usePermitido } from '../appointments/outraCidade';
import {
  getCidades,
  getEspecialidades,
  getMeusMedicos,
  type MeuMedico,
} from '../appointments/services';
import type { Opcoes } from '../searchIn';
import type { CidadeOpcao, EspecialidadeOpcao } from './agenda';

// The lists of the search form. Each belongs to one card, and is never shown for another.

type OutraCidade = AtendimentoOutraCidade | undefined;

export type MedicoOpcao = MeuMedico & { outro?: boolean };

const OUTRO_MEDICO: MedicoOpcao = { nomePrestador: 'Informar outro médico', outro: true };

const MEDICOS = 1;

/** Cities and specialties then come from the agendas, not from the cooperative and its directory. */
const useParametrizado = (outraCidade: OutraCidade) =>
  usePermitido(F.FUNC_AGENDA_MEDICA_PARAMETRIZAR_CIDADES, outraCidade);

const opcao = (codigoIbge: number, nome: string, uf?: string | null): CidadeOpcao => ({
  nome: uf ? `${nome} - ${uf}` : nome,
  codigoIbge,
});

export const cidadeDe = ({ cidade }: AtendimentoOutraCidade) =>
  opcao(cidade.ibge, cidade.nome, cidade.uf);

async function cidadesDaAgenda() {
  const answer = await getCidades();
  if (!answer.ok) return answer;
  return success(answer.data.map(({ codigo, descricao }) => opcao(codigo, descricao ?? '')));
}

async function cidadesDoPlano(daSingular: Singular['cidades'], cartao: Cartao) {
  const listed = daSingular ?? [];
  const named = listed.flatMap(({ codigoIbge, nome, uf }) =>
    nome ? opcao(codigoIbge, nome, uf) : [],
  );
  if (named.length > 0 && named.length === listed.length) return success(named);

  const codes = listed.length > 0 ? listed.map((each) => each.codigoIbge) : (cartao.cidades ?? []);
  const wanted = codes.map(Number);
  const { cidades } = await import('@/forms/cities/cidades');
  const found = cidades.filter(({ ibge }) => wanted.includes(ibge));
  return success(found.map(({ ibge, nome, uf }) => opcao(ibge, nome, uf)));
}

export function useCidades(cartao: Cartao, outraCidade: OutraCidade): Opcoes<CidadeOpcao> {
  const isParametrizado = useParametrizado(outraCidade);
  const singular = useSingular();

  return useLoadByKey(`${cartao.numero} ${isParametrizado}`, async () => {
    if (outraCidade) return success([cidadeDe(outraCidade)]);
    return isParametrizado ? cidadesDaAgenda() : cidadesDoPlano(singular?.cidades, cartao);
  });
}

async function especialidadesDoGuia(codigoIbge: number) {
  const [ids, tabela] = await Promise.all([
    getEspecialidadesGuiaMedico({ codigoIbge, tipoPrestador: [MEDICOS] }),
    getTabelaEspecialidades(),
  ]);
  if (!ids.ok) return ids;
  if (!tabela.ok) return tabela;
  const found = tabela.data.filter(({ id }) => ids.data.includes(id));
  return success(sort<EspecialidadeOpcao>(found, (a, b) => orderAsc(a, b, 'descricao')));
}

export function useEspecialidades(
  { numero }: Cartao,
  cidade: CidadeOpcao | undefined,
  outraCidade: OutraCidade,
): Opcoes<EspecialidadeOpcao> {
  const load = useParametrizado(outraCidade) ? getEspecialidades : especialidadesDoGuia;
  const key = numero && cidade ? `${numero} ${cidade.codigoIbge}` : undefined;
  return useLoadByKey(key, () => load(Number(cidade?.codigoIbge)));
}

export function useMedicos(
  cartao: Cartao | undefined,
  outraCidade: OutraCidade,
): Opcoes<MedicoOpcao> {
  const medicos = useLoadByKey(cartao?.numero, (numero) =>
    getMeusMedicos(numero, outraCidade?.cidade.codigoSingular),
  );
  return { ...medicos, data: [OUTRO_MEDICO, ...(medicos.data ?? [])] };
}
