/*
 * Loads the health profile and saves its sections and allergies. Sections and allergies come in
 * one answer, so looking up a single allergy loads the whole profile too. Each request that
 * changes something names the topic perfilSaude, the one that the loads of the profile are tied
 * to. Each also says what to do when its answer is lost, which depends on whether sending it twice
 * would do harm.
 */
import { apiClient, newIn, type Outcome, seenIn, service, success } from '@/core/http';
import type {
  AlergiaPerfilSaude,
  RespostaAtributosPerfilSaude,
  RespostasSecao,
  SecaoPerfilSaude,
} from './records';
import { secoesDe } from './secoes';
import { perfilSaude } from './topics';

const ATRIBUTOS = '/zelora/app/v3/atributos-perfil-saude';
const ALERGIAS = '/zelora/app/v3/alergias';

const buscaTodosAtributosPerfilSaude = service(ATRIBUTOS, (url) =>
  apiClient.get<RespostaAtributosPerfilSaude>(url, { hideSupport: true }),
);

/**
 * A failure is passed on as it is; only a successful answer is turned into sections.
 */
export async function carregarPerfilSaude(): Promise<Outcome<SecaoPerfilSaude[]>> {
  const outcome = await buscaTodosAtributosPerfilSaude();
  return outcome.ok ? success(secoesDe(outcome.data)) : outcome;
}

/** Takes the answers of a whole section: what isn't among them is forgotten. */
const inserirSecao = (recurso: string) =>
  service(
    `${ATRIBUTOS}/${recurso}`,
    (url, data: RespostasSecao) =>
      apiClient.post(url, { data, expects: 'nothing', ifLost: 'again' }),
    { changes: perfilSaude },
  );

/**
 * The argument is the last part of the path, which differs from the key of the section:
 * historicoExames is saved under "exames".
 */
export const insereAtributosPerfilSaudeHabitos = inserirSecao('habitos');
export const insereAtributosPerfilSaudeDoencas = inserirSecao('doencas');
export const insereAtributosPerfilSaudeCirurgias = inserirSecao('cirurgias');
export const insereAtributosPerfilSaudeExames = inserirSecao('exames');
export const insereAtributosPerfilSaudeUsoMedicinal = inserirSecao('uso-medicinal');

/**
 * Without allergies in the answer this is an empty list, so callers can search it without a check.
 */
async function buscarAlergias() {
  const outcome = await buscaTodosAtributosPerfilSaude();
  return outcome.ok ? success(outcome.data.alergias ?? []) : outcome;
}

/** One of the allergies, as it is now; null when it has gone. */
export async function buscarAlergia(id: string) {
  const outcome = await buscarAlergias();
  return outcome.ok ? success(outcome.data.find((each) => each.id === id) ?? null) : outcome;
}

export type NovaAlergia = Omit<AlergiaPerfilSaude, 'id'>;

/**
 * After a lost answer, an allergy in the list counts as this one if category, code and description
 * agree. A missing description equals an empty one, and spaces around it don't matter: "Kiwi "
 * matches "Kiwi".
 */
export const insereTodosAtributosPerfilSaudeAlergias = service(
  ALERGIAS,
  (url, data: NovaAlergia) =>
    apiClient.post(url, {
      data,
      expects: 'nothing',
      ifLost: newIn(
        buscarAlergias,
        ({ valor, atributo, descricaoOutro }) =>
          valor === data.valor &&
          atributo === data.atributo &&
          (descricaoOutro ?? '').trim() === (data.descricaoOutro ?? '').trim(),
      ),
    }),
  { changes: perfilSaude },
);

/**
 * Can be sent again after a lost answer, as the same record put twice under one id leaves the same
 * result.
 */
export const editarAtributosPerfilSaudeAlergias = service(
  `${ALERGIAS}/{id}`,
  (url, data: AlergiaPerfilSaude) =>
    apiClient.put({ url, vars: { id: data.id } }, { data, expects: 'nothing', ifLost: 'again' }),
  { changes: perfilSaude },
);

/**
 * After a lost answer, the allergy counts as deleted when its id is no longer in the list. That
 * holds for an empty list too.
 */
export const excluirAtributosPerfilSaudeAlergias = service(
  `${ALERGIAS}/{id}`,
  (url, id: string) =>
    apiClient.delete(
      { url, vars: { id } },
      {
        expects: 'nothing',
        ifLost: seenIn(buscarAlergias, (list) => list.every((each) => each.id !== id)),
      },
    ),
  { changes: perfilSaude },
);
