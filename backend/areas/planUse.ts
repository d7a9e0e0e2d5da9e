import { refusal } from '../answers';
import { asMember, type MemberCall, type Resource } from '../router';
import { DISOWNED, PENDING, planUses, QUESTIONS, RECOGNISED } from '../seeds/planUses';
import { countedFrom } from '../seeds/uses';

type Id = string | number | undefined;

type Notice = ReturnType<typeof planUses>[number];

/** What the member has said, by the use. All else is told anew at each read, as cards come and go. */
const answers = () => new Map<number, Partial<Notice>>();

const noticesOf = ({ member, own, world }: MemberCall) =>
  planUses(member, world.shared(countedFrom)).map((notice) => ({
    ...notice,
    nome: world.nameOf(notice.numero),
    ...own(answers).get(notice.idEvento),
  }));

function noticeOf(call: MemberCall, autorizacao: Id, idEvento: Id, beneficiario: Id) {
  const notice = noticesOf(call).find(
    (each) =>
      each.idEvento === Number(idEvento) &&
      each.autorizacao === Number(autorizacao) &&
      each.numero === beneficiario,
  );
  if (!notice) throw refusal('BEN-60', 'Não encontramos essa utilização.');
  return notice;
}

function answer({ own }: MemberCall, notice: Notice, said: Partial<Notice>) {
  const { idEvento } = notice;
  own(answers).set(idEvento, { ...own(answers).get(idEvento), ...said });
  return { ...notice, ...said };
}

const openOf = (call: MemberCall) =>
  noticesOf(call).filter(({ avaliar, confirmar }) => avaliar || confirmar);

interface Recognition {
  autorizacao: Id;
  idEvento: Id;
  beneficiario: string;
  utilizado: boolean;
}

interface Rating {
  respostas: { idPergunta: number; resposta: number }[];
  beneficiario: string;
}

const N = '/beneficiario/app/v1/notificacao';
const RATING = `${N}/avaliacao/{autorizacao}/evento/{idEvento}` as const;

export const planUse: Resource[] = [
  asMember(`GET ${N}`, noticesOf),

  asMember(`GET ${N}/avaliacao/count`, (call) => ({ quantidade: openOf(call).length })),

  // Even an empty list would keep the home from its further pop-ups.
  asMember(`GET ${N}/home`, (call) => {
    const open = openOf(call);
    return open.length > 0 ? open : undefined;
  }),

  asMember(`POST ${N}/confirmar`, (call) => {
    const { autorizacao, idEvento, beneficiario, utilizado } = call.fields<Recognition>();
    const notice = noticeOf(call, autorizacao, idEvento, beneficiario);
    if (typeof utilizado !== 'boolean') throw refusal('BEN-61', 'Diga se reconhece a utilização.');
    if ((notice.situacao ?? PENDING) !== PENDING)
      throw refusal('BEN-62', 'Essa utilização já foi respondida.');
    return answer(call, notice, {
      situacao: utilizado ? RECOGNISED : DISOWNED,
      confirmar: false,
      avaliar: notice.avaliar && utilizado,
    });
  }),

  asMember(`GET ${RATING}/beneficiario/{numero}`, (call) => {
    const { autorizacao, idEvento, numero } = call.params;
    return noticeOf(call, autorizacao, idEvento, numero).avaliar ? QUESTIONS : [];
  }),

  asMember(`POST ${RATING}`, (call) => {
    const { respostas, beneficiario } = call.fields<Rating>();
    const notice = noticeOf(call, call.params.autorizacao, call.params.idEvento, beneficiario);
    if (!notice.avaliar) throw refusal('BEN-63', 'Esse atendimento não pode mais ser avaliado.');
    const answered = respostas?.filter(({ resposta }) => resposta).map((each) => each.idPergunta);
    if (!QUESTIONS.every(({ idPergunta }) => answered?.includes(idPergunta))) {
      throw refusal('BEN-64', 'Responda a todas as perguntas.');
    }
    return answer(call, notice, { avaliado: true, avaliar: false });
  }),
];
