import { WITHOUT_SERVICES } from '../kinds';
import { road } from '../road';
import type { Traveller } from '../traveller';
import { grant, MARINA } from './people';

const PENDING = /solicitações de liberação de guias/;

const openList = ({ press }: Traveller) => press(PENDING);

const openDetail = (protocol: number, ready: string | RegExp) => async (member: Traveller) => {
  await openList(member);
  await member.press(new RegExp(`Protocolo: ${protocol}`));
  await member.sees(ready);
};

const COUNT = /quantidade\/pendentes/;

export const guideRelease = [
  road(
    "guide release from the home's notice",
    async ({ press, reopen, sees }) => {
      await reopen();
      await press(PENDING);
      await sees(/Protocolo: 5001/);
    },
    // The last count stands in for one that fails.
    { as: 'marina', dependsOn: [COUNT], unnoticed: [COUNT, /oauth\/token/] },
  ),

  road(
    'guide release from the pop-up of changes',
    async ({ press, sees }) => {
      await press('ir para liberação de guias');
      await sees(/Protocolo: 5001/);
    },
    {
      as: 'marina',
      prepare: (backend) =>
        grant(backend, MARINA, 'ben_solicitacao_liberacao_foto_popup_alteracoes'),
      spared: WITHOUT_SERVICES,
      // The list opens whether or not the changes could be marked as read.
      unnoticed: [COUNT, /desmarcar/],
    },
  ),

  road(
    "guide release from a notification of another card's request",
    async ({ phone, sees }) => {
      const data = { page: 'ConsultaSolicitacoesPage', solicitacao: '71' };
      await phone((phone, data) => void phone.emit('push.onOpened', data), data);
      await sees('Atualizado');
    },
    {
      as: 'marina',
      // The request is Marina's: as Rui's login, it opens on his card.
      prepare: (backend) =>
        backend.change(MARINA, { record: { usuario: { cartao: '01000000000678905' } } }),
      unnoticed: [COUNT],
      // An empty answer says that she has none: his list stays.
      detours: [/Protocolo: 5005/],
    },
  ),

  road(
    'guide release: procedures and the history',
    async ({ press, sees }) => {
      await press(/Protocolo: 5001/);
      // Brings the procedures into view: only what is there counts as told.
      await press('Fotos');
      await sees(/RESSONÂNCIA/);
      await press('Acompanhamento');
      await sees('Guia recebida');
    },
    {
      as: 'marina',
      async before(member) {
        await openList(member);
        await member.sees(/Protocolo: 5001/);
      },
      // An empty answer is an empty list.
      detours: [/Sem procedimentos informados/],
    },
  ),

  road(
    'guide release: more time',
    async ({ press, sees }) => {
      await press('Alterar validade');
      await sees(/foi alterada para/);
    },
    { as: 'marina', before: openDetail(5001, /RESSONÂNCIA/) },
  ),

  road(
    'guide release: cancelled',
    async ({ press, sees, type }) => {
      await press('Cancelar Guia');
      await type('Motivo do cancelamento', 'Não preciso mais');
      await press('Sim, Cancelar');
      await sees(/foi cancelada. Protocolo/);
    },
    // An empty answer confirms it too, without a protocol.
    { as: 'marina', before: openDetail(5001, /RESSONÂNCIA/), detours: [/foi cancelada\.$/] },
  ),

  road(
    'guide release: a message',
    async ({ press, sees, type }) => {
      await type('Mensagem', 'Há previsão?');
      await press('Enviar');
      await press('Sim, enviar');
      await sees('Mensagem enviada');
    },
    {
      as: 'marina',
      // The look at the earlier messages only counts when the answer is lost.
      unnoticed: [/mensagem\/historico/],
      async before(member) {
        await openDetail(5010, 'Identificação')(member);
        await member.press('Acompanhamento');
        await member.sees('Guia recebida');
        await member.press('Enviar mensagem');
      },
    },
  ),
];
