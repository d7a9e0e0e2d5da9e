import { c } from '../palette.mjs';
import { symbol } from '../parts/brand.mjs';
import { accents, twig } from '../parts/nature.mjs';
import { bust } from '../parts/people.mjs';
import {
  centred,
  facts,
  handset,
  icon,
  listRow,
  listRows,
  memberCard,
  PHONE_SIZE,
  panel,
  pill,
  quiet,
  searchField,
  sheet,
  strong,
  titleBar,
} from '../parts/screen.mjs';
import { heart, lines } from '../parts/things.mjs';
import { at, box, circle, discPath, form, line, path, text } from '../svg.mjs';

const MARIA = { skin: 'brown', hair: 'black', cut: 'long', colour: c.orange, shade: '#d9650f' };
const DOCTOR = { skin: 'light', hair: 'chestnut', cut: 'long', top: 'coat' };

const portrait = (x, y, radius, person) =>
  at(x, y, form(discPath(40), c.mint, at(0, -3, bust(person), 0.62)), radius / 40);

/** Things side by side in equal columns; `draw` gets each with the middle of its column. */
const columns = (list, draw) =>
  list.map((each, index) => draw(each, 6 + ((index + 0.5) * 192) / list.length)).join('');

const GROUPS = [
  ['examesProcedimentos', 'Guias'],
  ['cartaoCorvia', 'Cartão'],
  ['financeiro', 'Financeiro'],
  ['medicosUnidades', 'Médicos'],
];

const home = () =>
  box(0, -20, 230, 88, 16, c.green) +
  text(14, 42, 12, 'Olá Maria', c.white, 700) +
  text(14, 56, 9, 'MEU PLANO', c.lime, 600) +
  portrait(178, 44, 13, MARIA) +
  memberCard(
    80,
    98,
    pill(10, 70, 76, 'VER CARTÃO', c.white, c.greenDeep) +
      pill(94, 70, 76, 'GERAR TOKEN', c.white, c.greenDeep),
  ) +
  searchField(190, 'O que você procura?') +
  columns(
    GROUPS,
    ([name, label], x) =>
      box(x - 16, 232, 32, 32, 9, c.green) + icon(name, x, 248, 20) + centred(x, 277, 8.5, label),
  ) +
  strong(12, 304, 'Acesso rápido') +
  listRows(314, [
    ['guiaMedico', 'Guia Médico', 'Encontre um médico'],
    ['autorizacoes', 'Autorizações', 'Acompanhe suas guias'],
  ]);

const tiles = (y, title, services) =>
  strong(12, y, title) +
  services
    .map(([name, label], index) =>
      at(
        12 + index * 62,
        y + 9,
        box(0, 0, 40, 40, 10, c.mist) + icon(name, 20, 20, 22) + text(0, 53, 8.5, label, c.ink),
      ),
    )
    .join('');

const services = () =>
  titleBar('Serviços') +
  box(0, 73, 204, 43, 0, c.paper) +
  box(9, 74, 186, 34, 12, c.lime) +
  searchField(77, 'Pesquisar') +
  tiles(140, 'Guias e Exames', [
    ['liberacaoGuias', 'Guias'],
    ['autorizacoes', 'Autorizações'],
    ['resultadosExames', 'Exames'],
  ]) +
  tiles(232, 'Meu plano', [
    ['extratoUtilizacao', 'Extrato'],
    ['alteracaoCadastral', 'Cadastro'],
    ['protocolos', 'Protocolos'],
  ]) +
  tiles(324, 'Financeiro', [
    ['boletos', 'Boletos'],
    ['reembolso', 'Reembolso'],
    ['contaOnline', 'Conta Online'],
  ]);

const profile = () =>
  titleBar('Perfil') +
  portrait(102, 122, 36, MARIA) +
  centred(102, 178, 12, 'Maria da Silva', c.ink, 600) +
  listRows(196, [
    ['permitirAcesso', 'Permissões de acesso', 'Quem vê seus dados'],
    ['configuracoesConta', 'Configurações', 'E-mail e senha'],
    ['configuracoesNotificacoes', 'Notificações', 'Avisos que você recebe'],
    ['telefonesContato', 'Telefones de contato', 'Fale com a Corvia'],
  ]);

const cardTabs = (chosen) =>
  titleBar('Cartão Virtual') +
  columns(
    ['Meu cartão', 'QRCode/Token'],
    (label, x) =>
      centred(x, 94, 9.5, label, label === chosen ? c.greenDeep : c.slate, 600) +
      (label === chosen ? box(x - 42, 101, 84, 2.5, 1.2, c.green) : ''),
  );

const card = () =>
  cardTabs('Meu cartão') +
  memberCard(120, 112, at(128, 62, symbol(c.limeDeep), 0.42) + strong(10, 98, 'MEU PLANO', 9)) +
  facts(260, [
    ['Nome do Beneficiário', 'Maria da Silva'],
    ['Acomodação', 'Individual'],
    ['Abrangência', 'Nacional'],
  ]) +
  pill(12, 380, 180, 'VER O VERSO');

/** Looks like a QR code, 21 squares wide, and says nothing to a camera. */
const mockCode = () => {
  const eye = (x, y) =>
    box(x - 1, y - 1, 9, 9, 0, c.white) +
    box(x, y, 7, 7, 1.6, c.teal) +
    box(x + 1, y + 1, 5, 5, 1, c.white) +
    box(x + 2, y + 2, 3, 3, 0.6, c.teal);
  const squares = Array.from({ length: 21 * 21 }, (_, n) =>
    Math.sin(n * n) > 0 ? `M${n % 21} ${Math.floor(n / 21)}h1v1h-1Z` : '',
  );
  return path(squares.join(''), c.teal) + eye(0, 0) + eye(14, 0) + eye(0, 14);
};

const token = () =>
  cardTabs('QRCode/Token') +
  centred(102, 134, 10, 'Apresente no atendimento') +
  at(39, 152, mockCode(), 6) +
  panel(300, 46, centred(90, 31, 22, '123 456', c.greenDeep, 700), c.mint) +
  centred(102, 370, 9, 'Expira em 00:09:58', c.slate);

const doctor = () =>
  titleBar('Guia Médico') +
  portrait(40, 112, 28, DOCTOR) +
  strong(78, 109, 'Dra. Ana Lima', 12) +
  quiet(78, 123, 'Cardiologia') +
  listRows(154, [
    ['unidadeAtendimento', 'Rua das Flores, 120', 'Centro'],
    ['telefonesContato', 'Telefone', 'Toque para ligar'],
  ]);

const pin = (x, y, scale, colour = c.green) =>
  at(
    x,
    y,
    path('M0 0C-6 -8 -13 -13 -13 -21A13 13 0 0 1 13 -21C13 -13 6 -8 0 0Z', colour) +
      circle(0, -21, 5, c.white),
    scale,
  );

const streets = () =>
  box(0, 0, 204, 360, 0, c.mist) +
  box(122, 62, 70, 62, 10, c.leaf) +
  box(-10, 150, 56, 60, 10, c.leaf) +
  line('M-10 30C50 50 90 -10 220 26', c.sky, 14) +
  line('M58 0L52 360M112 30L116 360M0 134L204 138M0 70L112 62M52 206L204 214', c.white, 7);

const directory = () => doctor() + panel(262, 146, streets() + pin(86, 100, 1.3));

const sharing = () =>
  directory() +
  sheet(
    272,
    strong(14, 36, 'Compartilhar com', 12) +
      columns(
        [
          ['Júlia', { skin: 'tan', hair: 'brown', cut: 'long' }],
          [
            'Vó Rosa',
            { skin: 'light', hair: 'grey', cut: 'long', colour: c.purple, shade: c.plum },
          ],
          ['Bia', MARIA],
        ],
        ([name, person], x) => portrait(x, 80, 24, person) + centred(x, 120, 9.5, name),
      ),
  );

const results = () =>
  at(0, 70, streets() + pin(34, 112, 0.9) + pin(160, 104, 0.9) + pin(112, 190, 1.5, c.orange)) +
  titleBar('Resultado da busca') +
  panel(
    312,
    94,
    portrait(30, 31, 20, DOCTOR) +
      strong(58, 28, 'Dra. Ana Lima') +
      quiet(58, 42, 'Rua das Flores, 120') +
      pill(10, 64, 76, 'VER NO MAPA') +
      pill(94, 64, 76, 'LIGAR', c.mint, c.greenDeep),
  );

const GRANTED = ['AUTORIZADA', c.mint, c.greenDeep];
const WAITING = ['EM ANÁLISE', c.yellow, c.ink];

const authorizations = () =>
  titleBar('Autorizações') +
  [
    ['Ultrassonografia', '12 de março', WAITING],
    ['Exames de sangue', '5 de março', GRANTED],
    ['Fisioterapia', '20 de fevereiro', GRANTED],
    ['Raio X', '8 de janeiro', GRANTED],
  ]
    .map(([title, day, state], row) =>
      panel(
        86 + row * 82,
        72,
        strong(12, 21, title) +
          quiet(12, 35, day) +
          pill(12, 45, 70, ...state) +
          icon('autorizacoes', 156, 24, 22),
      ),
    )
    .join('');

const statement = () =>
  titleBar('Extrato de utilização') +
  strong(12, 98, 'Março') +
  listRows(108, [
    ['guiaMedico', 'Consulta', '12 de março'],
    ['unidadeLaboratorio', 'Hemograma', '5 de março'],
    ['resultadosExames', 'Eletrocardiograma', '2 de março'],
  ]) +
  strong(12, 288, 'Fevereiro') +
  listRows(298, [
    ['unidadeAtendimento', 'Pronto atendimento', '20 de fevereiro'],
    ['guiaMedico', 'Consulta', '9 de fevereiro'],
  ]);

const statementEntry = () =>
  titleBar('Detalhes') +
  listRow(86, 'guiaMedico', 'Consulta', 'Em consultório') +
  facts(162, [
    ['Beneficiário', 'Maria da Silva'],
    ['Data', '12 de março'],
    ['Prestador', 'Dra. Ana Lima'],
    ['Especialidade', 'Cardiologia'],
    ['Local', 'Rua das Flores, 120'],
    ['Quantidade', '1'],
  ]);

const article = (y, ground, picture, title) =>
  panel(
    y,
    154,
    box(0, 0, 180, 96, 0, ground) +
      picture +
      box(0, 96, 180, 60, 0, c.white) +
      strong(12, 116, title) +
      lines(
        [
          [14, 130, 150],
          [14, 141, 96],
        ],
        c.mistDeep,
        4,
      ),
  );

const news = () =>
  titleBar('Notícias') +
  article(
    86,
    c.mintDeep,
    at(28, 100, twig(), 0.9, -8) + at(152, 100, twig(), 0.9, 12) + at(90, 42, bust(DOCTOR), 0.66),
    'Novos médicos na rede',
  ) +
  article(
    250,
    c.yellow,
    at(90, 50, heart(c.red), 4) + line('M20 50H72L80 36L92 62L100 50H160', c.white, 3.5),
    'Cuide do seu coração',
  );

const contacts = () =>
  titleBar('Contato com a Corvia') +
  columns(
    [
      ['IconSOSCorvia', 'SOS Corvia'],
      ['IconCorviaFone', 'Corvia Fone'],
    ],
    ([name, label], x) =>
      box(x - 27, 92, 54, 54, 13, c.mist) + icon(name, x, 119, 30) + centred(x, 162, 9.5, label),
  ) +
  listRows(184, [
    ['telefonesContato', 'Central de atendimento', 'Todos os dias'],
    ['agendaMedica', 'Agendamentos', 'Consultas e exames'],
    ['manifestacoes', 'Ouvidoria', 'Conte com a gente'],
    ['entreEmContato', 'Envie uma mensagem', 'Pelo aplicativo'],
  ]);

/** Three phones in a fan, the home in front. */
const newLook = () =>
  circle(200, 220, 190, '#ffffff2e') +
  at(10, 104, handset(services()), 0.66, -8) +
  at(246, 84, handset(card()), 0.66, 8) +
  at(105, 30, handset(home()), 0.865) +
  accents([
    [52, 52, c.white, 'plus'],
    [84, 28, c.yellow],
    [340, 44, c.yellow, 'ring'],
    [364, 414, c.white, 'plus'],
    [36, 416, c.yellow, 'ring'],
  ]);

const SCREENS = {
  home,
  menu: services,
  perfil: profile,
  'cartao-virtual': card,
  'cartao-virtual-token': token,
  'guia-medico': directory,
  'guia-medico-compartilhar': sharing,
  'guia-medico-resultado-busca': results,
  'liberacao-guias': authorizations,
  'extrato-utilizacao': statement,
  'extrato-utilizacao-detalhe': statementEntry,
  noticias: news,
  'telefones-contato': contacts,
};

export const tour = [
  { file: 'tour/novo-app.png', size: [400, 440], draw: newLook },
  ...Object.entries(SCREENS).map(([name, screen]) => ({
    file: `tour/${name}.png`,
    size: PHONE_SIZE,
    draw: () => handset(screen()),
  })),
];
