import { type Answer, file, refusal } from '../answers';
import { nextNumber } from '../guides';
import { paged } from '../paged';
import { picture, pictureBytes } from '../pictures';
import { asMember, type MemberCall, type Resource } from '../router';
import {
  assuntos,
  type CareChat,
  type ChatEntry,
  horariosOf,
  pastChats,
  TEAM,
  utc,
} from '../seeds/careLineChats';
import { careState, lines } from '../seeds/careLines';
import { chatAt, type Partner } from '../sockets';
import { plain } from '../texts';
import type { World } from '../world';

const Z = '/zelora/app/v3/chat';

/** The open conversations, by the path of their line. */
export const openChats = () => new Map<string, CareChat>();
const sentFiles = () => new Map<number, Answer>([[1, picture('check-up.png')]]);

interface SentFile {
  fileContents: string;
  filename?: string;
  mimetype: string;
}

interface Said {
  mensagem: string;
  origem: ChatEntry['origem'];
  anexo?: SentFile;
}

/** What the clock on the cooperative's wall says, wherever this runs. */
function wallClock(now: Date) {
  const [year, monthValue, dayOfMonth, hour, minute] = now
    .toLocaleString('sv', { timeZone: 'America/Sao_Paulo' })
    .split(/\D/)
    .map(Number);
  return { year, monthValue, dayOfMonth, hour, minute };
}

/** Keeps what was said, and tells everyone who is in the conversation. */
export function say(
  world: World,
  chat: CareChat,
  { mensagem, origem, anexo }: Said,
  more: object = {},
) {
  const now = world.now();
  const anexos = anexo && [{ id: nextNumber(world), mimetype: anexo.mimetype }];
  for (const { id, mimetype } of anexos ?? []) {
    const bytes = new Uint8Array(Buffer.from(anexo?.fileContents ?? '', 'base64'));
    world.shared(sentFiles).set(id, file(bytes, mimetype));
  }
  chat.entries.push({
    mensagem,
    origem,
    tsCriacao: utc(now),
    protocolo: chat.protocolo,
    anexos: anexos ?? null,
    nome: origem === 'CLIENTE' ? chat.nome : TEAM,
  });
  world.tellChat(chat.path, {
    tipo: 'mensagem',
    origem,
    mensagem,
    tsCriacao: wallClock(now),
    anexos: anexo ? [anexo] : [],
    ...more,
  });
}

const lunch = (): SentFile => ({
  fileContents: Buffer.from(pictureBytes('check-up.png')).toString('base64'),
  mimetype: 'image/png',
});

/** What the nurse answers, one message after the other. */
function answersTo({ nome }: CareChat, { mensagem, anexo }: Omit<Said, 'origem'>): Partial<Said>[] {
  const asked = plain(mensagem);
  if (anexo) return [{ mensagem: 'Recebi, obrigada! Vou olhar com calma. Como você está hoje?' }];
  if (/comer|almoco|jantar|dieta|foto/.test(asked)) {
    return [
      { mensagem: 'Boa pergunta! Preparei isto para você:', anexo: lunch() },
      { mensagem: 'O que costuma ser mais difícil nas refeições?' },
    ];
  }
  if (/remedio|insulina|comprimido/.test(asked))
    return [{ mensagem: 'Qual é o remédio, e a que horas você toma?' }];
  if (/dor|tontura|mal\b|febre/.test(asked)) {
    return [
      { mensagem: 'Sinto muito. Desde quando você está assim?' },
      { mensagem: 'Se piorar, ligue para 192 ou procure um pronto atendimento.' },
    ];
  }
  const [name = ''] = nome.split(' ');
  return [{ mensagem: `Entendi, ${name}. Pode me contar um pouco mais?` }];
}

const READS = 800;
const TYPES = 1200;

function answer(world: World, chat: CareChat, said: Omit<Said, 'origem'>) {
  const isGoodbye = /obrigad|tchau|encerrar/.test(plain(said.mensagem));
  const answers = isGoodbye ? [] : answersTo(chat, said);
  const typing = { tipo: 'digitando', origem: 'COLABORADOR' };
  world.after(READS, () => world.tellChat(chat.path, typing));
  answers.forEach((each, place) => {
    const speak = () => say(world, chat, { mensagem: '', origem: 'COLABORADOR', ...each });
    world.after(READS + TYPES * (place + 1), speak);
  });
  if (isGoodbye) world.after(READS + TYPES, () => close(world, chat));
}

function close(world: World, chat: CareChat) {
  if (!chat.isOpen) return;
  chat.isOpen = false;
  const mensagem = 'De nada! Encerro por aqui, e você pode voltar quando quiser.';
  const { protocolo } = chat;
  const end = { tipo: 'situacao', situacao: 'FECHADO', protocolo };
  say(world, chat, { mensagem, origem: 'COLABORADOR' }, end);
}

const chatsOf = ({ own }: MemberCall) => own(pastChats);

const linesOf = ({ own, member }: MemberCall) =>
  lines
    .filter(({ id }) => own(careState).parts.get(id) === 'PARTICIPO')
    .map(({ id, titulo }) => ({
      id,
      titulo,
      nomeSingular: member.record.singular.nome,
      horarios: horariosOf(id),
    }));

export const careLineChat: Resource[] = [
  asMember(`GET ${Z}/opcoes-atendimento`, (call) => ({ linhasCuidado: linesOf(call), assuntos })),

  asMember(`GET ${Z}/ultimoAtendimento/{id}`, (call) => {
    const last = chatsOf(call).findLast(
      ({ idProgramaSaude }) => idProgramaSaude === Number(call.params.id),
    );
    return last?.isOpen
      ? { codigo: last.codigo, assunto: last.assunto, situacao: 'EM_ATENDIMENTO' }
      : undefined;
  }),

  asMember(`POST ${Z}`, (call) => {
    const { world, member } = call;
    const { idProgramaSaude, assunto, mensagens } = call.fields<{
      idProgramaSaude: number;
      assunto: string;
      mensagens: { mensagem: string }[];
    }>();
    const line = linesOf(call).find(({ id }) => id === Number(idProgramaSaude));
    if (!line || !assunto) throw refusal('ZEL-7', 'Você não participa desta linha de cuidado.');
    const protocolo = nextNumber(world) + 50_000;
    const codigo = `C ${protocolo}`;
    const path = `/sockets/zelora/chat/${member.record.singular.codigo}/${codigo}`;
    const chat: CareChat = {
      codigo,
      idProgramaSaude: line.id,
      assunto,
      protocolo,
      isOpen: true,
      path,
      nome: member.record.usuario.nome,
      entries: [],
    };
    chatsOf(call).push(chat);
    world.shared(openChats).set(path, chat);
    for (const { mensagem } of mensagens ?? []) say(world, chat, { mensagem, origem: 'CLIENTE' });
    answer(world, chat, { mensagem: mensagens?.at(-1)?.mensagem ?? '' });
    return { ok: true, codigo };
  }),

  asMember(`POST ${Z}/historico/mensagens`, (call) => {
    const { page, pageSize, filters } = call.fields<{
      page: number;
      pageSize: number;
      filters: { assunto: string | null; idProgramaSaude: number };
    }>();
    const entries = chatsOf(call)
      .filter((chat) => chat.idProgramaSaude === Number(filters?.idProgramaSaude))
      .filter((chat) => !filters?.assunto || chat.assunto === filters.assunto)
      .flatMap((chat) => chat.entries);
    return paged(entries.reverse(), { page, pageSize });
  }),

  asMember('GET /zelora/private/v3/adm/chat/download', ({ query, world }) => {
    const sent = world.shared(sentFiles).get(Number(query.idChatMensagemAnexo));
    if (!sent) throw refusal('GEN-404', 'Arquivo não encontrado.', 404);
    return sent;
  }),
];

/** Júlia, who answers in the chats of care lines. */
export const careTeam: Partner[] = [
  chatAt('/sockets/zelora/chat/{singular}/{codigo}', ({ path, world }, frame) => {
    const chat = world.shared(openChats).get(path);
    if (!chat?.isOpen || frame.tipo !== 'mensagem') return;
    const [anexo] = (frame.anexos ?? []) as SentFile[];
    const said = { mensagem: String(frame.mensagem ?? ''), anexo };
    say(world, chat, { ...said, origem: 'CLIENTE' });
    answer(world, chat, said);
  }),
];
