import { refusal } from './answers';
import { inCareOf } from './areas/family';
import { compactDay, daysFrom, instant, minutesFrom } from './dates';
import { nextNumber } from './guides';
import type { Member } from './member';
import { modulo11 } from './paymentCodes';
import type { MemberCall } from './router';
import { cardOf, type Enrolled, familyOf, homeOf } from './seeds/register';
import { plain } from './texts';

/** The staff examine the requests of members with this feature; the others' go into the register. */
const EXAMINED = 'ben_atualizacao_cadastral_analise';

export const isExamined = ({ authorities }: Member) => authorities.includes(EXAMINED);

export const SITUACOES = {
  1: 'Aguardando aprovação',
  2: 'Aprovada',
  3: 'Cancelada',
  4: 'Em análise',
  5: 'Reprovada',
} as const;

type Situacao = keyof typeof SITUACOES;

interface Endereco {
  id: number;
  cep: string;
  endereco: string;
  numero: string;
  [key: string]: unknown;
}

/** What a change has to be proved with: any one of the documents. */
interface Prova {
  campo: string;
  descricao: string;
  documentos: { id: number; descricao: string }[];
}

interface SolicitacaoAnalise {
  idSolicitacao: number;
  protocolo: string;
  dataSolicitacao: string;
  dataAtualizacao: string;
  motivoRejeicao?: string;
  anexos?: Omit<Prova, 'campo'>[];
  camposCorrecao?: object;
}

/** Somebody's registration data with the latest request to change them, as the app reads both. */
export interface Cadastro {
  numero: string;
  titular: boolean;
  nome: string;
  nomeSocial: string;
  celular: string;
  enderecos: Endereco[];
  editavel: boolean;
  validarCadastro: boolean;
  situacao?: Situacao;
  situacaoDesc?: string;
  dataSolicitacao?: string;
  dataAtualizacao?: string;
  obs?: string;
  atendimento?: string;
  reenviarAnexo?: boolean;
  solicitacaoAnalise?: SolicitacaoAnalise;
  camposAnexos?: { campo: string; documento: string }[];
  [key: string]: unknown;
}

const RG = { id: 1, descricao: 'RG' };
const CNH = { id: 2, descricao: 'CNH' };

const PROVAS: Prova[] = [
  { campo: 'nome', descricao: 'Nome', documentos: [RG, CNH] },
  { campo: 'nomeMae', descricao: 'Nome da mãe', documentos: [RG, CNH] },
  {
    campo: 'endereco',
    descricao: 'Endereço',
    documentos: [{ id: 3, descricao: 'Comprovante de residência' }],
  },
];

/** Of a family the first has no request, the second's was returned, the third's is open. */
const seedRequests: ((now: Date, examined: boolean) => Partial<Cadastro>)[] = [
  () => ({}),
  (now, examined) => {
    const dates = {
      dataSolicitacao: compactDay(daysFrom(now, -6)),
      dataAtualizacao: instant(daysFrom(now, -2)),
    };
    const returned = { situacao: 5, situacaoDesc: SITUACOES[5], ...dates } as const;
    if (!examined)
      return {
        ...returned,
        atendimento: '4455',
        reenviarAnexo: true,
        obs: 'A foto está escura. Envie outra do documento de identidade, aberto.',
      };
    return {
      ...returned,
      solicitacaoAnalise: {
        ...dates,
        idSolicitacao: 901,
        protocolo: 'P-901',
        motivoRejeicao: 'Foto ilegível',
        camposCorrecao: { nomeMae: 'ANA PRADO' },
        anexos: neededFor(['nomeMae']),
      },
    };
  },
  (now, examined) => ({
    validarCadastro: true,
    situacao: examined ? 4 : 3,
    situacaoDesc: SITUACOES[examined ? 4 : 3],
    dataSolicitacao: compactDay(daysFrom(now, -1)),
    ...(examined
      ? {
          solicitacaoAnalise: {
            idSolicitacao: 902,
            protocolo: 'P-902',
            dataSolicitacao: compactDay(daysFrom(now, -1)),
            dataAtualizacao: instant(daysFrom(now, -1)),
          },
        }
      : { atendimento: '4456', obs: 'O endereço informado não existe.' }),
  }),
];

/** By CPF: for Marina's, which nobody has told, the register has zeros. */
const UNKNOWN_PIS: Record<string, string | undefined> = { '12345678909': '00000000000' };

/** All others have one of their own. */
function pisOf({ cpf }: Enrolled) {
  const digits = `1${cpf.slice(0, 9)}`;
  return `${digits}${modulo11(digits, 0)}`;
}

/** As the relatives sign in who have access themselves. */
const emailOf = ({ nome }: Enrolled) => `${plain(nome.split(' ')[0] ?? '')}@example.com`;

function seedCadastro({ member, world }: MemberCall, person: Enrolled): Cadastro {
  const now = world.now();
  const { numero, cpf, nascimento, nomeMae } = person;
  const card = cardOf(person, now);
  const [first = person] = world.cardsOfPerson(numero);
  const login = world.members.find(
    ({ id, holderId, record }) => id === holderId && record.usuario.cpf === cpf,
  );
  const { celular } = (login ?? member).record.usuario;
  const examined = isExamined(member);
  const place = familyOf(card).findIndex((each) => each.numero === numero);
  return {
    numero,
    titular: card.titular,
    nome: card.nome,
    nomeSocial: card.nomeSocial,
    nomeEditavel: true,
    nomeSocialEditavel: true,
    nascimento: nascimento.replaceAll('-', ''),
    nomeMae: nomeMae.toUpperCase(),
    cpf,
    rg: cpf.slice(0, 7),
    email: login?.record.usuario.email ?? emailOf(person),
    pis: UNKNOWN_PIS[cpf] ?? pisOf(person),
    celular: celular.replace(/(..)(.{5})(.{4})/, '($1) $2-$3'),
    editavel: true,
    validarCadastro: false,
    enderecos: [{ id: 7, ...homeOf(cardOf(first, now)), celular }],
    ...(!examined && {
      // The register that takes changes at once writes days as numbers.
      nascimento: Number(nascimento.replaceAll('-', '')),
      camposAnexos: PROVAS.map(({ campo, documentos }) => ({
        campo,
        documento: documentos.map(({ descricao }) => descricao).join(' ou '),
      })),
    }),
    ...seedRequests[place]?.(now, examined),
  };
}

const byCard = () => new Map<string, Cadastro>();

/** The registration data of a card, the same for everybody who reads them. */
export function cadastroFor(call: MemberCall, person: Enrolled) {
  const kept = call.world.shared(byCard);
  const cadastro = kept.get(person.numero) ?? seedCadastro(call, person);
  kept.set(person.numero, cadastro);
  return cadastro;
}

/** Those of whom a member answers for. */
export function cadastros(call: MemberCall) {
  const cards = inCareOf(call.member).map(({ numero }) => numero);
  return call.world.enrolled
    .filter(({ numero }) => cards.includes(numero))
    .map((person) => cadastroFor(call, person));
}

/** What proves a change of these, in the form in which the app asks for it. */
export const neededFor = (campos: string[]) =>
  PROVAS.filter(({ campo }) => campos.includes(campo)).map(({ campo, ...prova }) => prova);

function find(call: MemberCall, fits: (cadastro: Cadastro) => boolean) {
  const found = cadastros(call).find(fits);
  if (!found) throw refusal('BEN-40', 'Cadastro não encontrado.', 404);
  return found;
}

export const cadastroOf = (call: MemberCall, numero: unknown) =>
  find(call, (each) => each.numero === numero);

export const withSolicitacao = (call: MemberCall, id: unknown) =>
  find(call, ({ solicitacaoAnalise }) => solicitacaoAnalise?.idSolicitacao === Number(id));

export const withAtendimento = (call: MemberCall, atendimento: unknown) =>
  find(call, (each) => each.atendimento !== undefined && each.atendimento === atendimento);

export function moveCadastro(cadastro: Cadastro, situacao: Situacao, now: Date) {
  const dataAtualizacao = instant(now);
  Object.assign(cadastro, { situacao, situacaoDesc: SITUACOES[situacao], dataAtualizacao });
  if (cadastro.solicitacaoAnalise) cadastro.solicitacaoAnalise.dataAtualizacao = dataAtualizacao;
}

/** A new request takes the place of the former one. Its number stands where the app looks for it. */
export function openRequest(call: MemberCall, cadastro: Cadastro, anexos = neededFor([])) {
  const now = call.world.now();
  const id = nextNumber(call.world);
  const dataSolicitacao = compactDay(now);
  for (const key of ['solicitacaoAnalise', 'atendimento', 'reenviarAnexo', 'obs'])
    delete cadastro[key];
  cadastro.dataSolicitacao = dataSolicitacao;
  if (isExamined(call.member))
    cadastro.solicitacaoAnalise = {
      idSolicitacao: id,
      protocolo: `P-${id}`,
      dataSolicitacao,
      dataAtualizacao: instant(now),
      ...(anexos.length > 0 && { anexos }),
    };
  else cadastro.atendimento = String(id);
  moveCadastro(cadastro, 1, now);
}

const MINUTES_TO_DECIDE = 2;

interface Asked {
  by: Member;
  cadastro: Cadastro;
  sent: Partial<Cadastro>;
  decided: Date;
}

/** What was asked for, by card: the register has it once the request is approved. */
export const asked = () => new Map<string, Asked>();

/** However they are written. */
const isSame = (one: unknown, other: unknown) =>
  one === other ||
  (/^[\d ()+-]+$/.test(`${one}`) && `${one}`.replace(/\D/g, '') === `${other}`.replace(/\D/g, ''));

const differsFrom = (stored: object | undefined, sent: object) =>
  Object.entries(sent).filter(([key, value]) => !isSame(value, stored?.[key as never]));

/** The app sends the whole form: what it left as it was may be another by the day of the decision. */
function changesOf({ enderecos: stored, ...cadastro }: Cadastro, sent: Partial<Cadastro>) {
  const { enderecos, ...fields } = sent;
  const moved = enderecos?.filter(
    (each) =>
      differsFrom(
        stored.find(({ id }) => id === each.id),
        each,
      ).length > 0,
  );
  return { ...Object.fromEntries(differsFrom(cadastro, fields)), enderecos: moved };
}

/** From now on the request is on its way to a decision. Documents alone change nothing of it. */
export function ask({ member, world }: MemberCall, cadastro: Cadastro, sent?: Partial<Cadastro>) {
  const requests = world.shared(asked);
  requests.set(cadastro.numero, {
    by: member,
    cadastro,
    sent: sent ? changesOf(cadastro, sent) : (requests.get(cadastro.numero)?.sent ?? {}),
    decided: minutesFrom(world.now(), MINUTES_TO_DECIDE),
  });
}

/** What the app reads after a change. */
export const resultOf = ({ situacao, atendimento, solicitacaoAnalise }: Cadastro) => ({
  erro: false,
  situacao,
  situacaoDesc: 'Solicitação enviada',
  mensagemProtocolo: `O protocolo da sua solicitação é ${solicitacaoAnalise?.protocolo ?? atendimento}.`,
  solicitacaoAnalise: solicitacaoAnalise?.anexos && {
    idSolicitacao: solicitacaoAnalise.idSolicitacao,
    anexos: solicitacaoAnalise.anexos,
  },
});
