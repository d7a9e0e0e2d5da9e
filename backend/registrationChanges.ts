import { refusal } from './answers';
import { inCareOf } from './areas/family';
import { compactDay, daysFrom, instant, minutesFrom } from './dates';
import { nextNumber } from './guides';
import type { Member } from './member';
import { modulo11 } from './paymentCodes';
import type { MemberCall } from './router';
import { cardOf, type Enrolled, homeOf } from './seeds/register';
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

/** Everybody has one of their own. */
function pisOf({ cpf }: Enrolled) {
  const digits = `1${cpf.slice(0, 9)}`;
  return `${digits}${modulo11(digits, 0)}`;
}

/** As the relatives sign in who have access themselves. */
const emailOf = ({ nome }: Enrolled) => `${plain(nome.split(' ')[0] ?? '')}@example.com`;

/** The registration data of whom a member answers for: `own(cadastros)`. */
export const cadastros = (member: Member, now: Date): Cadastro[] =>
  inCareOf(member).map((person, index) => {
    const { cartoes, usuario } = member.record;
    const { numero, cpf, nascimento, nomeMae } = person;
    const card = cartoes.find((each) => each.numero === numero) ?? cardOf(person, now);
    const examined = isExamined(member);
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
      email: numero === usuario.cartao ? usuario.email : emailOf(person),
      pis: pisOf(person),
      celular: usuario.celular.replace(/(..)(.{5})(.{4})/, '($1) $2-$3'),
      editavel: true,
      validarCadastro: false,
      enderecos: [{ id: 7, ...homeOf(card), celular: usuario.celular }],
      ...(!examined && {
        camposAnexos: PROVAS.map(({ campo, documentos }) => ({
          campo,
          documento: documentos.map(({ descricao }) => descricao).join(' ou '),
        })),
      }),
      ...seedRequests[index]?.(now, examined),
    };
  });

/** What proves a change of these, in the form in which the app asks for it. */
export const neededFor = (campos: string[]) =>
  PROVAS.filter(({ campo }) => campos.includes(campo)).map(({ campo, ...prova }) => prova);

function find(call: MemberCall, fits: (cadastro: Cadastro) => boolean) {
  const found = call.own(cadastros).find(fits);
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

/** What was asked for, by card: the register has it once the request is approved. */
export const asked = () => new Map<string, { sent: Partial<Cadastro>; decided: Date }>();

/** From now on the request is on its way to a decision. Documents alone change nothing of it. */
export function ask(call: MemberCall, { numero }: Cadastro, sent?: Partial<Cadastro>) {
  const requests = call.own(asked);
  requests.set(numero, {
    sent: sent ?? requests.get(numero)?.sent ?? {},
    decided: minutesFrom(call.world.now(), MINUTES_TO_DECIDE),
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
