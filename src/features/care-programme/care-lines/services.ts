import { allPages, apiClient, type Outcome, quietly, seenIn, service, success } from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import type { GamificacaoPontos } from '@/features/points';
import { clock } from '@/platform/clock';
import type {
  EnvioQuestionario,
  Pergunta,
  TermInviteAction,
  TermoProgramaSaude,
} from '../questions/records';
import {
  type Convite,
  canJoin,
  canLeave,
  isAceito,
  isConvitePendente,
  isTermoPendente,
  type ProgramaSaude,
} from './records';
import { linhasCuidado } from './topics';

const PROGRAMAS = '/zelora/app/v3/programas-saude';

export const PAGE_SIZE = 8;

export const getProgramasSaude = service(PROGRAMAS, (url, pageSize: number, page: number) =>
  apiClient.page<ProgramaSaude>(url, { params: { page, pageSize } }),
);

/** All invitations of the member, also the answered ones. */
export const getConvitesProgramaSaude = service(`${PROGRAMAS}/convites`, (url) =>
  apiClient.list<Convite>(url),
);

const getConvitesDe = (idPrograma: number) => async () => {
  const convites = await getConvitesProgramaSaude();
  if (!convites.ok) return convites;
  return success(convites.data.filter(({ idProgramaSaude }) => idProgramaSaude === idPrograma));
};

/** The member's first invitation to a care line, whatever became of that; there may be none. */
async function getConvite(idPrograma: number) {
  const convites = await getConvitesDe(idPrograma)();
  return convites.ok ? success(convites.data.at(0)) : convites;
}

const PATIENCE = 3000;

/** The same for who can join without one: what can't be had soon is as the list has `known` it. */
export async function procuraConvite(idPrograma: number, known: Maybe<Convite>) {
  const found = await Promise.race([quietly(() => getConvite(idPrograma)), clock.sleep(PATIENCE)]);
  return success(found?.ok ? found.data : known);
}

/** More care lines than a cooperative has. */
const ALL = 100;

/** The care line as it is now. Only the list tells; one that is not in it any more has no data. */
export async function getProgramaSaude(id: number): Promise<Outcome<ProgramaSaude | undefined>> {
  const all = await quietly(allPages((page) => getProgramasSaude(ALL, page)));
  return all.ok ? success(all.data.find((programa) => programa.id === id)) : all;
}

const getPerguntas = (kind: string) =>
  service(`${PROGRAMAS}/{idPrograma}/${kind}`, (url, idPrograma: number) =>
    apiClient.list<Pergunta>({ url, vars: { idPrograma } }),
  );

export const getProgramaSaudeSubscriptionForm = getPerguntas('questionario-adesao');
export const getProgramaSaudeUnsubscriptionForm = getPerguntas('questionario-desligamento');

/** What becomes of a wish to join or to leave. Without any of it, the wish is granted. */
export type RespostaAdesaoDesligamento = Received<{
  /** An invitation that came of it. */
  convite?: Convite;
  /** Of a leaving that takes a discharge term: that term, and the reason that goes back with it. */
  ok?: boolean | { idMotivoDesligamento?: number; termo?: TermoProgramaSaude };
  termo?: TermoProgramaSaude;
  /** With `ok` false it is not granted. */
  data?: { ok?: boolean; termo?: TermoProgramaSaude };
}>;

async function getAdesao(idPrograma: number) {
  const [programa, convite] = await Promise.all([
    getProgramaSaude(idPrograma),
    getConvite(idPrograma),
  ]);
  if (!programa.ok) return programa;
  return convite.ok ? success({ ...programa.data, convite: convite.data }) : convite;
}

/** What the answer to a wish to join would have said, as the care line shows it. */
function joined({ id, acaoPossivel, convite }: Partial<ProgramaSaude>, before: Maybe<Convite>) {
  if (!id) return undefined;
  if (acaoPossivel === 'AGRADECIMENTO_INTERESSE') return { data: { ok: false } };
  if (!canJoin(acaoPossivel)) return { ok: true };
  const isNew = convite && convite.id !== before?.id && isConvitePendente(convite);
  return isNew && { convite };
}

/** `before` is an invitation that the member had already. */
export const sendProgramaSaudeSubscription = service(
  `${PROGRAMAS}/{idPrograma}/solicitar-adesao`,
  (url, idPrograma: number, data: EnvioQuestionario, before?: Maybe<Convite>) =>
    apiClient.post<RespostaAdesaoDesligamento>(
      { url, vars: { idPrograma } },
      {
        data,
        ifLost: seenIn(
          () => getAdesao(idPrograma),
          (now) => joined(now, before),
        ),
      },
    ),
  { changes: linhasCuidado },
);

const hasLeft = (idPrograma: number) =>
  seenIn(
    () => getProgramaSaude(idPrograma),
    (programa) => programa && !canLeave(programa.acaoPossivel) && {},
  );

/** Without a questionnaire `data` is an empty record, and the answer may be empty too. */
export const sendProgramaSaudeUnsubscription = service(
  `${PROGRAMAS}/{idPrograma}/solicitar-desligamento`,
  (url, idPrograma: number, data: EnvioQuestionario | Record<string, never>) =>
    apiClient.post<RespostaAdesaoDesligamento>(
      { url, vars: { idPrograma } },
      {
        data,
        ifLost: hasLeft(idPrograma),
        ...(!('respostas' in data) && { ifEmpty: {} }),
      },
    ),
  { changes: linhasCuidado },
);

export const gerarConvite = service(
  `${PROGRAMAS}/{idPrograma}/gerar-convite`,
  (url, idPrograma: number) =>
    apiClient.post<Convite>(
      { url, vars: { idPrograma } },
      { ifLost: seenIn(getConvitesDe(idPrograma), (convites) => convites.find(isConvitePendente)) },
    ),
  { changes: linhasCuidado },
);

/** What an acceptance brings. */
type Aceite = Received<{ gamificacao?: GamificacaoPontos }>;

export const acceptConviteProgramaSaude = service(
  `${PROGRAMAS}/convites/{idConvite}/aceitar`,
  (url, idConvite: number) =>
    apiClient.post<Aceite>(
      { url, vars: { idConvite } },
      {
        ifEmpty: {},
        ifLost: seenIn(
          getConvitesProgramaSaude,
          (convites) => convites.some((each) => each.id === idConvite && isAceito(each)) && {},
        ),
      },
    ),
  { changes: linhasCuidado },
);

export const refuseConviteProgramaSaude = service(
  `${PROGRAMAS}/convites/{idConvite}/recusar`,
  (url, idConvite: number) =>
    apiClient.post({ url, vars: { idConvite } }, { expects: 'nothing', ifLost: 'again' }),
  { changes: linhasCuidado },
);

/** An invitation of another time may have been signed long ago. */
const hasSigned = (convites: Convite[]) =>
  convites.some(isAceito) && !convites.some(isTermoPendente);

/** Answers the term of an accepted invitation. */
export const handleActionTermoProgramaSaude = service(
  `${PROGRAMAS}/{idPrograma}/aceitar-termo/{action}`,
  (url, idPrograma: number, action: TermInviteAction) =>
    apiClient.post<Aceite>(
      { url, vars: { idPrograma, action } },
      {
        ifEmpty: {},
        ifLost:
          action === 'recusar'
            ? 'again'
            : seenIn(getConvitesDe(idPrograma), (convites) => hasSigned(convites) && {}),
      },
    ),
  { changes: linhasCuidado },
);

/** What goes back with the answer to a discharge term: both come with that term. */
export interface TermoDesligamento {
  idMotivoDesligamento: Maybe<number>;
  versaoTermo: Maybe<number>;
}

/** Answers a discharge term: only an accepted one ends the member's part in the care line. */
export const handleTermoDesligamentoProgramaSaude = service(
  `${PROGRAMAS}/{idPrograma}/desligamento/termo/{acao}`,
  (url, idPrograma: number, acao: TermInviteAction, params: TermoDesligamento | undefined) =>
    apiClient.post<object>(
      { url, vars: { idPrograma, acao } },
      {
        params: { ...params },
        ifEmpty: {},
        ifLost: acao === 'aceitar' ? hasLeft(idPrograma) : 'again',
      },
    ),
  { changes: linhasCuidado },
);
