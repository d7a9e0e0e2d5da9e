import { type District, districts } from './districts';
import { nth } from './nth';
import { areas, exams, medicine, specialties, therapies, wards } from './specialties';

/** By state; all others belong to that of Vitória. */
const COOPERATIVES: Record<string, string> = { PR: '0901', SC: '0902' };

const TYPES = {
  1: 'Médico',
  2: 'Hospital',
  3: 'Laboratório',
  4: 'Clínica',
  5: 'Outros Profissionais',
  6: 'Centro de Diagnóstico',
  11: 'Pronto Atendimento',
};

interface Draft {
  type: keyof typeof TYPES;
  name: string;
  offers: number[];
  at: District[];
}

const words = (text: string) => text.split(', ');

// The lengths share no divisor, so that no name comes twice.
const FIRST = words(
  'ANA, BRUNO, CAMILA, DANIEL, ELISA, FÁBIO, GABRIELA, HEITOR, ISABEL, JOÃO, LARISSA, MÁRCIO, NATÁLIA, OTÁVIO, PATRÍCIA, RENATO, SÍLVIA, TIAGO, VERA, WAGNER, BEATRIZ, CAIO, DÉBORA',
);
const MIDDLE = words('LIMA, ALVES, COSTA, DIAS, FREITAS, GOMES, MOURA');
const LAST = words(
  'AMARAL, BARCELOS, CAMPOS, DUARTE, ESTEVES, FALCÃO, GUEDES, LACERDA, MACHADO, NOGUEIRA, PACHECO, QUEIROZ, REZENDE, SAMPAIO, TAVARES, VALADÃO, XAVIER, BRANDÃO, SIQUEIRA',
);
const HOUSES = words(
  'BEM-ESTAR, BOA VISTA, MAR AZUL, PRIMAVERA, SANTA CLARA, HORIZONTE, PEDRA ALTA, GIRASSOL, TRÊS PONTES, MANACÁ, JEQUITIBÁ, BEIRA-MAR, SÃO BENTO, ALVORADA, ILHA BELA, MONTE CLARO, NOVA VIDA',
);

const idsOf = (list: { id: number }[]) => list.map(({ id }) => id);
const person = (n: number) => `${nth(FIRST, n)} ${nth(MIDDLE, n)} ${nth(LAST, n)}`;

/** A city has more paediatricians and general practitioners than others. */
const PRACTISED = [...idsOf(medicine), 20, 41, 20];

/** What a city has for every fifty providers. */
const KINDS: [share: number, draft: (n: number) => Omit<Draft, 'at'>][] = [
  [35, (n) => ({ type: 1, name: person(n), offers: [nth(PRACTISED, n)] })],
  [6, (n) => ({ type: 5, name: person(n + 1000), offers: [nth(therapies, n).id] })],
  [4, (n) => house(4, 'CLÍNICA', n, [nth(medicine, n).id, nth(therapies, n).id])],
  [2, (n) => house(3, 'LABORATÓRIO', n, [70])],
  [1, (n) => house(6, 'IMAGEM', n, idsOf(exams).slice(1))],
  [1, (n) => house(2, 'HOSPITAL', n, [...idsOf(wards), 10, 20, 43, 73])],
  [1, (n) => house(11, 'PRONTO ATENDIMENTO', n, [80, 81, 74])],
];

function house(type: Draft['type'], kind: string, n: number, offers: number[]) {
  const unit = Math.floor(n / HOUSES.length);
  return { type, name: `${kind} ${nth(HOUSES, n)}${unit ? ` ${unit + 1}` : ''}`, offers };
}

const { vitoria, vilaVelha, curitiba } = districts;

/** One entry for every fifty providers. */
const CITIES = [...Array<District[]>(8).fill(vitoria), ...Object.values(districts)];

const byRule = CITIES.flatMap((city, round) =>
  KINDS.flatMap(([share, draft]) =>
    Array.from({ length: share }, (_, index): Draft => {
      const n = round * share + index;
      const second = n % 6 === 5 ? [nth(city, n + 1)] : [];
      return { ...draft(n), at: [nth(city, n), ...second] };
    }),
  ),
);

const known: Draft[] = [
  {
    type: 2,
    name: 'HOSPITAL AURORA',
    offers: [10, 20, ...idsOf(wards)],
    at: [nth(vitoria, 0), nth(vitoria, 0), nth(vitoria, 1), nth(vilaVelha, 0), nth(curitiba, 0)],
  },
  { type: 4, name: 'CLÍNICA SÃO LUCAS', offers: [30], at: [nth(vitoria, 2), nth(curitiba, 1)] },
  {
    type: 6,
    name: 'CENTRO DE DIAGNÓSTICO POR IMAGEM VALE VERDE',
    offers: [10, ...idsOf(exams)],
    at: [nth(vitoria, 3)],
  },
];

function addressOf({ latitude, longitude, ...district }: District, n: number, offers: number[]) {
  // On a spiral around the district's middle, up to some 600 metres from it.
  const reach = Math.sqrt((n * 37) % 101) / 1800;
  return {
    ...district,
    numero: String(10 + ((n * 53) % 1400)),
    complemento: n % 3 === 0 ? `SALA ${101 + (n % 9) * 100}` : '',
    fone1: String(33_000_000 + n * 137),
    fone2: n % 5 === 0 ? String(32_000_000 + n * 211) : '',
    ...(n % 3 !== 1 && { dddWhats: district.ddd, foneWhats: String(999_000_000 + n * 173) }),
    latitude: (latitude + Math.sin(n * 2.4) * reach).toFixed(6),
    longitude: (longitude + Math.cos(n * 2.4) * reach).toFixed(6),
    especialidades: offers,
  };
}

const flag = (isHeld: boolean) => (isHeld ? 'SIM' : 'NAO');

const professional = (id: number, { type, name, offers, at }: Draft) => ({
  nome: name,
  ...(type === 1 && { crm: String(4000 + id * 13), ufCrm: at[0]?.municipio.uf }),
  prestadorEspecialidades: [
    ...specialties
      .filter((each) => offers.includes(each.id))
      .map((each) => ({ especialidade: { ...each, tipo: 'E' }, registro: String(900 + id * 7) })),
    ...areas
      .filter((each) => id % 3 === 0 && offers.includes(each.id - 100))
      .map((each) => ({ especialidade: { ...each, tipo: 'A' }, registro: null })),
  ],
  observacao: id % 4 === 0 ? 'Atende de segunda a sexta, das 8h às 18h, com hora marcada.' : '',
  icResidencia: flag(type === 1),
  icPosGraduacao: flag(id % 3 === 0),
  icMestrado: flag(id % 7 === 0),
  icDoutorado: flag(id % 21 === 0),
});

export const isOpenAllDay = (type: number) => type === 2 || type === 11;

const establishment = (id: number, { type, name, offers }: Draft) => ({
  nome: `${name} LTDA`,
  cpfCnpj: `${11_222_000 + id}000181`,
  diretor: person(id + 2000),
  especialidades: specialties.filter((each) => offers.includes(each.id)),
  observacao: isOpenAllDay(type)
    ? 'Aberto 24 horas, todos os dias.'
    : 'Segunda a sexta, das 7h às 19h. Sábados, das 7h às 12h.',
  icParticipNotivisa: flag(isOpenAllDay(type)),
  icParticipQualissANS: flag(id % 2 === 1),
  icQualidadeNacionalA: flag(id % 3 === 1),
  icIso: flag(id % 5 === 1),
});

/** The accredited network: some 450 in Vitória, and fifty in each other city. */
export const providers = [...known, ...byRule].map((draft, index) => {
  const id = index + 1;
  const { type, name, offers, at } = draft;
  const isPerson = type === 1 || type === 5;
  const online = { email: `contato@prestador${id}.example`, enderecoWeb: `prestador${id}.example` };
  return {
    id,
    codigoPrestador: String(7000 + id),
    codigoSingular: COOPERATIVES[at[0]?.municipio.uf ?? ''] ?? '0100',
    nomeFantasia: name,
    nomeOrdenacao: name,
    tipoPrestador: { codigo: type, descricao: TYPES[type] },
    tipoRede: 1 + (id % 3),
    redes: id % 11 === 0 ? ['ES01'] : ['NA07', 'ES01', 'RA01'],
    ...(isPerson ? professional(id, draft) : establishment(id, draft)),
    enderecos: at.map((district, place) => ({
      ...addressOf(district, id + place * 700, offers),
      ...(!isPerson && online),
    })),
  };
});

export type Provider = (typeof providers)[number];
