/*
 * Handles face photos for enrolment, check-in and password recovery. Faces are not compared:
 * requireFace looks at how the photo begins, and faceEnrolled on the member records that one was
 * taken. A check-in is held in own(checkInOf) as an expiry and a place, which the status and
 * address routes read back. The client routes have no signed-in member and find one by the id in
 * the body.
 */
import { codedRefusal } from '../answers';
import { instant, minutesFrom } from '../dates';
import type { Member } from '../member';
import { asClient, asMember, type Resource } from '../router';
import { newResetToken } from './account';

export interface Photo {
  /** Base64 of a JPEG. */
  imagem: string;
}

interface Place {
  login: string;
  nome: string;
  crm: string;
  prestador: string;
  idEndereco: number;
  geolocalizacao: { lat: number; lng: number };
  logradouro: string;
  numero: string;
  bairro: string;
}

/**
 * A check-in made at 10:00 runs out at 10:30.
 */
const CHECK_IN_MINUTES = 30;

const places: Place[] = [
  {
    login: 'clinica.batel',
    nome: 'Clínica Batel',
    crm: '12345',
    prestador: '77',
    idEndereco: 501,
    geolocalizacao: { lat: -25.4428, lng: -49.2875 },
    logradouro: 'Avenida do Batel',
    numero: '1230',
    bairro: 'Batel',
  },
];

/** Until when the member counts as present. */
const checkInOf = (): { expiracao?: string; place?: Partial<Place> } => ({});

/**
 * Throws unless the text begins as a JPEG in Base64 does. The default and the optional call let a
 * missing body or photo end in the same refusal instead of a type error.
 */
export function requireFace({ imagem }: Partial<Photo> = {}) {
  if (!imagem?.startsWith('/9j/')) {
    throw codedRefusal('POS-13', 'Não recebemos a foto. Tire outra e tente de novo.');
  }
}

/**
 * Spread into several answers, so that each tells the app the state of the enrolment in the same
 * fields.
 */
const enrolment = ({ faceEnrolled }: Member) => ({
  cadastroRealizado: faceEnrolled,
  textoExplicativo: faceEnrolled
    ? 'Confirme sua presença pelo reconhecimento facial antes de ser atendido.'
    : '',
});

function enrol(member: Member) {
  member.faceEnrolled = true;
  const { usuario } = member.record;
  // Only a pending or expired document is approved by enrolling; other states stay as they are.
  if (['PENDENTE', 'VENCIDO'].includes(usuario.situacaoCadastroDocumento)) {
    usuario.situacaoCadastroDocumento = 'APROVADO';
  }
}

export const identity: Resource[] = [
  asMember('GET /positivacao/app/v1/positivacao/beneficiario', ({ member, own, world }) => {
    const { expiracao, place } = own(checkInOf);
    // Presence is worked out on each read, so nothing has to clear an expired check-in. At the
    // exact moment of expiry the member no longer counts as present.
    const positivado = Boolean(expiracao && new Date(expiracao) > world.now());
    // Spreading false adds nothing, so the expiry and the place are sent only while the check-in
    // lasts.
    return { positivado, ...(positivado && { expiracao, ...place }), ...enrolment(member) };
  }),

  asMember('POST /positivacao/app/v1/positivacao/beneficiario', ({ fields, member }) => {
    requireFace(fields<Photo>());
    enrol(member);
    // Enrolling does not check the member in, hence the fixed false.
    return { positivado: false, ...enrolment(member) };
  }),

  asMember('POST /positivacao/app/v1/positivacao/beneficiario/cadastro', ({ fields }) => {
    const { imagem, imagemVerso } = fields<Photo & { imagemVerso: string }>();
    requireFace({ imagem });
    requireFace({ imagem: imagemVerso });
    return { ok: true };
  }),

  asMember('POST /positivacao/app/v1/positivacao/beneficiario/atendimento', (call) => {
    const sent = call.fields<Photo & { geolocalizacaoPrestador: Partial<Place> }>();
    requireFace(sent);
    // Sets the flag directly and not through enrol, so a check-in leaves the state of the document
    // alone.
    call.member.faceEnrolled = true;
    const checkIn = call.own(checkInOf);
    checkIn.expiracao = instant(minutesFrom(call.world.now(), CHECK_IN_MINUTES));
    const { idEndereco } = sent.geolocalizacaoPrestador ?? {};
    // An unknown or missing address leaves the place undefined and replaces an earlier one. The
    // check-in still gets its expiry, but the answer then leaves out positivado.
    checkIn.place = places.find((each) => each.idEndereco === idEndereco);
    return {
      expiracao: checkIn.expiracao,
      // Not every answer says that it has checked the member in.
      ...(checkIn.place && { positivado: true }),
      ...enrolment(call.member),
    };
  }),

  asMember('GET /positivacao/app/v1/positivacao/beneficiario/{cartao}/enderecos', (call) => {
    const { expiracao, place } = call.own(checkInOf);
    // Members without this authority get an empty list of addresses, not a refusal.
    const canCheckInAtPlaces = call.member.authorities.includes(
      'ben_checkin_atendimento_endereco_prestador',
    );
    return {
      enderecos: canCheckInAtPlaces ? places : [],
      ...(expiracao && { positivacao: { expiracao, ...place } }),
    };
  }),

  asClient('POST /positivacao/private/v1/singulares/positivacao', ({ fields, world }) => ({
    permitirReconhecimentoFacial:
      world.member(Number(fields<{ id: number }>().id))?.faceEnrolled ?? false,
  })),

  asClient(
    'POST /positivacao/private/v1/positivacao/beneficiario/recuperar/senha',
    ({ fields, world }) => {
      const sent = fields<Photo & { id: number }>();
      requireFace(sent);
      const member = world.member(Number(sent.id));
      // An unknown id and a member who never enrolled get the same refusal. The token is made only
      // after both the photo and the enrolment are accepted.
      if (!member?.faceEnrolled) throw codedRefusal('POS-2', 'Rosto não reconhecido.');
      return { token: newResetToken(world, member) };
    },
  ),

  asMember('POST /singular/app/v1/positivacao/beneficiario/verificacao-facial', ({ fields }) => {
    requireFace(fields<Photo>());
    return { ok: true };
  }),

  asMember('PUT /beneficiario/app/v1/positivacao/trocar-adesao-piloto', ({ member }) => {
    const { usuario } = member.record;
    // The request carries no value: each call flips the flag, so a repeated call undoes the first.
    usuario.beneficiarioPilotoPositivacao = !usuario.beneficiarioPilotoPositivacao;
    return { beneficiarioPilotoPositivacao: usuario.beneficiarioPilotoPositivacao };
  }),
];
