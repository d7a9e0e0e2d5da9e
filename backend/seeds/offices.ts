/**
 * Holds fixed contact data: the phones and position of each cooperative, and the addresses of
 * service units and laboratories. The three lists share no references; codSingular is what relates
 * a unit or laboratory to a cooperative in offices, and nothing checks that it has an entry there.
 * Offices give their position as two numbers, the others as one "latitude,longitude" text. These
 * are module constants, so whoever changes an entry in place changes it for all later readers.
 */
interface Place {
  codSingular: string;
  latitude: number;
  longitude: number;
}

/**
 * Just the title is certain. A number may stand in telefone2 with telefone1 absent, as for the
 * line for deaf callers, so a reader must look at both. codSingular can hold nothing but
 * undefined, which JSON.stringify drops from its output.
 */
interface Phone {
  titulo: string;
  subtitulo?: string;
  telefone1?: string;
  telefone2?: string;
  /** Written down where it is nobody's, to be left out. */
  codSingular?: undefined;
}

/** What each cooperative can be called for. */
export const offices: (Place & { telefones: Phone[] })[] = [
  {
    codSingular: '0100',
    latitude: -20.3155,
    longitude: -40.3128,
    telefones: [
      {
        titulo: 'Central de Atendimento',
        subtitulo: '24 horas, todos os dias',
        telefone1: '0800 123 4567',
        telefone2: '(27) 3333-4444',
      },
      { titulo: 'Ouvidoria', subtitulo: 'Dias úteis, das 8h às 18h', telefone1: '0800 765 4321' },
      { titulo: 'Atendimento a pessoas com deficiência auditiva', telefone2: '0800 123 4568' },
      { titulo: 'SAMU', subtitulo: 'Emergências', telefone1: '192', codSingular: undefined },
    ],
  },
  {
    codSingular: '0901',
    latitude: -25.4284,
    longitude: -49.2733,
    telefones: [
      {
        titulo: 'Corvia Vale do Azeitão',
        subtitulo: 'Dias úteis, das 8h às 18h',
        telefone1: '(41) 3222-1000',
      },
    ],
  },
  {
    codSingular: '0902',
    latitude: -26.2504,
    longitude: -49.3786,
    telefones: [{ titulo: 'Corvia São Bento', telefone1: '(47) 3555-2000' }],
  },
];

/**
 * One shape serves both service units and laboratories. Contacts are optional one by one: a single
 * service unit has a url, and most entries have no email.
 */
interface Unit {
  nome: string;
  subtitulo?: string;
  titulo: string;
  endereco: string;
  telefone1?: string;
  telefone2?: string;
  email?: string;
  url?: string;
  /** Empty where nobody has entered the place. */
  coordenadas: string;
  /**
   * Absent for the unit in Vila Velha, so a filter by cooperative has to decide what becomes of
   * units without one.
   */
  codSingular?: string;
}

/**
 * The entries cover cases a reader must cope with: one with every contact, one of no cooperative,
 * one without coordinates, and one of '0103', which has no entry in offices. '0902' is the
 * reverse: it has an office but no unit here. Keep such a case when editing, or the screens lose
 * their example of it.
 */
export const serviceUnits: Unit[] = [
  {
    nome: 'UNIDADE CENTRO',
    subtitulo: 'Pronto atendimento 24 horas',
    titulo: 'Centro',
    endereco: 'RUA SETE DE SETEMBRO, 100 - CENTRO, VITÓRIA',
    telefone1: '(27) 3333-4444',
    telefone2: '(27) 99876-5432',
    email: 'centro@corvia.example',
    url: 'centro.corvia.example',
    coordenadas: '-20.3200,-40.3380',
    codSingular: '0100',
  },
  {
    nome: 'UNIDADE PRAIA DO CANTO',
    subtitulo: 'Consultas e vacinas',
    titulo: 'Praia do Canto',
    endereco: 'AVENIDA DAS CASTANHEIRAS, 850 - PRAIA DO CANTO, VITÓRIA',
    telefone1: '(27) 3333-5555',
    coordenadas: '-20.2990,-40.2930',
    codSingular: '0100',
  },
  {
    nome: 'UNIDADE VILA VELHA',
    subtitulo: 'Consultas e fisioterapia',
    titulo: 'Vila Velha',
    endereco: 'AVENIDA CHAMPAGNAT, 1200 - PRAIA DA COSTA, VILA VELHA',
    telefone1: '(27) 3333-6666',
    coordenadas: '-20.3350,-40.2850',
  },
  {
    nome: 'UNIDADE MÓVEL',
    subtitulo: 'A cada semana em outro bairro',
    titulo: 'Unidade móvel',
    endereco: 'CONSULTE O ROTEIRO DA SEMANA',
    telefone1: '0800 123 4567',
    coordenadas: '',
    codSingular: '0100',
  },
  {
    nome: 'CORVIA SERRANA - UNIDADE CARIACICA',
    subtitulo: 'Pronto atendimento',
    titulo: 'Cariacica',
    endereco: 'RODOVIA DO CONTORNO, 4500 - CAMPO GRANDE, CARIACICA',
    telefone1: '(27) 3344-7000',
    coordenadas: '-20.3390,-40.3850',
    codSingular: '0103',
  },
  {
    nome: 'UNIDADE BATEL',
    subtitulo: 'Consultas e pronto atendimento',
    titulo: 'Batel',
    endereco: 'AVENIDA DO BATEL, 1500 - BATEL, CURITIBA',
    telefone1: '(41) 3222-1100',
    coordenadas: '-25.4420,-49.2890',
    codSingular: '0901',
  },
];

/**
 * Unlike the service units, each of these has both coordinates and a codSingular. '0100' has two
 * and '0901' one, while the other codes find an empty list.
 */
export const laboratories: Unit[] = [
  {
    nome: 'LABORATÓRIO CENTRAL',
    subtitulo: 'Coleta das 6h às 11h',
    titulo: 'Central',
    endereco: 'RUA SETE DE SETEMBRO, 120 - CENTRO, VITÓRIA',
    telefone1: '(27) 3333-7000',
    email: 'exames@corvia.example',
    coordenadas: '-20.3202,-40.3375',
    codSingular: '0100',
  },
  {
    nome: 'LABORATÓRIO JARDIM CAMBURI',
    subtitulo: 'Coleta das 6h30 às 10h',
    titulo: 'Jardim Camburi',
    endereco: 'RUA DA PRAIA, 33 - JARDIM CAMBURI, VITÓRIA',
    telefone1: '(27) 3333-7100',
    coordenadas: '-20.2600,-40.2690',
    codSingular: '0100',
  },
  {
    nome: 'LABORATÓRIO BATEL',
    subtitulo: 'Coleta das 7h às 11h',
    titulo: 'Batel',
    endereco: 'AVENIDA DO BATEL, 1510 - BATEL, CURITIBA',
    telefone1: '(41) 3222-1200',
    coordenadas: '-25.4421,-49.2892',
    codSingular: '0901',
  },
];
