// The vector icons: name -> size in points and layers from back to front.
//
// A layer without a colour takes the `fill` that the icon is given. Layers are placed on the open
// set's grid of 256 units, whose middle is (128, 128).
import { dot, polyline, roundedSquare, stroke } from './art.mjs';

/**
 * Each pair serves a two-coloured drawing: duo() gives `tone` to the first path of the set's
 * duotone file and `line` to the second. art() takes nothing but path data from that file, so any
 * opacity written there is lost and `tone` has to be the finished, solid shade. Green is also the
 * default of duo() and of the mark in marked(), so a change here recolours every drawing that
 * names no colours, in the menu too.
 */
const green = { line: '#00995d', tone: '#cde3bb' };
/**
 * Stands for what is switched off, empty or failed. The `Disable` drawings of the gamification
 * part repeat the art of their `Enable` partners and differ in this pair alone, so it must stay
 * easy to tell from green.
 */
const gray = { line: '#8a9399', tone: '#e4e7ee' };
/**
 * As the last argument of marked() this colours the disc behind the mark, and there just `line` is
 * read. As the second argument it colours the subject, with both shades, as the receipt of
 * IconInadimplentes shows.
 */
const orange = { line: '#f47933', tone: '#fcd7c2' };
/**
 * Used for errors and deletion as well as for subjects such as the heartbeat or the drop. White
 * marks lie straight on `line` in IconError and in the corner discs, so it has to stay dark enough
 * for them to be read.
 */
const red = { line: '#d60056', tone: '#f7cddd' };
/**
 * MalEstar takes both shades. Queda is a one-colour drawing over a stroke for the ground, and both
 * of these take `line`, so they change together.
 */
const yellow = { line: '#c98a00', tone: '#ffe596' };
/**
 * This pair reaches its drawings through duo(), directly or by way of marked() for
 * TempoSonoWarning, so both shades are always seen side by side.
 */
const blue = { line: '#008bca', tone: '#c9e8f4' };
/**
 * In a medal `line` colours the ribbons, the rim and the number, and `tone` the face. The rim is
 * what the smaller disc leaves of the larger: 88 - 70 = 18 units. The number lies on the face, so
 * the two shades need enough contrast for it to be read. The crown for the same place takes this
 * pair too.
 */
const gold = { line: '#b87a00', tone: '#ffc20f' };
/**
 * Second place, for medal and crown alike. It is near to `gray`, which means switched off, but is
 * kept apart so that either can change without the other.
 */
const silver = { line: '#75787b', tone: '#d7dae0' };
/**
 * Third place, for medal and crown alike.
 */
const bronze = { line: '#8f4a1b', tone: '#e0a070' };
/**
 * Has to come before the two pairs below, which read it as the module loads. It is painted and
 * cuts nothing out: in marked() a white disc of radius 62 lies under a coloured one of 50, which
 * leaves a ring of 12 units between subject and mark. On a background that isn't white, that ring
 * shows as white.
 */
const white = '#ffffff';
/** For drawings that lie on the brand's green. */
const onGreen = { line: white, tone: '#5cbb94' };
/**
 * The same idea for the care programme's part of the menu. The lines are white and the shade is a
 * lighter orange, so these drawings need a coloured ground behind them and would hardly show on a
 * white one.
 */
const onOrange = { line: white, tone: '#f9b380' };

/** A drawing of the set with its shaded form: the icons that stand for a subject. */
const duo = (name, { line, tone } = green, placing = {}) => ({
  art: `${name}/duotone`,
  fills: [tone, line],
  ...placing,
});

/** A drawing of the set in one colour: the icons that stand for an action. */
const mono = (name, fill, placing = {}) => ({ art: name, fills: [fill], ...placing });

/**
 * For paths written on the grid itself: there is no placing to pass, so place() moves them to the
 * origin and back unchanged. Shapes of one colour can be joined into one string, as the three dots
 * of CriseAlergica are. A hole has to be joined to the shape around it, because it works by
 * running the other way round within the same path; in a shape of its own it would be painted as a
 * filled square. In WeightmeterSvg the outer square starts at 32 and the hole at 48, which leaves
 * a frame of 16 units.
 */
const shape = (path, fill) => ({ path, fills: [fill] });

/** A subject with a mark at its lower right corner. */
const marked = (name, colors, mark, { line } = green) => [
  duo(name, colors, { scale: 0.94, x: 120, y: 118 }),
  shape(dot(194, 192, 62), white),
  shape(dot(194, 192, 50), line),
  mono(mark, white, { scale: 0.26, x: 194, y: 192 }),
];

/** A disc with a mark, opaque so that it also reads on a photo. */
const disc = (mark, fill) => [shape(dot(128, 128, 112), fill), mono(mark, white, { scale: 0.56 })];

/** A medal with its place on it, over two ribbons. */
const medal = (place, { line, tone }) => [
  shape(
    'M72 140L46 222a8 8 0 0 0 10 10l27-9 15 21a8 8 0 0 0 14-2l16-46 16 46a8 8 0 0 0 14 2l15-21 27 9a8 8 0 0 0 10-10l-26-82Z',
    line,
  ),
  shape(dot(128, 96, 88), line),
  shape(dot(128, 96, 70), tone),
  mono(place, line, { scale: 0.6, y: 96 }),
];

/**
 * After the size each entry is a flat list of layers. duo(), mono() and shape() give one layer,
 * while marked(), disc() and medal() give several and must be spread, since a nested list has
 * neither `path` nor `art` to build from. Later layers cover earlier ones, so a tick or mark comes
 * last. In marked() the corner disc reaches x = 194 + 62 = 256, just the grid's edge; a larger one
 * would be cut off. A polyline of six numbers, such as 90, 130, 116, 156, 168, 102, becomes two
 * strokes whose round ends meet at (116, 156).
 */
export const drawings = {
  // Alerts and states
  Check: [20, mono('check-circle/fill')],
  Exclamation: [20, mono('warning-circle/fill')],
  Warning: [20, mono('warning/fill')],
  CloseThin: [14, mono('x/regular', undefined, { scale: 1.3 })],
  IconOk: [24, ...disc('check', green.line)],
  IconError: [24, ...disc('x', red.line)],
  IconSuccessModal: [
    80,
    shape(dot(128, 128, 126), '#e5f5ef'),
    shape(dot(128, 128, 84), green.line),
    shape(polyline([90, 130, 116, 156, 168, 102], 17), white),
  ],
  SearchOff: [
    26,
    duo('magnifying-glass', gray),
    shape(stroke(96, 96, 136, 136, 16) + stroke(136, 96, 96, 136, 16), gray.line),
  ],
  XCircle: [24, mono('x-circle', red.line)],

  // Actions and pointers
  AddCircle: [24, mono('plus-circle')],
  Remove: [24, mono('minus-circle')],
  Attach: [24, mono('paperclip')],
  Send: [24, mono('paper-plane-right/fill')],
  EditSvg: [20, mono('pencil-simple', green.line)],
  IconCompartilhar: [20, mono('share-network', green.line)],
  IconCopiar: [20, mono('copy', green.line)],
  IconCopiarCircle: [
    36,
    shape(dot(128, 128, 128), '#e5f5ef'),
    mono('copy', green.line, { scale: 0.52 }),
  ],
  IconDelete: [20, mono('trash', red.line)],
  IconDownload: [20, mono('download-simple', green.line)],
  IconEnviarEmail: [20, mono('envelope-simple', green.line)],
  IconTrocar: [16, mono('arrows-left-right', '#b1d34b')],
  UploadCircle: [
    40,
    shape(dot(128, 128, 128), '#e5f5ef'),
    mono('download-simple', green.line, { scale: 0.5, y: 124 }),
  ],
  ArrowDropDown: [24, mono('caret-down/fill', green.line)],
  ArrowRight: [20, mono('caret-right', green.line)],
  ChevronDown: [20, mono('caret-down', green.line)],
  IconUpOrange: [14, mono('caret-up/fill', orange.line, { scale: 1.45, y: 148 })],
  IconHelpCircle: [20, mono('question', green.line)],
  Key: [24, mono('key', green.line)],
  QrCode: [24, mono('qr-code', green.line)],

  // Bills
  IconBoleto: [20, mono('barcode', green.line)],
  Barcode: [24, mono('barcode')],
  IconPix: [24, mono('pix-logo/fill', green.line)],
  IconInadimplentes: [48, ...marked('receipt', orange, 'exclamation-mark', red)],

  // Calendar and telehealth
  IconCalendar: [24, duo('calendar-dots')],
  IconCalendarGray: [24, duo('calendar-dots', gray)],
  IconTeleatendimento: [24, duo('video-camera')],

  // People and identity
  IconUsuario: [24, duo('user')],
  IconUsuarios: [24, duo('users')],
  IconPositivado: [20, duo('user-circle-check')],
  IconUserDoc: [75, duo('identification-card')],
  IconUserDocOk: [75, ...marked('identification-card', green, 'check')],
  IconUserSelfie: [75, duo('user-focus')],
  IconUserSelfieOk: [75, ...marked('user-focus', green, 'check')],
  IconPermissaoAcesso: [72, ...marked('users-three', green, 'eye/fill')],
  LembreteAlterarSenha: [72, ...marked('lock-key', green, 'arrow-clockwise', orange)],

  // Card and record sharing
  IconPersonalCardGray: [24, duo('identification-card', gray)],
  IconPersonalCardGreen: [24, duo('identification-card')],
  EmailErro: [80, ...marked('envelope-simple', gray, 'x', red)],
  EmailSucesso: [80, ...marked('envelope-simple', green, 'check')],
  EncerrarCompartilhamento: [80, ...marked('identification-card', green, 'x', red)],
  XCompartilhamento: [72, ...marked('share-network', green, 'x', red)],

  // Home
  IconSOSCorvia: [24, duo('siren', orange)],
  IconCorviaFone: [24, duo('phone-call', orange)],
  IconSistemasExternos: [32, duo('squares-four')],
  IconLiberacaoGuiasUpdate: [52, ...marked('clipboard-text', green, 'arrow-clockwise')],

  // Care programme and chats
  CoracaoCheck: [40, duo('heart'), shape(polyline([92, 124, 118, 150, 166, 102], 16), green.line)],
  IconClipboardMinhaSaude: [32, duo('clipboard-text')],
  IconSMSMinhaSaude: [32, duo('chat-circle-text')],
  LinhaCuidado: [40, duo('hand-heart')],
  NotificationQuestionario: [
    40,
    duo('clipboard-text'),
    shape(dot(200, 52, 44), white),
    shape(dot(200, 52, 32), orange.line),
  ],
  QuestionarioPerfilSaudeNaoRespondido: [
    40,
    ...marked('clipboard-text', gray, 'exclamation-mark', red),
  ],
  QuestionarioPerfilSaudeRespondido: [40, ...marked('clipboard-text', green, 'check')],
  Mp4Svg: [45, duo('file-video', blue)],
  PdfSvg: [45, duo('file-pdf', red)],

  // Health occurrences
  CriseAlergica: [
    32,
    duo('hand', orange),
    shape(dot(116, 148, 10) + dot(148, 132, 10) + dot(136, 176, 10), orange.line),
  ],
  ConsultaEletiva: [32, duo('stethoscope')],
  MalEstar: [32, duo('smiley-nervous', yellow)],
  ConsultaProntoSocorro: [32, duo('ambulance', red)],
  Queda: [
    32,
    mono('person-simple-walk/regular', yellow.line, { turn: -60, scale: 0.92, x: 132, y: 108 }),
    shape(stroke(32, 228, 224, 228, 16), yellow.line),
  ],
  Internamento: [32, duo('bed', blue)],
  CriseDor: [32, duo('lightning', red)],
  Exames: [32, duo('test-tube')],
  Anotacoes: [32, duo('note-pencil')],

  // Measurements, devices and health platforms
  HeartSvg: [32, duo('heartbeat', red)],
  ClockSvg: [32, duo('clock', blue)],
  FeetsSvg: [32, duo('footprints')],
  WeightmeterSvg: [
    32,
    shape(roundedSquare(32, 32, 192, 36), green.tone),
    shape(roundedSquare(32, 32, 192, 36) + roundedSquare(48, 48, 160, 20, true), green.line),
    shape(
      'M72 112a56 56 0 0 1 112 0v8a8 8 0 0 1-8 8H80a8 8 0 0 1-8-8Zm16 0h80a40 40 0 0 0-80 0Z' +
        stroke(128, 112, 144, 88, 16),
      green.line,
    ),
  ],
  GlicemiaSvg: [32, duo('drop', red)],
  PressaoSvg: [32, duo('gauge', orange)],
  AlturaSvg: [32, duo('ruler', blue)],
  AbdomenSvg: [32, duo('belt')],
  QuadrilSvg: [32, duo('pants')],
  TempoSonoWarning: [32, ...marked('moon', blue, 'exclamation-mark', orange)],
  AndroidHealth: [35, duo('heartbeat')],
  AppleHealth: [35, mono('heart/fill', '#eb0f63')],

  // Gamification
  GamificationFirstPlace: [24, ...medal('number-one', gold)],
  GamificationSecondPlace: [24, ...medal('number-two', silver)],
  GamificationThirdPlace: [24, ...medal('number-three', bronze)],
  GamificationCrownFirstPlace: [40, duo('crown-simple', gold)],
  GamificationCrownSecondPlace: [32, duo('crown-simple', silver)],
  GamificationCrownThirdPlace: [32, duo('crown-simple', bronze)],
  GamificationCupEnable: [24, duo('trophy')],
  GamificationCupDisable: [24, duo('trophy', gray)],
  GamificationClockEnable: [24, duo('clock-counter-clockwise')],
  GamificationClockDisable: [24, duo('clock-counter-clockwise', gray)],
  GamificationRankingEnable: [24, duo('ranking')],
  GamificationRankingDisable: [24, duo('ranking', gray)],
  GamificationMessagesEnable: [24, duo('chat-circle-dots')],
  GamificationMessagesDisable: [24, duo('chat-circle-dots', gray)],
  GamificationEditEmblems: [
    28,
    shape(dot(128, 128, 128), '#e5f5ef'),
    mono('pencil-simple', green.line, { scale: 0.52 }),
  ],
  GamificationShareAchievement: [24, mono('share-network', green.line)],
};

/**
 * Goes into a table of its own, so a key here may also occur in `drawings` without a clash. Each
 * drawing brings its own colours, so none takes the `fill` given to the icon. Groups and the care
 * programme have white lines for a coloured ground, and the items keep the default green for a
 * light one; an entry that moves between these parts needs its colour pair changed as well. The
 * same art may serve several keys, as `hand-heart` does here and in LinhaCuidado, and its paths
 * are then written out once for each key.
 */
export const menuDrawings = {
  // Groups
  examesProcedimentos: [32, duo('clipboard-text', onGreen)],
  cartaoCorvia: [32, duo('identification-card', onGreen)],
  minhaCorvia: [32, duo('shield-plus', onGreen)],
  financeiro: [32, duo('wallet', onGreen)],
  medicosUnidades: [32, duo('hospital', onGreen)],
  marqueConsultas: [32, duo('calendar-plus', onGreen)],
  contato: [32, duo('phone-call', onGreen)],
  ajuda: [32, duo('lifebuoy', onGreen)],
  informacoes: [32, duo('info', onGreen)],
  produtosBeneficios: [32, duo('gift', onGreen)],
  sistemasExternos: [32, duo('squares-four', onGreen)],

  // The care programme
  questionario: [32, duo('list-checks', onOrange)],
  orientacao: [32, duo('lightbulb', onOrange)],
  linhaDeCuidado: [32, duo('hand-heart', onOrange)],
  medicoes: [32, duo('heartbeat', onOrange)],
  perfilDeSaude: [32, duo('user-list', onOrange)],
  ocorrencias: [32, duo('bandaids', onOrange)],
  ChatMonitoramento: [32, duo('chats-circle', onOrange)],
  gamificacao: [32, duo('trophy', onOrange)],

  // Items
  liberacaoGuias: [32, duo('file-arrow-up')],
  autorizacoes: [32, duo('seal-check')],
  resultadosExames: [32, duo('microscope')],
  clipboardTick: [
    32,
    duo('clipboard'),
    shape(polyline([96, 148, 118, 170, 162, 122], 16), green.line),
  ],
  resultadosExamesRES: [32, duo('folder-user')],
  guiaFacil: [32, duo('signpost')],
  cartaoVirtual: [32, duo('cardholder')],
  desbloqueioCartao: [32, duo('lock-key-open')],
  segundaViaCartao: [32, duo('cards')],
  extratoUtilizacao: [32, duo('list-magnifying-glass')],
  alteracaoCadastral: [32, duo('user-gear')],
  consultarCarencia: [32, duo('hourglass-medium')],
  protocolos: [32, duo('files')],
  produtos: [32, duo('package')],
  manifestacoes: [32, duo('megaphone-simple')],
  termosLGPD: [32, duo('shield-check')],
  notificacaoUsoPlano: [32, duo('bell-ringing')],
  notificacoes: [32, duo('bell')],
  indiqueCorvia: [32, duo('user-plus')],
  boletos: [32, duo('barcode')],
  extratoCoparticipacao: [32, duo('receipt')],
  reembolso: [32, duo('hand-coins')],
  simularCoparticipacao: [32, duo('calculator')],
  demonstrativoIR: [32, duo('file-text')],
  declaracaoQuitacao: [32, duo('certificate')],
  cartaReajuste: [32, duo('trend-up')],
  debitoAutomatico: [32, duo('bank')],
  contaOnline: [32, duo('laptop')],
  guiaMedico: [32, duo('stethoscope')],
  unidadeAtendimento: [32, duo('first-aid-kit')],
  unidadeLaboratorio: [32, duo('flask')],
  agendaMedica: [32, duo('calendar-dots')],
  agendaOnline: [32, duo('calendar-check')],
  psicologiaViva: [32, duo('brain')],
  telessaude: [32, duo('video-camera')],
  positivacaoFacial: [32, duo('scan-smiley')],
  atendimentoOutraCidade: [32, duo('map-trifold')],
  entreEmContato: [32, duo('chats-circle')],
  telefonesContato: [32, duo('phone-list')],
  faq: [32, duo('question')],
  suporte: [32, duo('headset')],
  avaliarApp: [32, duo('star')],
  campanhas: [32, duo('megaphone')],
  noticias: [32, duo('newspaper')],
  informacoesIntercambio: [32, duo('airplane-tilt')],
  seguros: [32, duo('umbrella')],
  SOSCorvia: [32, duo('ambulance')],
  clubeCorvia: [32, duo('seal-percent')],
  permitirAcesso: [32, duo('key')],
  permissaoVisualizacao: [32, duo('eye')],
  termos: [32, duo('scroll')],
  configuracoesConta: [32, duo('gear-six')],
  configuracoesNotificacoes: [32, duo('bell-simple-ringing')],
  dispositivos: [32, duo('watch')],
};

/** The readings of health devices, each in the colour that its screen gives it. */
export const deviceDrawings = {
  Heart: [30, mono('heartbeat')],
  Sleep: [30, mono('moon')],
  Steps: [30, mono('footprints')],
  Calories: [30, mono('fire')],
  Distancia: [40, mono('path')],
  Tempo: [40, mono('timer')],
  Balance: [
    30,
    shape(roundedSquare(32, 32, 192, 36) + roundedSquare(56, 56, 144, 14, true)),
    shape('M80 120a48 48 0 0 1 96 0a8 8 0 0 1-8 8H88a8 8 0 0 1-8-8Z'),
  ],
  IMC: [30, mono('gauge')],
  BodyFatData: [30, mono('person-arms-spread')],
  VisceralFatData: [30, mono('circle-half')],
  WaterBody: [30, mono('drop-half-bottom')],
  PhysicalAge: [30, mono('hourglass-medium')],
  Protein: [30, mono('egg')],
  Bone: [30, mono('bone')],
  MusclePercent: [30, mono('barbell')],
  MuscleSkeleton: [30, mono('hand-fist')],
  User: [100, mono('user')],
  SIS: [30, mono('arrow-fat-line-up')],
  DIA: [30, mono('arrow-fat-line-down')],
  PAM: [30, mono('pulse')],
  DROP: [30, mono('drop/fill')],
};
