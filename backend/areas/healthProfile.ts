/*
 * Keeps a member's health profile: five sections of questions and a list of allergies. The
 * handlers work on the object from own(profileOf), which starts filled for one member and blank
 * for the others. The routes of the sections are generated from SECTIONS, and each post replaces
 * its section and works out how much of it is answered. Allergies are added, merged or removed one
 * by one, found by id through placeOf.
 */
import { refusal } from '../answers';
import { nextNumber } from '../guides';
import type { Member } from '../member';
import { asMember, type MemberCall, type Resource } from '../router';
import { MARINA_ID } from '../seeds/people';

const PROFILE = '/zelora/app/v3/atributos-perfil-saude';
const ALLERGIES = '/zelora/app/v3/alergias';

/**
 * The names of the questions are not checked here: whatever fields a section sends are stored.
 */
type Answers = Record<string, unknown>;

interface Allergy extends Answers {
  id: string;
  atributo: string;
  valor: string;
}

/** The sections by the paths that take them, with how many questions everybody is asked there. */
const SECTIONS = {
  habitos: { key: 'habitosVida', questions: 11 },
  doencas: { key: 'historicoDoencas', questions: 12 },
  cirurgias: { key: 'historicoCirurgias', questions: 6 },
  exames: { key: 'historicoExames', questions: 12 },
  'uso-medicinal': { key: 'usoMedicinal', questions: 5 },
} as const;

type Section = (typeof SECTIONS)[keyof typeof SECTIONS];

/**
 * The section fields are derived from SECTIONS, so a new entry there extends this type, and the
 * blank and filled profiles above all need a matching start value if it is to be shown before the
 * first post.
 */
interface Profile extends Partial<Record<Section['key'], Answers>> {
  alergias: Allergy[];
  porcentagem: number;
}

/** Marina has a section in each state, and allergies of two categories. */
const profileOf = ({ id }: Member): Profile =>
  id === MARINA_ID
    ? {
        habitosVida: { fumante: 'fumante_nao', gestante: 'gestante_nao', porcentagem: 10 },
        historicoDoencas: {
          cancer: 'doenca_cancer_voce',
          cancerTempoAlta: 'cancer_tempo_alta_mais_cinco_anos',
          doencasRarasSindromes: ['Gaucher'],
          porcentagem: 17,
        },
        historicoCirurgias: { outrasCirurgias: [], porcentagem: 0 },
        historicoExames: { tipoSanguineo: 'tipo_sanguineo_o_positivo', porcentagem: 8 },
        usoMedicinal: {
          insolinoDependente: 'insulino_dependente_nao',
          medicamentoHipertensao: 'uso_medicamento_hipertensao_sim',
          medicamentoAnsiedadeDepressao: 'uso_medicamentos_ansiedade_depressao_nao',
          medicamentoDormir: 'uso_medicamentos_dormir_nao',
          qtdMedicamentosEmUso: 'uso_medicamentos_quantidade_um',
          porcentagem: 100,
        },
        alergias: [
          {
            id: 'a1',
            atributo: 'alergia_medicamentosa',
            valor: 'alergia_medicamentosa_penicilina',
            reacaoAlergica: 'sim',
            condutaReacao: 'Levar ao pronto-socorro',
          },
          {
            id: 'a2',
            atributo: 'alergia_insetos',
            valor: 'outro',
            descricaoOutro: 'Marimbondo',
            reacaoAlergica: 'nao',
          },
        ],
        porcentagem: 30,
      }
    : {
        habitosVida: {},
        historicoDoencas: {},
        historicoCirurgias: {},
        historicoExames: {},
        usoMedicinal: {},
        alergias: [],
        porcentagem: 0,
      };

/**
 * An empty list, an empty text, false, 0 and null count as unanswered. A "no" such as
 * 'fumante_nao' is text and so counts as an answer.
 */
const isAnswered = (answer: unknown) =>
  Array.isArray(answer) ? answer.length > 0 : Boolean(answer);

/**
 * The percentage is split off first, or one sent along with the answers would count as an answer
 * itself.
 */
function shareOf({ porcentagem, ...answers }: Answers, questions: number) {
  const answered = Object.values(answers).filter(isAnswered).length;
  // Two answers to 12 questions give 16.67, rounded to 17. A section may send more fields than its
  // number of questions, hence the cap: 6 answers to 5 questions would be 120 and become 100.
  return Math.min(100, Math.round((answered / questions) * 100));
}

/**
 * Built once when the module loads, one route for each entry, with the key and the number of
 * questions bound to its handler.
 */
const sections = Object.entries(SECTIONS).map(([path, { key, questions }]) =>
  asMember(`POST ${PROFILE}/${path}`, ({ own, fields }) => {
    const answers = fields<Answers>();
    // Replaces the whole section, so an answer left out of the request is gone. The computed
    // percentage comes after the spread and wins over one that was sent.
    own(profileOf)[key] = { ...answers, porcentagem: shareOf(answers, questions) };
  }),
);

function placeOf({ own, params }: MemberCall<'id'>) {
  const place = own(profileOf).alergias.findIndex(({ id }) => id === params.id);
  // Without this refusal an unknown id would go on as -1, and splice(-1, 1) would remove the last
  // allergy.
  if (place < 0) throw refusal('ZEL-1', 'Alergia não encontrada.', 404);
  return place;
}

export const healthProfile: Resource[] = [
  asMember(`GET ${PROFILE}`, ({ own }) => own(profileOf)),
  ...sections,

  asMember(`POST ${ALLERGIES}`, ({ own, fields, world }) => {
    const { atributo = '', valor = '', ...rest } = fields<Allergy>();
    if (!atributo || !valor) throw refusal('ZEL-1', 'Informe a alergia.');
    // The new id comes last so that it wins over an id in the request.
    own(profileOf).alergias.push({ ...rest, atributo, valor, id: `a${nextNumber(world)}` });
  }),
  asMember(`PUT ${ALLERGIES}/{id}`, (call) => {
    const { alergias } = call.own(profileOf);
    const place = placeOf(call);
    // Fields that were not sent keep their old value. placeOf has already refused an unknown id.
    alergias[place] = { ...(alergias[place] as Allergy), ...call.fields<Allergy>() };
  }),
  asMember(`DELETE ${ALLERGIES}/{id}`, (call) => {
    call.own(profileOf).alergias.splice(placeOf(call), 1);
  }),
];
