import { getLabelForSelectOption } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { groupsOf } from '@/core/util/lists';
import { categoriasAlergia, getNomeAlergia } from './options';
import type {
  AlergiaPerfilSaude,
  GrupoAlergias,
  RespostaAtributosPerfilSaude,
  SecaoPerfilSaude,
} from './records';

/** The sections by name. What else the back end sends beside them is none. */
export const perfilSaudeIndex: Record<SecaoPerfilSaude['key'], string> = {
  habitosVida: 'Condições e hábitos de vida',
  historicoDoencas: 'Histórico de doenças',
  historicoCirurgias: 'Histórico de cirurgias',
  usoMedicinal: 'Medicações em uso',
  historicoExames: 'Exames',
  alergias: 'Alergias',
};

const isSecao = (key: string): key is SecaoPerfilSaude['key'] =>
  Object.hasOwn(perfilSaudeIndex, key);

/** One whose category didn't come, or that is newer than this version, may be the one that matters. */
const categoriaDe = ({ atributo }: AlergiaPerfilSaude) =>
  getLabelForSelectOption(categoriasAlergia, atributo) || 'Outras alergias';

/** The allergies by category, each with its name. */
const formatAlergias = (alergias: Maybe<AlergiaPerfilSaude[]>): GrupoAlergias[] =>
  groupsOf(alergias, categoriaDe).map((grupo) => ({
    title: categoriaDe(grupo[0]),
    key: grupo[0].atributo ?? '',
    data: grupo.map((each) => ({ ...each, desc: getNomeAlergia(each.valor) || each.desc })),
  }));

/** The sections of an answer, in its order. */
export const secoesDe = (resposta: RespostaAtributosPerfilSaude): SecaoPerfilSaude[] =>
  Object.keys(resposta)
    .filter(isSecao)
    .map((key) =>
      key === 'alergias'
        ? { key, name: perfilSaudeIndex[key], data: formatAlergias(resposta[key]) }
        : { key, name: perfilSaudeIndex[key], data: resposta[key] ?? {} },
    );

export const alergiasDe = (secoes: SecaoPerfilSaude[]) =>
  secoes.flatMap((secao) => (secao.key === 'alergias' ? secao.data : []));
