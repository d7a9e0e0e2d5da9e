import { refusal } from '../answers';
import { kilometres } from '../distance';
import { numberOf } from '../member';
import { asMember, type MemberCall, type Resource } from '../router';
import { offices } from '../seeds/offices';
import { contactReasons, inOneLine, protocolOf } from '../seeds/protocols';
import { protocolsOf } from './protocols';
import { addressOfMember } from './registrationChange';

const END = 'publico/Beneficiario';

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

const contacts = () => ({ taken: 0 });

/** A contact is followed among the protocols of its card. */
function takeContact(call: MemberCall) {
  const { fields, member, own, world } = call;
  const sent = fields<Contact>();
  const numero = numberOf(call, sent.cartao, 'CTT-1');
  const reason = contactReasons.find(({ id }) => id === sent.idMotivoContato);
  const subjects = reason?.categorias;
  const subject = subjects?.find(({ id }) => id === sent.idAssuntoContato)?.descricao;
  const hasSubject = Boolean(subjects ? subject : sent.assunto);
  const { telefone, email, ibge, mensagem } = sent;
  if (!reason || !hasSubject || !telefone || !email || !ibge || !mensagem)
    throw refusal('CTT-2', 'Preencha todos os dados do contato.');

  const now = world.now();
  const protocolo = `${now.getFullYear()}${member.id}${++own(contacts).taken}`;
  const home = addressOfMember(call);
  const nome = world.nameOf(numero);
  const beneficiario = { nome, telefone, email, endereco: home && inOneLine(home) };
  protocolsOf(call, numero).unshift(
    protocolOf(beneficiario, now, {
      protocolo,
      status: 'PENDENTE',
      motivo: reason.descricao,
      categoria: subject,
      assunto: sent.assunto,
      manifesto: mensagem,
    }),
  );
  return { ok: true, mensagemProtocolo: `O número do seu protocolo é ${protocolo}.` };
}

/** Away from home the nearest cooperative helps out. */
function phonesNear({ member, query: { lat, lng } }: MemberCall) {
  const here = { latitude: lat, longitude: lng };
  const own = offices.find(({ codSingular }) => codSingular === member.record.singular.codigo);
  const [nearest] = offices.toSorted((a, b) => kilometres(here, a) - kilometres(here, b));
  const isHome = !lat || !lng || !own || kilometres(here, own) < 150;
  const { codSingular, telefones } = (isHome ? own : nearest) ?? { telefones: [] };
  return telefones.map((phone) => ({ codSingular, ...phone }));
}

export const contact: Resource[] = [
  asMember('GET /singular/app/v1/contato/motivoContatoBeneficiario', () => contactReasons),
  asMember('POST /beneficiario/app/v1/contatos', takeContact),
  asMember(
    `GET /singular/app/v2/singulares/telefoneContato/codigoSingular/{codigo}/${END}`,
    phonesNear,
  ),
  asMember(`GET /singular/visitante/v1/singulares/telefoneContato/{cartao}/${END}`, phonesNear),
];
