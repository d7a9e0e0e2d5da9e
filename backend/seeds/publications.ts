import { brDay, daysFrom } from '../dates';
import type { Banner, ServicoExterno } from '../record';

interface Publication {
  id: number;
  lida: boolean;
  /** Path below the cooperative's area. */
  imagem?: string;
  avaliacao: boolean;
  avaliado: boolean;
  compartilhamento: boolean;
  descricaoClassificacao?: string;
  corFundoClassificacao?: string;
  corTextoClassificacao?: string;
}

export interface News extends Publication {
  titulo: string;
  data: string;
  mensagem: string;
}

export interface Campaign extends Publication {
  nome: string;
  /** 0: a page of its own; 1: leads to the screen `tela`. */
  tipo: 0 | 1;
  tela?: string;
  funcionalidade?: string;
  destaque: boolean;
  texto?: string;
}

const chip = (label: string, background: string, text: string) => ({
  descricaoClassificacao: label,
  corFundoClassificacao: background,
  corTextoClassificacao: text,
});

const HEALTH = chip('Saúde', '#E6F0EC', '#007547');
const PLAN = chip('Seu plano', '#E0EDB7', '#4C5753');
const EVENT = chip('Evento', '#F0D3DE', '#8F0B40');

const open = { lida: false, avaliacao: true, avaliado: false, compartilhamento: true };

const TIPS = [
  'Beba água ao longo do dia',
  'Durma de sete a nove horas',
  'Use protetor solar também no inverno',
  'Confira a sua carteira de vacinas',
  'Caminhe trinta minutos por dia',
  'Meça a pressão de vez em quando',
  'Ponha mais cor no prato',
  'Não deixe água parada no quintal',
];

/** Weeks of older news: many screens to scroll through. */
const archive = (now: Date): News[] =>
  Array.from({ length: 32 }, (_, week) => {
    const tip = TIPS[week % TIPS.length];
    return {
      ...open,
      ...HEALTH,
      id: 100 + week,
      titulo: `Dica ${32 - week}: ${tip}`,
      data: brDay(daysFrom(now, -40 - 7 * week)),
      lida: true,
      avaliado: true,
      mensagem: `<p>${tip}: os pequenos hábitos são os que mais protegem a sua saúde.</p>`,
    };
  });

export const news = (_member: unknown, now: Date): News[] => [
  {
    ...open,
    ...HEALTH,
    id: 5,
    titulo: 'Vacina da gripe: veja onde se proteger',
    data: brDay(daysFrom(now, -1)),
    imagem: '/imagens/vacina.png',
    mensagem:
      '<p>A vacina da gripe já está disponível para todos os beneficiários nas unidades próprias da Corvia Vale.</p><p><strong>Quem deve tomar primeiro</strong></p><ul><li>pessoas com 60 anos ou mais;</li><li>crianças de 6 meses a 6 anos;</li><li>gestantes e quem tem doença crônica.</li></ul><p>Leve o cartão virtual e um documento com foto. Não é preciso agendar.</p>',
  },
  {
    ...open,
    ...PLAN,
    id: 6,
    titulo: 'Novo centro de exames abre em Vila Velha',
    data: brDay(daysFrom(now, -6)),
    imagem: '/imagens/centro-de-exames.png',
    mensagem:
      '<p>A partir desta semana, exames de sangue e de imagem podem ser feitos também em Vila Velha, com estacionamento gratuito e resultado no aplicativo.</p><p>O atendimento é de segunda a sábado, das 6h30 às 18h.</p>',
  },
  {
    ...open,
    ...EVENT,
    id: 7,
    titulo: 'Caminhada da família no parque',
    data: brDay(daysFrom(now, -15)),
    imagem: '/imagens/caminhada.png',
    lida: true,
    mensagem:
      '<p>Venha caminhar com a gente no domingo, às 8h. Haverá aferição de pressão, aula de alongamento e fruta para todos.</p>',
  },
  {
    ...open,
    id: 8,
    titulo: 'Mudança no telefone da ouvidoria',
    data: brDay(daysFrom(now, -32)),
    lida: true,
    avaliacao: false,
    compartilhamento: false,
    mensagem: '<p>A ouvidoria atende agora pelo número <strong>0800 765 4321</strong>.</p>',
  },
  ...archive(now),
];

export const campaigns = (): Campaign[] => [
  {
    ...open,
    ...HEALTH,
    id: 70,
    nome: 'Check-up em dia',
    tipo: 0,
    destaque: true,
    imagem: '/imagens/check-up.png',
    texto:
      '<p>Um check-up por ano ajuda a descobrir cedo o que tem tratamento simples.</p><p>Escolha um clínico geral no guia médico, leve seus exames anteriores e tire suas dúvidas.</p>',
  },
  {
    ...open,
    id: 71,
    nome: 'Seu cartão sempre à mão',
    tipo: 1,
    tela: 'CartaoVirtualListaPage',
    destaque: false,
  },
  {
    ...open,
    ...EVENT,
    id: 72,
    nome: 'Respire: parar de fumar é possível',
    tipo: 0,
    destaque: true,
    lida: true,
    imagem: '/imagens/respire.png',
    texto:
      '<p>O grupo <strong>Respire</strong> se encontra toda quarta-feira, on-line, com uma pneumologista e uma psicóloga.</p><p>A participação é gratuita.</p>',
  },
];

export const banners: Banner[] = [
  { id: 10, tipo: 'CAMPANHA', idExterno: 70, foto: 'campanha.png' },
  { id: 9, tipo: 'NOTICIA', idExterno: 5, titulo: 'Vacina da gripe', mensagem: 'Saiba mais' },
  {
    id: 11,
    tipo: 'LINK_EXTERNO',
    idExterno: 31,
    titulo: 'Portal Parceiro',
    descricaoClassificacao: 'Benefícios',
    mensagem: 'Descontos em farmácias',
  },
];

export const externalServices: ServicoExterno[] = [
  {
    id: 31,
    titulo: 'Portal Parceiro',
    menu: 'FINANCEIRO',
    url: 'https://parceiro.example/x?c=[BENEFICIARIO]',
    abrirApp: true,
    recarregamentoDisponivel: true,
  },
  {
    id: 32,
    titulo: 'Site Externo',
    menu: 'NAO_EXISTE',
    url: 'https://externo.example/?n=[NOME]',
    abrirApp: false,
  },
  {
    id: 33,
    titulo: 'Estação',
    url: 'https://estacao.example/',
    abrirApp: false,
    chaveIdentificacao: 'estacao_corvia',
  },
];
