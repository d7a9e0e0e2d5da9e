import { brDay, daysFrom } from '../dates';
import type { Member } from '../member';

export const [PENDING, RECOGNISED, DISOWNED] = [0, 1, 2];

export const QUESTIONS = [
  { idPergunta: 5, titulo: 'Nota geral', tipo: 'NOTA' },
  {
    idPergunta: 6,
    titulo: 'Voltaria?',
    tipo: 'MULTIPLA',
    alternativas: [
      { idAlternativa: 61, alternativa: 'Sim' },
      { idAlternativa: 62, alternativa: 'Não' },
    ],
  },
];

const care = (
  tipoEvento: string,
  evento: string,
  desc: string,
  nome: string,
  endereco?: string,
) => ({
  tipoEvento,
  tabela: '22',
  evento,
  desc,
  prestador: { nome },
  endereco,
  qtd: 1,
});

const VISIT = care('Consulta', '10101012', 'Consulta em consultório', 'PAULO LIMA', 'RUA A 10');
const BLOOD = care('Exame', '40304361', 'Hemograma', 'LABORATÓRIO LUA');
const X_RAY = care('Exame', '40801012', 'Raio X', 'CLÍNICA SOL', 'AVENIDA BEIRA-MAR 1200');
const EARLIER = [
  care('Exame', '40901122', 'Ultrassonografia de abdome total', 'CLÍNICA SOL'),
  care('Consulta', '10101039', 'Consulta em pronto-socorro', 'HOSPITAL AURORA', 'RUA DO PORTO 45'),
  care('Terapia', '50000160', 'Sessão de fisioterapia', 'CLARA NUNES', 'RUA DAS FLORES 88'),
];

/** Two uses that wait for an answer, a disowned one, and three years of the family's settled ones. */
export function planUses({ record: { usuario, cartoes } }: Member, now: Date) {
  const self = { numero: usuario.cartao, nome: usuario.nome };
  const family = [
    self,
    ...cartoes.filter((card) => !card.adicional && card.numero !== self.numero),
  ];
  const settled = { situacao: RECOGNISED, confirmar: false, avaliar: false, avaliado: false };
  const pending = { ...settled, situacao: PENDING, confirmar: true };
  const on = (daysAgo: number, { numero, nome } = self) => ({
    data: brDay(daysFrom(now, -daysAgo)),
    numero,
    nome: nome.toUpperCase(),
  });

  return [
    { ...VISIT, ...on(4), ...pending, avaliar: true },
    { ...BLOOD, ...on(6), ...pending },
    { ...X_RAY, ...on(4), ...settled, situacao: DISOWNED },
    ...Array.from({ length: 30 }, () => EARLIER)
      .flat()
      .map((each, index) => ({
        ...each,
        ...on(20 + 12 * index, family[index % family.length]),
        ...settled,
        avaliado: index % 4 === 0,
      })),
  ].map((notice, index) => ({ idEvento: 1 + index, autorizacao: 11 + index, ...notice }));
}
