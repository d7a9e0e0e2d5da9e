import { refusal } from '../answers';
import { kilometres } from '../distance';
import { asMember, type MemberCall, type Resource } from '../router';
import { offices } from '../seeds/offices';

const END = 'publico/Beneficiario';

const REASONS = [
  {
    id: 1,
    descricao: 'Dúvida',
    categorias: [
      { id: 11, descricao: 'Carência' },
      { id: 12, descricao: 'Cobertura do plano' },
      { id: 13, descricao: 'Boletos e pagamentos' },
    ],
  },
  {
    id: 2,
    descricao: 'Reclamação',
    categorias: [
      { id: 21, descricao: 'Atendimento' },
      { id: 22, descricao: 'Rede credenciada' },
    ],
  },
  { id: 3, descricao: 'Elogio' },
];

interface Contact {
  cartao: string;
  idMotivoContato: number;
  idAssuntoContato?: number;
  assunto: string;
  telefone: string;
  email: string;
  ibge: number;
  mensagem: string;
  nomeResponsavel?: string;
  grauParentesco?: string;
}

const contactsOf = (): (Partial<Contact> & { protocolo: string })[] => [];

function takeContact({ member, own, fields, world }: MemberCall) {
  const sent = fields<Contact>();
  const { usuario, cartoes } = member.record;
  if (![usuario.cartao, ...cartoes.map(({ numero }) => numero)].includes(sent.cartao ?? ''))
    throw refusal('CTT-1', 'Este cartão não está entre os seus.', 403);

  const reason = REASONS.find(({ id }) => id === sent.idMotivoContato);
  const subjects = reason?.categorias;
  const hasSubject = subjects
    ? subjects.some(({ id }) => id === sent.idAssuntoContato)
    : Boolean(sent.assunto);
  const { telefone, email, ibge, mensagem } = sent;
  if (!reason || !hasSubject || !telefone || !email || !ibge || !mensagem)
    throw refusal('CTT-2', 'Preencha todos os dados do contato.');

  const contacts = own(contactsOf);
  const protocolo = `${world.now().getFullYear()}${member.record.usuario.id}${contacts.length + 1}`;
  contacts.push({ ...sent, protocolo });
  return { ok: true, mensagemProtocolo: `O número do seu protocolo é ${protocolo}.` };
}

/** Away from home the nearest cooperative helps out. */
function phonesNear({ member, query: { lat, lng } }: MemberCall) {
  const here = { latitude: lat, longitude: lng };
  const own = offices.find(({ codSingular }) => codSingular === member.record.singular.codigo);
  const [nearest] = offices.toSorted((a, b) => kilometres(here, a) - kilometres(here, b));
  const isHome = !lat || !lng || !own || kilometres(here, own) < 150;
  const { codSingular, telefones } = (isHome ? own : nearest) ?? { telefones: [] };
  return telefones.map((phone) => ({ ...phone, codSingular }));
}

export const contact: Resource[] = [
  asMember('GET /singular/app/v1/contato/motivoContatoBeneficiario', () => REASONS),
  asMember('POST /beneficiario/app/v1/contatos', takeContact),
  asMember(
    `GET /singular/app/v2/singulares/telefoneContato/codigoSingular/{codigo}/${END}`,
    phonesNear,
  ),
  asMember(`GET /singular/visitante/v1/singulares/telefoneContato/{cartao}/${END}`, phonesNear),
];
