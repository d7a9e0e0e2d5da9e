import { refusal } from '../answers';
import { asMember, type Resource } from '../router';
import { notifications } from '../seeds/notifications';

const PAGE_SIZE = 30;

/** Subjects that a member may switch off on each phone. */
const tags = () => ({
  notificacao_cartao: true,
  notificacao_autorizacoes: true,
  notificacao_noticias: true,
  informacao_intercambio: true,
});

export const notificationCentre: Resource[] = [
  asMember('GET /notificacao-push/app/v1/notificacao-push/beneficiario', ({ own, query }) => {
    const first = Number(query.page ?? 0) * PAGE_SIZE;
    return own(notifications).slice(first, first + PAGE_SIZE);
  }),

  asMember('GET /notificacao-push/app/v1/notificacao-push/beneficiario/count', ({ own }) => ({
    quantidade: own(notifications).filter(({ lida }) => !lida).length,
  })),

  asMember('GET /notificacao-push/app/v1/notificacao-push/beneficiario/lida/{id}', (call) => {
    const notification = call.own(notifications).find(({ id }) => id === Number(call.params.id));
    if (!notification) throw refusal('NOT-1', 'Notificação não encontrada.', 404);
    notification.lida = true;
  }),

  asMember('POST /notificacao-push/app/v1/onesignal', ({ own }) =>
    Object.entries(own(tags)).map(([nomeTag, active]) => ({ nomeTag, valorTag: String(active) })),
  ),

  asMember('PUT /notificacao-push/app/v1/onesignal/checkInOut', ({ fields, own }) => {
    const { nomeTag, active } = fields<{ nomeTag: string; active: boolean }>();
    if (!nomeTag) throw refusal('NOT-2', 'Informe o assunto.');
    Object.assign(own(tags), { [nomeTag]: Boolean(active) });
    return { ok: true };
  }),
];
