import { daysFrom } from '../dates';
import type { Member } from '../member';
import { nth } from './nth';
import { MARINA_ID } from './people';

/** One value that a laboratory measured. */
export interface Medida {
  /** The indicator that it counts for. */
  indicador: string;
  nome: string;
  unidade: string;
  valor: number;
}

/** A result in the member's electronic record. */
export interface Resultado {
  id: string;
  /** What kind of care it came of; an allergy comes of none. */
  evento: string;
  /** In UTC, without a zone. */
  data: string;
  valor: string;
  medidas: Medida[];
  texto?: string;
}

type Range = [indicador: string, nome: string, unidade: string, low: number, high: number];

type Exam = [title: string, ...ranges: Range[]];

/** Every sample has the first one and one of the others. */
const EXAMS: [Exam, ...Exam[]] = [
  [
    'Hemograma',
    ['hemoglobina', 'Hemoglobina', 'g/dL', 12.1, 14.8],
    ['contagem_plaquetas', 'Plaquetas', 'mil/mm³', 180, 320],
  ],
  ['Glicemia de jejum', ['glicemia', 'Glicemia', 'mg/dL', 84, 118]],
  [
    'Perfil lipídico',
    ['colesterol_total', 'Colesterol total', 'mg/dL', 160, 230],
    ['hdl', 'HDL', 'mg/dL', 42, 66],
    ['ldl', 'LDL', 'mg/dL', 90, 148],
    ['triglicerideos', 'Triglicerídeos', 'mg/dL', 88, 190],
  ],
  [
    'Função renal',
    ['ureia', 'Ureia', 'mg/dL', 22, 41],
    ['creatinina', 'Creatinina', 'mg/dL', 0.6, 1.1],
  ],
  ['Tireoide', ['tsh', 'TSH', 'µUI/mL', 0.8, 4.1], ['t4_livre', 'T4 livre', 'ng/dL', 0.9, 1.6]],
];

const idOf = (indicador: string) => `indicador_exame_${indicador}`;

/** What can be followed in graphs. */
export const INDICADORES = EXAMS.flatMap(([, ...ranges]) => ranges.map(([name]) => idOf(name)));

const FINDING = [
  'Exame realizado em posição ortostática, nas incidências frontal e em perfil.',
  'Partes moles sem alterações. Arcabouço ósseo íntegro.',
  'Traqueia centrada. Mediastino de dimensões normais.',
  'Área cardíaca dentro dos limites da normalidade.',
  'Hilos pulmonares de morfologia e densidade preservadas.',
  'Pulmões com transparência normal, sem consolidações ou nódulos.',
  'Seios costofrênicos livres. Cúpulas diafragmáticas regulares.',
  'Não há sinais de derrame pleural nem de pneumotórax.',
  'Comparado ao exame anterior, não houve mudança significativa.',
  'Conclusão: radiografia de tórax sem alterações.',
].join('\n');

/** All but exams of a laboratory. */
const OTHERS: [daysAgo: number, evento: string, valor: string, texto?: string][] = [
  [1, 'receituario', 'Receita de uso contínuo', 'Losartana 50 mg, um comprimido pela manhã.'],
  [2, 'imagem', 'Radiografia de tórax', FINDING],
  [2, 'exame fisico', 'Avaliação clínica', 'Pressão 12 por 8, ausculta sem alterações.'],
  [5, 'alergias', 'Alergia a dipirona', 'Manchas na pele depois de um comprimido.'],
  [9, 'diagnosticos', 'Hipertensão essencial', 'Em acompanhamento, controlada.'],
  [16, 'documentos', 'Relatório para atividade física', 'Apta a exercícios moderados.'],
  [40, 'procedimento', 'Retirada de pontos', 'Sem intercorrências.'],
  [75, 'imagem', 'Ultrassonografia de abdome', 'Fígado, rins e baço de aspecto normal.'],
  [200, 'imagem', 'Mamografia', 'Achados benignos. Repetir em um ano.'],
  [420, 'procedimento', 'Vacina contra a gripe'],
  [560, 'imagem', 'Mamografia', 'Sem alterações.'],
];

/** A new blood sample every two weeks, over two years. */
const SAMPLES = 52;
const DAYS_BETWEEN = 14;

/** Goes up and down, the same way after each reset. */
function medida([indicador, nome, unidade, low, high]: Range, turn: number): Medida {
  const value = low + ((Math.sin(turn / 3 + low) + 1) / 2) * (high - low);
  const valor = high < 20 ? Math.round(value * 10) / 10 : Math.round(value);
  return { indicador: idOf(indicador), nome, unidade, valor };
}

function exams(turn: number) {
  const [always, ...others] = EXAMS;
  return [always, nth(others, turn)].map(([valor, ...ranges]) => ({
    daysAgo: turn * DAYS_BETWEEN + 1,
    evento: 'exame',
    valor,
    medidas: ranges.map((range) => medida(range, turn)),
  }));
}

/** The newest first. Marina's record goes two years back, those of the others are empty. */
export function resultadosOf({ id }: Member, now: Date): Resultado[] {
  if (id !== MARINA_ID) return [];
  const others = OTHERS.map(([daysAgo, evento, valor, texto]) => ({
    daysAgo,
    evento,
    valor,
    texto,
    medidas: [],
  }));
  const laboratory = Array.from({ length: SAMPLES }, (_, turn) => exams(turn)).flat();
  return [...others, ...laboratory]
    .map(({ daysAgo, ...result }, index) => {
      const day = daysFrom(now, -daysAgo).toISOString().slice(0, 10);
      const time = `${10 + ((index * 7) % 9)}:${index % 2 ? '15' : '40'}:00`;
      return { data: `${day}T${time}`, ...result };
    })
    .sort((a, b) => b.data.localeCompare(a.data))
    .map((result, index) => ({ id: `r${index + 1}`, ...result }));
}
