import { brDay, daysFrom, inBrasilia, instant } from '../dates';
import { cardOf, enrolled, homeOf } from './register';

export interface Protocol {
  protocolo: string;
  tipo: string;
  status: 'PENDENTE' | 'EM_ANDAMENTO' | 'CANCELADO' | 'CONCLUIDO';
  statusDescricao: string;
  motivo: string;
  categoria?: string;
  assunto?: string;
  manifesto?: string;
  dataHoraContato: string;
  /** Who has no plan has told no address. */
  beneficiario: { nome: string; telefone: string; email: string; endereco?: string };
  conclusao?: string;
  fotos: { url: string }[];
  flagEnviadoOuvidoria: boolean;
}

export interface Manifestation {
  protocolo: string;
  tipoDemanda: string;
  dataHoraContato: string;
  /** Missing while it is open. */
  dataHoraConclusao?: string;
  nome: string;
}

/** What members write for. */
export const contactReasons = [
  {
    id: 1,
    descricao: 'Dúvida',
    categorias: [
      { id: 11, descricao: 'Carência' },
      { id: 12, descricao: 'Cobertura do plano' },
      { id: 13, descricao: 'Boletos e pagamentos' },
    ],
  },
  {
    id: 2,
    descricao: 'Reclamação',
    categorias: [
      { id: 21, descricao: 'Atendimento' },
      { id: 22, descricao: 'Rede credenciada' },
    ],
  },
  { id: 3, descricao: 'Elogio' },
];

/** What contacts can be searched by. */
export const searchOptions = {
  tipos: [
    { id: 1, descricao: 'SAC' },
    { id: 2, descricao: 'OUVIDORIA' },
  ],
  motivos: [
    {
      id: 5,
      descricao: 'Atendimento',
      categorias: [
        { id: 51, descricao: 'Demora' },
        { id: 52, descricao: 'Cordialidade' },
      ],
    },
    { id: 6, descricao: 'Cobrança', categorias: [{ id: 61, descricao: 'Valor do boleto' }] },
    { id: 7, descricao: 'Sugestão', categorias: [] },
    ...contactReasons.map((reason) => ({ categorias: [], ...reason })),
  ],
};

const NAMES = {
  PENDENTE: 'Pendente',
  EM_ANDAMENTO: 'Em andamento',
  CANCELADO: 'Cancelado',
  CONCLUIDO: 'Concluído',
};

/** The cooperative writes its own time. */
const contactTime = (at: Date) => instant(inBrasilia(at)).replace('Z', '-03:00');

type Contact = Pick<Protocol, 'protocolo' | 'status' | 'motivo'> & Partial<Protocol>;

type Home = Record<string, unknown>;

export const inOneLine = ({ endereco, numero, bairro, municipio, estado }: Home) =>
  `${endereco}, ${numero}, ${bairro}, ${municipio} - ${estado}`;

export const protocolOf = (
  beneficiario: Protocol['beneficiario'],
  at: Date,
  contact: Contact,
): Protocol => ({
  tipo: 'SAC',
  statusDescricao: NAMES[contact.status],
  dataHoraContato: contactTime(at),
  beneficiario,
  fotos: [],
  flagEnviadoOuvidoria: false,
  ...contact,
});

/** A contact that was made for that card. */
function seeded(numero: string, at: Date, contact: Contact) {
  const card = cardOf(enrolled(numero), at);
  const endereco = inOneLine(homeOf(card));
  const reached = { telefone: '11987654321', email: 'marina@example.com' };
  return protocolOf({ nome: card.nome, ...reached, endereco }, at, contact);
}

const MARINA = '01000000000123458';
const RUI = '01000000000678905';
const LIVIA = '01000000005830004';

/** Every state of a contact, by card, the newest first. */
export function seedProtocols(numero: string, now: Date): Protocol[] {
  const day = (days: number) => daysFrom(now, -days);
  if (numero === RUI)
    return [
      seeded(RUI, day(6), {
        protocolo: '31020240201',
        status: 'CONCLUIDO',
        motivo: 'Sugestão',
        manifesto: 'Horário de atendimento também aos sábados.',
        conclusao: 'Agradecemos a sugestão: ela foi levada à unidade.',
      }),
    ];
  if (numero !== MARINA) return [];

  const marina = (days: number, contact: Contact) => seeded(MARINA, day(days), contact);
  return [
    marina(2, {
      protocolo: '31020240107',
      status: 'CONCLUIDO',
      motivo: 'Atendimento',
      categoria: 'Demora',
      assunto: 'Fila na unidade central',
      manifesto: 'Esperei duas horas por um exame que estava marcado para as oito da manhã.',
      conclusao: 'A unidade abriu mais um guichê e pede desculpas pela espera.',
      fotos: [{ url: 'guia.png' }],
    }),
    marina(2, {
      protocolo: '31020240106',
      tipo: 'OUVIDORIA',
      status: 'EM_ANDAMENTO',
      motivo: 'Cobrança',
      categoria: 'Valor do boleto',
      assunto: 'Coparticipação em dobro',
      manifesto: 'A mesma consulta foi cobrada duas vezes.',
      fotos: [{ url: 'guia.png' }, { url: 'centro-de-exames.png' }],
    }),
    marina(9, {
      protocolo: '31020240105',
      status: 'EM_ANDAMENTO',
      motivo: 'Atendimento',
      categoria: 'Cordialidade',
    }),
    marina(9, { protocolo: '31020240104', status: 'PENDENTE', motivo: 'Sugestão' }),
    marina(30, {
      protocolo: '31020240103',
      status: 'CONCLUIDO',
      motivo: 'Cobrança',
      categoria: 'Valor do boleto',
      conclusao: 'O valor foi corrigido na fatura seguinte.',
      flagEnviadoOuvidoria: true,
    }),
    marina(45, { protocolo: '31020240102', status: 'CANCELADO', motivo: 'Atendimento' }),
    marina(80, {
      protocolo: '31020240101',
      tipo: 'OUVIDORIA',
      status: 'CONCLUIDO',
      motivo: 'Atendimento',
      categoria: 'Demora',
      conclusao: 'O prazo de resposta foi revisto.',
    }),
  ];
}

/** Open and concluded ones, by card, the newest first. */
export function seedManifestations(numero: string, now: Date): Manifestation[] {
  const at = (days: number, time: string) => `${brDay(daysFrom(now, -days))} ${time}`;
  if (numero === RUI)
    return [
      {
        protocolo: '4402',
        tipoDemanda: 'ELOGIO',
        dataHoraContato: at(20, '09:15'),
        dataHoraConclusao: at(19, '11:00'),
        nome: 'Marina Souza Prado',
      },
    ];
  if (numero === LIVIA)
    return [
      {
        protocolo: '4431',
        tipoDemanda: 'RECLAMAÇÃO',
        dataHoraContato: at(2, '16:40'),
        nome: 'Lívia Moura',
      },
      {
        protocolo: '4430',
        tipoDemanda: 'ELOGIO',
        dataHoraContato: at(30, '08:20'),
        dataHoraConclusao: at(29, '10:00'),
        nome: 'Lívia Moura',
      },
    ];
  if (numero !== MARINA) return [];
  return [
    {
      protocolo: '4412',
      tipoDemanda: 'RECLAMAÇÃO',
      dataHoraContato: at(3, '14:30'),
      nome: 'Marina Souza Prado',
    },
    {
      protocolo: '4411',
      tipoDemanda: 'SOLICITAÇÃO DE INFORMAÇÃO',
      dataHoraContato: at(3, '10:00'),
      nome: 'Marina Souza Prado',
    },
    {
      protocolo: '4405',
      tipoDemanda: 'RECLAMAÇÃO',
      dataHoraContato: at(60, '10:00'),
      dataHoraConclusao: at(58, '09:00'),
      nome: 'Rui Prado',
    },
  ];
}
