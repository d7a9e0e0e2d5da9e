/*
 * Keeps each member's consent to the electronic health record and the list of doctors who may see
 * it. Both lists live in per-member state that the handlers reach through `own`, so a change made
 * by one request shows in the next answer. An access is opened and ended with the same fields, and
 * `readAccess` brings them into one form for both. Checking a doctor's token only tells who the
 * doctor is; the access itself begins with the separate call to `autorizar`.
 */
import { refusal } from '../answers';
import { daysFrom, inBrasilia, instant, minutesFrom } from '../dates';
import type { Member } from '../member';
import { asMember, type MemberCall, type Resource } from '../router';
import { MARINA_ID } from '../seeds/people';

const RES = '/res/app/v1';
const DOCTORS = `${RES}/autorizador-medico`;

/** Marina reads her record already; everyone else is asked first. */
const statusOf = ({ id }: Member, now: Date) => ({
  statusConsentimento: id === MARINA_ID,
  dataUltimaSincronizacao: id === MARINA_ID ? instant(daysFrom(now, -1)) : '',
  termoBase64Texto:
    '<p>Autorizo a cooperativa a reunir e a me mostrar o meu <strong>registro eletrônico de saúde</strong>: consultas, exames e internações.</p><p>Só verão o registro os médicos com quem eu o compartilhar, e pelo tempo que eu escolher. Posso mudar esta decisão quando quiser.</p>',
});

interface Access {
  idMedico: number | string;
  idUsuario: number;
  nomeMedico: string;
  dataAtualizacao: string;
  dataExpiracao: string;
}

const DOCTOR_NAMES = ['Dra. Helena Prates', 'Dr. Otávio Lins', 'Dra. Beatriz Nogueira'];

/**
 * Place 0 gives 7001, 9001 and the first name. The seeded accesses and the token check both build
 * doctors here, so the same doctor has the same numbers in both.
 */
const doctor = (place: number) => ({
  idMedico: 7001 + place,
  idUsuario: 9001 + place,
  nomeMedico: DOCTOR_NAMES[place] ?? '',
});

/** Brazil's clock time in the form of an instant: so the app sends and expects it. */
const clockTime = (date: Date) => instant(inBrasilia(date));

/** One doctor still sees Marina's record; others have, for one hour or several. */
function accessesOf({ id }: Member, now: Date): Access[] {
  if (id !== MARINA_ID) return [];
  // Days ago, newest first. The doctors repeat after three and the lengths run from one to four
  // hours. Index 0 began 20 minutes ago and lasts 60, so it is open for 40 more; index 1 began
  // three days ago for two hours and is over.
  return [0, 3, 12, 30, 31, 75, 120, 200].map((days, index) => {
    const began = minutesFrom(daysFrom(now, -days), -20);
    return {
      ...doctor(index % DOCTOR_NAMES.length),
      dataAtualizacao: instant(began),
      dataExpiracao: clockTime(minutesFrom(began, 60 * ((index % 4) + 1))),
    };
  });
}

/** Of an end that the app sends, only the clock time counts. */
const endOf = (dataExpiracao: string) => `${dataExpiracao.slice(0, 19)}Z`;

/** What is sent to open an access, and sent again to end it. */
function readAccess({ fields }: MemberCall) {
  const { idMedico, idPessoa, nomeMedico, dataExpiracao } = fields<{
    idMedico: number | string;
    idPessoa: number | null;
    nomeMedico: string;
    dataExpiracao: string;
  }>();
  // An `idMedico` of 0 or an empty text counts as missing too.
  if (!idMedico || !nomeMedico || !dataExpiracao)
    throw refusal('RES-1', 'Informe o médico e o fim do compartilhamento.', 400);
  // The end passes through `endOf` on opening and on ending, so that both calls yield the same
  // text: 14:30:00 with the offset -03:00 becomes 14:30:00Z, not 17:30:00Z.
  return {
    idMedico,
    idUsuario: idPessoa ?? 9000,
    nomeMedico,
    dataExpiracao: endOf(dataExpiracao),
  };
}

export const electronicRecord: Resource[] = [
  asMember(`GET ${RES}/status/cache`, ({ own }) => own(statusOf)),
  asMember(`GET ${RES}/status`, ({ own }) => own(statusOf)),

  asMember(`POST ${RES}/autorizar`, ({ own }) => {
    own(statusOf).statusConsentimento = true;
  }),
  asMember(`POST ${RES}/desautorizar`, ({ own }) => {
    own(statusOf).statusConsentimento = false;
  }),

  asMember(`POST ${RES}/registros/atualizar-dados-clinicos`, ({ own, world }) => {
    own(statusOf).dataUltimaSincronizacao = instant(world.now());
  }),

  asMember(`POST ${DOCTORS}/consultar`, ({ own }) => own(accessesOf)),

  asMember(`POST ${DOCTORS}/validar-token-medico`, ({ fields }) => {
    const { authorizationCode = '', dataExpiracao = '' } = fields<{
      authorizationCode: string;
      dataExpiracao: string;
    }>();
    if (!/^[1-9]\d{5}$/.test(authorizationCode))
      throw refusal('RES-2', 'Token inválido ou expirado.', 400);
    // The code itself picks the answer: 123456 leaves 0 when divided by three, so the first
    // doctor, and is even, so the end is sent back too. 100001 leaves 2 and is odd: the third
    // doctor, without an end.
    const place = Number(authorizationCode) % DOCTOR_NAMES.length;
    const isWhole = Number(authorizationCode) % 2 === 0;
    return {
      // The others name the doctor alone.
      autorizacaoMedico: {
        ...doctor(place),
        ...(isWhole && { dataExpiracao: endOf(dataExpiracao) }),
      },
    };
  }),

  asMember(`POST ${DOCTORS}/autorizar`, (call) => {
    // Goes to the front, because the list runs from the newest to the oldest.
    call
      .own(accessesOf)
      .unshift({ ...readAccess(call), dataAtualizacao: instant(call.world.now()) });
  }),

  asMember(`POST ${DOCTORS}/desautorizar`, (call) => {
    const ended = readAccess(call);
    const accesses = call.own(accessesOf);
    // One doctor can have several accesses, so the end tells them apart. The comparison is strict:
    // the text '7001' does not match the number 7001.
    const place = accesses.findIndex(
      ({ idMedico, dataExpiracao }) =>
        idMedico === ended.idMedico && dataExpiracao === ended.dataExpiracao,
    );
    // Must come before the splice, which would take -1 as the last access and remove that one.
    if (place < 0) throw refusal('RES-3', 'Este compartilhamento já foi encerrado.', 404);
    accesses.splice(place, 1);
  }),
];
