/*
 * Keeps a list of enrolled people and builds a full card from each short entry. An entry holds
 * just what differs from the usual card, and `cardOf` spreads these differences over its defaults.
 * Contract, years in the plan and hospital cover are worked out from the card number, and a family
 * is whoever shares a contract within one cooperative. Dates follow the `now` that is passed in,
 * but the birth years of two children follow a clock shared by the module, which `countAgesBy`
 * replaces.
 */
import { brDay, daysFrom } from '../dates';
import type { Cartao } from '../record';
import { cooperativeOf } from './cooperatives';
import { waitsOf } from './procedures';

/** A person in the register of a cooperative, whether or not they use the app. */
export interface Enrolled {
  /**
   * Seventeen digits, kept as text because they begin with a zero. Characters 4 to 13 give the
   * contract where the card names none: "01000000005830004" gives 5830, the same contract that Téo
   * and Cecília Moura name as dependants.
   */
  numero: string;
  nome: string;
  /**
   * Not unique here: Rui Prado, Heitor Barros and Marina have two cards each under one CPF, so a
   * search by CPF has to expect several entries.
   */
  cpf: string;
  /** "YYYY-MM-DD" */
  nascimento: string;
  sexo: 'F' | 'M';
  nomeMae: string;
  /** Digits, where it isn't everybody's. */
  celular?: string;
  /** Visitors register by themselves: no cooperative knows them yet. */
  visitante?: boolean;
  /** Where this card differs from the usual one. */
  cartao?: Partial<Cartao>;
}

/** For how many years children have been in their plan; everybody else for six. */
const CHILDREN: Record<string, number | undefined> = {
  '01000000000555013': 3,
  '01000000005840000': 3,
  '01000000005870006': 3,
};

/** Whose plan has covered stays in hospital for so many days only: Marina's dependants. */
const DAYS_WITH_HOSPITAL: Record<string, number | undefined> = {
  '01000000000678905': 45,
  '01000000000555013': 45,
};

/** By CPF; all others have a Maria. */
const MOTHERS: Record<string, string | undefined> = {
  '12345678909': 'Ana Maria Souza',
  '30571824617': 'Célia Prado',
  '52998224725': 'Marina Souza Prado',
  '39053344705': 'Rosa Dias',
  '14841490680': 'Cecília Moura',
  '14868673408': 'Lívia Moura',
};

/**
 * Finds the mother by CPF, so that two cards of one person agree on her name. Where `child` wraps
 * the call, `nascimento` is passed empty and replaced there.
 */
const person = (
  numero: string,
  nome: string,
  cpf: string,
  nascimento: string,
  sexo: 'F' | 'M',
  cartao?: Partial<Cartao>,
): Enrolled => ({
  numero,
  nome,
  cpf,
  nascimento,
  sexo,
  nomeMae: MOTHERS[cpf] ?? 'Maria',
  cartao,
});

/**
 * A function and not a date, so that the time is read whenever an age is needed, not once when the
 * module loads.
 */
let clock = () => new Date();

/** By whose clock a child is as old in every year. */
export function countAgesBy(now: typeof clock) {
  // Works for children already in the register too, since their getters read `clock` anew each
  // time.
  clock = now;
}

/** The birthday is "MM-DD". */
const child = (age: number, birthday: string, person: Omit<Enrolled, 'nascimento'>): Enrolled => ({
  ...person,
  // It has to come after the spread, or the empty birth date of `person` would win. Copying an
  // entry with a spread runs the getter once and leaves a plain string that no longer follows the
  // clock.
  get nascimento() {
    // The age is the one reached in the course of the year: for 17 and "06-30", a clock in 2025
    // gives "2008-06-30", so João is still 16 until the end of June.
    return `${clock().getFullYear() - age}-${birthday}`;
  },
});

/**
 * Must be spread before a more exact `dependenciaDesc`, as for Rui and João, or the general word
 * would replace theirs.
 */
const dependantOf = (contrato: string) => ({
  contrato,
  titular: false,
  dependenciaDesc: 'Dependente',
});
/**
 * One object shared by the entries that use it: changing it through one person's `cartao` would
 * block or unblock the others as well.
 */
const blocked = { bloqueado: true };

/**
 * The order counts: `familyOf` filters without sorting, so a holder has to stand before the
 * dependants on the same contract. Card numbers must not repeat, since `enrolled` stops at the
 * first match.
 */
export const register: Enrolled[] = [
  person('01000000000123458', 'Marina Souza Prado', '12345678909', '1985-02-01', 'F', {
    contrato: '111',
    qrcode: 'QRMARINA01',
    formaPagamento: 'DEBITO_CONTA',
    cns: '700000000000000',
    urlLogo: '/logos/serra-verde.png',
    arquivoLogo: 'serra-verde.png',
  }),
  person('01000000000678905', 'Rui Prado', '30571824617', '1990-02-10', 'M', {
    ...dependantOf('111'),
    dependenciaDesc: 'Cônjuge',
  }),
  // A plan of his own besides, by his employer.
  person('01000000000222006', 'Rui Prado', '30571824617', '1990-02-10', 'M', {
    plano: 'CORVIA FAMÍLIA',
    contrato: '222',
    formaPagamento: 'DESCONTO_FOLHA',
  }),
  person('01000000000999116', 'Helena Souza', '59831042760', '1958-09-23', 'F', {
    adicional: true,
    dependenciaDesc: 'Cartão adicional',
    tipoCartao: 'VELTRINA',
    plano: 'VELTRINA MAIS',
    contratante: 'HELENA SOUZA',
    contratacaoDesc: 'Individual ou Familiar',
    acomodacaoDesc: 'Enfermaria',
  }),
  child(
    17,
    '06-30',
    person('01000000000555013', 'João Prado', '52998224725', '', 'M', {
      ...dependantOf('111'),
      dependenciaDesc: 'Filho',
    }),
  ),
  person('01000000000777008', 'Caio Dias', '39053344705', '1982-08-16', 'M'),

  person('01000000005110001', 'Beatriz Campos', '13890410855', '1979-03-14', 'F'),
  person('01000000005120007', 'Tiago Ramos', '13917593629', '1988-12-02', 'M'),
  person('01000000005130002', 'Vera Lopes', '13944776437', '1966-07-19', 'F'),
  person('01000000005140008', 'Diego Faria', '13971959245', '1994-04-27', 'M'),
  person('01000000005150003', 'Samuel Costa', '13999142006', '1983-01-08', 'M'),
  person('01000000005160009', 'Eva Martins', '14026324877', '1991-10-11', 'F'),
  person('01000000005170004', 'Sérgio Pinto', '14053507685', '1972-05-05', 'M'),
  person('01000000005180000', 'Paula Nogueira', '14080690401', '1987-09-09', 'F'),
  person('01000000005190005', 'Otávio Brandão', '14077873495', '1976-02-29', 'M', blocked),
  person('01000000005610004', 'Lúcia Rocha', '14243803161', '1981-08-04', 'F', blocked),
  person('01000000005620000', 'Renato Alves', '14270985909', '1977-03-22', 'M', blocked),
  person('01000000005630005', 'Sônia Freitas', '14298168727', '1968-12-15', 'F', blocked),
  person('01000000005810003', 'Teresa Vilela', '14787125036', '1971-04-18', 'F'),
  person('01000000005820009', 'Gustavo Peixoto', '14814307853', '1986-10-29', 'M'),
  person('01000000005310000', 'Célia Andrade', '14135072127', '1974-06-21', 'F'),
  person('01000000005320006', 'Nelson Queiroz', '14162254982', '1969-11-03', 'M'),
  person('01000000005330001', 'Olívia Tavares', '14189437891', '1984-07-12', 'F'),
  person('01000000005830004', 'Lívia Moura', '14841490680', '1983-05-09', 'F'),
  person('01000000005840000', 'Téo Moura', '14868673408', '2012-10-21', 'M', dependantOf('5830')),
  person(
    '01000000005850005',
    'Cecília Moura',
    '14895856216',
    '1952-02-17',
    'F',
    dependantOf('5830'),
  ),
  person('01000000005640000', 'Jorge Freire', '14325352503', '1970-07-30', 'M', blocked),
  person('01000000005860000', 'Débora Lins', '14725836982', '1980-03-17', 'F', {
    formaPagamento: 'DEBITO_CONTA',
  }),
  child(15, '03-08', person('01000000005870006', 'Lucas Teles', '14923041153', '', 'M')),
  {
    ...person('01000000005880001', 'Marta Veiga', '14950228382', '1973-09-14', 'F'),
    visitante: true,
  },

  person('09010000000001014', 'Ana Souza', '10120230364', '1985-04-12', 'F'),
  person('09010000000002010', 'Bruno Lima', '20430540663', '1980-05-10', 'M'),
  person('09010000000003017', 'Carla Dias', '30740850962', '1992-11-02', 'F'),
  person('09010000000004013', 'Davi Reis', '41051161266', '1975-08-20', 'M'),
  person('09010000000005010', 'Elisa Moura', '51361471565', '1988-01-30', 'F'),
  person('09010000000006016', 'Fábio Nunes', '61671781864', '1979-07-07', 'M'),

  person('09010000000008019', 'Gabriela Teixeira', '82292302420', '1990-03-05', 'F'),
  person('09010000000009015', 'Heitor Barros', '92502612764', '1970-10-10', 'M'),
  person('09020000000009028', 'Heitor Barros', '92502612764', '1970-10-10', 'M', {
    plano: 'CORVIA FAMÍLIA',
  }),
  // A contract that Marina has not added to her login yet.
  person('09020000000123459', 'Marina Souza Prado', '12345678909', '1985-02-01', 'F', {
    plano: 'CORVIA ODONTO',
    contrato: '333',
  }),
  {
    ...person('09020000000010018', 'Iara Monteiro', '12822933030', '1995-06-15', 'F'),
    visitante: true,
  },
];

/**
 * Throws for an unknown card, so callers can read the result without checking it. The number is
 * compared as text, so its leading zero has to be there.
 */
export function enrolled(numero: string): Enrolled {
  const found = register.find((each) => each.numero === numero);
  if (!found) throw new Error(`Nobody has the card ${numero}`);
  return found;
}

/** Who has no contract of another holder has one that is numbered like the card. */
const contractOf = ({ numero, cartao }: Pick<Enrolled, 'numero' | 'cartao'>) =>
  cartao?.contrato ?? String(Number(numero.slice(4, 14)));

/** Everyone on the contract of a card, its holder first. */
export const familyOf = ({ contrato, corvia }: Cartao) =>
  register.filter((each) => contractOf(each) === contrato && each.numero.startsWith(corvia));

/**
 * A number that isn't in the register isn't refused; it gets six years like the rest. With `now`
 * in 2025, Téo's plan therefore begins on 1 January 2022 and his mother's on 1 January 2019.
 */
export const yearsInPlan = (numero: string) => CHILDREN[numero] ?? 6;

/** The first day of somebody's plan: bills, uses and waits count from it. */
export const planBegan = (numero: string, now: Date) =>
  new Date(now.getFullYear() - yearsInPlan(numero), 0, 1);

/** Everyone lives in one street, a family together. */
export const homeOf = ({ contrato }: Cartao) => ({
  cep: '29101-111',
  tipoEndereco: 'R',
  tipoEnderecoDesc: 'Residencial',
  endereco: 'RUA DAS FLORES',
  codigoEndereco: '',
  numero: contrato,
  complemento: null,
  bairro: 'CENTRO',
  municipio: 'VILA VELHA',
  estado: 'ES',
  codigoIbge: '3205200',
  telefone: '2732225555',
  faturamento: true,
  editavel: true,
});

/** Every card ends on this day; it moves on by itself when it comes near. */
export const cardExpiry = (now: Date) => `${Math.max(2030, now.getFullYear() + 1)}-12-31`;

/**
 * The defaults describe a holder who pays by boleto. `cartao` is spread last so that its values
 * win; without one, the defaults stand. The spread goes one level deep, so an exception for
 * `singular` would have to bring the whole block.
 */
export function cardOf({ numero, nome, nascimento, sexo, cartao }: Enrolled, now: Date): Cartao {
  // Code, state, cities and name come from one cooperative. Its code becomes `corvia`, which
  // `familyOf` compares with the start of each card number.
  const { singular } = cooperativeOf(numero);
  const began = planBegan(numero, now);
  // Undefined for cards that aren't listed, which also leaves `obs` empty further down.
  const days = DAYS_WITH_HOSPITAL[numero];
  // Counted back from `now`, so cover is 45 days old on whatever day one looks, and the waits that
  // depend on it don't run out with time. Cards that aren't listed have had hospital cover since
  // the plan began.
  const inHospital = days ? daysFrom(now, -days) : began;
  // `cns` is "70" and thirteen characters of the card number, fifteen in all. The cooperative's
  // name loses a leading "Corvia ", in capitals or not.
  return {
    numero,
    nome: nome.toUpperCase(),
    nomeSocial: '',
    sexo,
    titular: true,
    adicional: false,
    dependenciaDesc: 'Titular',
    tipoCartao: 'PADRAO',
    cooperado: false,
    lowcost: false,
    bloqueado: false,
    qrcode: `QR${numero}`,
    contrato: contractOf({ numero, cartao }),
    formaPagamento: 'BOLETO',
    familia: '0001',
    tipoContratante: 2,
    contratacao: 1,
    corvia: singular.codigo,
    plano: 'PLANO VIDA',
    contratacaoDesc: 'Coletivo Empresarial',
    acomodacaoDesc: 'Apartamento',
    validade: brDay(cardExpiry(now)),
    regulamentadoDesc: 'Regulamentado',
    rede: 'NA07',
    tipoRedeDesc: 'Básica',
    abrangencia: '2',
    abrangenciaDesc: 'Estadual',
    local: singular.codigo,
    segmentacaoDesc: 'Ambulatorial + Hospitalar com Obstetrícia',
    nascimento: brDay(nascimento),
    vigencia: brDay(began),
    cpt: 'Não há',
    via: 1,
    contratante: 'METALÚRGICA SERRA VERDE LTDA',
    corviaContratadaNome: '',
    regOperadoraANScontratada: '',
    regOperadoraANS: '312345',
    areaAtuacao: singular.uf,
    carencias: waitsOf(began, inHospital, now),
    obs: days ? `Cobertura hospitalar desde ${brDay(inHospital)}` : '',
    codProdutoANS: '482001',
    cns: `70${numero.slice(3, 16)}`,
    urlLogo: '',
    arquivoLogo: '',
    cidades: singular.cidades.map(({ codigoIbge }) => String(codigoIbge)),
    singular: {
      nomeSingular: singular.nome.replace(/^corvia /i, ''),
      textoVersoCartao: 'Apresente este cartão com um documento de identidade.',
      siteOuvidoria: 'ouvidoria.example',
      telefoneOuvidoria: '0800 765 4321',
      telefoneAtendimentoLabel: 'Atendimento',
      telefoneAtendimento: '0800 123 4567',
      telefoneAtendimento2: '',
      telefoneDeficientesAuditivos: '0800 123 4568',
    },
    ...cartao,
  };
}
