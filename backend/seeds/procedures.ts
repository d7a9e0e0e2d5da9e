import { brDay, daysFrom } from '../dates';
import type { Cartao } from '../record';

const BIRTH = 'Parto a termo';
const IMAGING = 'Exames de alta complexidade';
const SURGERY = 'Cirurgias e internações';

type Row = [evento: string, descricao: string, price: number, cobertura?: string];

/** Among them, every code that a guide of the seeds holds or the guide release finds. */
const ROWS: Row[] = [
  ['10101012', 'Consulta em consultório', 120],
  ['10101039', 'Consulta em pronto-socorro', 185],
  ['10106146', 'Consulta de puericultura', 140],
  ['20104090', 'Aplicação de vacina do calendário', 0],
  ['40304361', 'Hemograma com contagem de plaquetas', 18.5],
  ['40302040', 'Glicose', 7.9],
  ['40301605', 'Colesterol total', 8.4],
  ['40302830', 'Dosagem de vitamina D', 62],
  ['40316521', 'Dosagem de hormônio tireoestimulante (TSH)', 29.7],
  ['40101010', 'Eletrocardiograma', 45],
  ['40805026', 'Radiografia do tórax, duas incidências', 58],
  ['40808033', 'Mamografia bilateral', 132],
  ['40901122', 'Ultrassonografia do abdome total', 165],
  ['40901238', 'Ultrassonografia obstétrica', 118],
  ['40901203', 'Ultrassonografia da tireoide', 96],
  ['41001010', 'Tomografia computadorizada do crânio', 410, IMAGING],
  ['41101014', 'Ressonância magnética do crânio', 890, IMAGING],
  ['41101316', 'Ressonância magnética do joelho', 845, IMAGING],
  ['41101227', 'Ressonância magnética da coluna cervical, dorsal ou lombar', 870, IMAGING],
  ['50000160', 'Sessão de fisioterapia', 42],
  ['50000470', 'Sessão de psicoterapia individual', 95],
  ['31005497', 'Retirada da vesícula por videolaparoscopia', 6480, SURGERY],
  ['30733073', 'Reconstrução do ligamento cruzado do joelho', 9150, SURGERY],
  ['31309127', 'Parto normal', 5200, BIRTH],
  ['31309054', 'Parto por cesariana', 6100, BIRTH],
];

/** The plan's table: what a procedure costs, and under which grace period it falls. */
export const priceTable = ROWS.map(([evento, descricao, price, cobertura]) => ({
  evento,
  descricao,
  price,
  cobertura,
}));

export const listed = (code: string) => priceTable.find(({ evento }) => evento === code);

const BY_COSTS = '01000000005820009';

/** How much of a price a card pays: all of it on a plan by costs, nothing on the second brand. */
export function shareOf({ numero, titular, tipoCartao }: Partial<Cartao>) {
  if (numero === BY_COSTS) return 1;
  if (tipoCartao === 'VELTRINA') return 0;
  return titular === false ? 0.4 : 0.3;
}

/** Those whose price every member is shown unasked. */
export const EVERYDAY = ['10101012', '10101039', '40304361', '50000160'];

/** Days from the first on which the plan covers them. */
const WAITS = { [IMAGING]: 180, [SURGERY]: 180, [BIRTH]: 300 };

/** What somebody still waits for; stays in hospital may have joined their plan later. */
export const waitsOf = (began: Date, inHospital: Date, now: Date) =>
  Object.entries(WAITS)
    .map(([cobertura, term]) => ({
      cobertura,
      end: daysFrom(cobertura === IMAGING ? began : inHospital, term),
    }))
    .filter(({ end }) => end > now)
    .map(({ cobertura, end }) => ({ cobertura, dataCarencia: brDay(end) }));
