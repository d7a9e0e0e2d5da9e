import { drawingsOf } from './drawingsOf';

const drawing = drawingsOf(() => require('./drawings.json') as typeof import('./drawings.json'));
const loadDrawn = () => require('./drawn') as typeof import('./drawn');

/** Every vector icon by name, by the area that uses it. */
export const svgIcons = {
  // Alerts and states
  Check: drawing('Check'),
  get CheckOutline() {
    return loadDrawn().CheckOutline;
  },
  Exclamation: drawing('Exclamation'),
  Warning: drawing('Warning'),
  CloseThin: drawing('CloseThin'),
  IconOk: drawing('IconOk'),
  IconError: drawing('IconError'),
  IconSuccessModal: drawing('IconSuccessModal'),
  SearchOff: drawing('SearchOff'),
  XCircle: drawing('XCircle'),

  // Actions and pointers
  AddCircle: drawing('AddCircle'),
  Remove: drawing('Remove'),
  Attach: drawing('Attach'),
  Send: drawing('Send'),
  get EditSvg() {
    return loadDrawn().EditSvg;
  },
  IconCompartilhar: drawing('IconCompartilhar'),
  IconCopiar: drawing('IconCopiar'),
  IconCopiarCircle: drawing('IconCopiarCircle'),
  IconDelete: drawing('IconDelete'),
  IconDownload: drawing('IconDownload'),
  IconEnviarEmail: drawing('IconEnviarEmail'),
  IconTrocar: drawing('IconTrocar'),
  UploadCircle: drawing('UploadCircle'),
  ArrowDropDown: drawing('ArrowDropDown'),
  ArrowRight: drawing('ArrowRight'),
  ChevronDown: drawing('ChevronDown'),
  IconUpOrange: drawing('IconUpOrange'),
  IconHelpCircle: drawing('IconHelpCircle'),
  Key: drawing('Key'),
  QrCode: drawing('QrCode'),

  // Bills
  IconBoleto: drawing('IconBoleto'),
  Barcode: drawing('Barcode'),
  IconPix: drawing('IconPix'),
  IconInadimplentes: drawing('IconInadimplentes'),

  // Calendar and telehealth
  IconCalendar: drawing('IconCalendar'),
  IconCalendarGray: drawing('IconCalendarGray'),
  IconTeleatendimento: drawing('IconTeleatendimento'),

  // People and identity
  IconUsuario: drawing('IconUsuario'),
  IconUsuarios: drawing('IconUsuarios'),
  IconPositivado: drawing('IconPositivado'),
  IconUserDoc: drawing('IconUserDoc'),
  IconUserDocOk: drawing('IconUserDocOk'),
  IconUserSelfie: drawing('IconUserSelfie'),
  IconUserSelfieOk: drawing('IconUserSelfieOk'),
  get FrameFace() {
    return loadDrawn().FrameFace;
  },
  get FrameDocumento() {
    return loadDrawn().FrameDocumento;
  },
  IconPermissaoAcesso: drawing('IconPermissaoAcesso'),
  LembreteAlterarSenha: drawing('LembreteAlterarSenha'),

  // Card and record sharing
  IconPersonalCardGray: drawing('IconPersonalCardGray'),
  IconPersonalCardGreen: drawing('IconPersonalCardGreen'),
  EmailErro: drawing('EmailErro'),
  EmailSucesso: drawing('EmailSucesso'),
  EncerrarCompartilhamento: drawing('EncerrarCompartilhamento'),
  XCompartilhamento: drawing('XCompartilhamento'),

  // Home
  get BannerLiberacaoGuias() {
    return loadDrawn().BannerLiberacaoGuias;
  },
  IconSOSCorvia: drawing('IconSOSCorvia'),
  IconCorviaFone: drawing('IconCorviaFone'),
  IconSistemasExternos: drawing('IconSistemasExternos'),
  IconLiberacaoGuiasUpdate: drawing('IconLiberacaoGuiasUpdate'),

  // Care programme and chats
  CoracaoCheck: drawing('CoracaoCheck'),
  IconClipboardMinhaSaude: drawing('IconClipboardMinhaSaude'),
  IconSMSMinhaSaude: drawing('IconSMSMinhaSaude'),
  LinhaCuidado: drawing('LinhaCuidado'),
  NotificationQuestionario: drawing('NotificationQuestionario'),
  QuestionarioPerfilSaudeNaoRespondido: drawing('QuestionarioPerfilSaudeNaoRespondido'),
  QuestionarioPerfilSaudeRespondido: drawing('QuestionarioPerfilSaudeRespondido'),
  Mp4Svg: drawing('Mp4Svg'),
  PdfSvg: drawing('PdfSvg'),

  // Health occurrences
  CriseAlergica: drawing('CriseAlergica'),
  ConsultaEletiva: drawing('ConsultaEletiva'),
  MalEstar: drawing('MalEstar'),
  ConsultaProntoSocorro: drawing('ConsultaProntoSocorro'),
  Queda: drawing('Queda'),
  Internamento: drawing('Internamento'),
  CriseDor: drawing('CriseDor'),
  Exames: drawing('Exames'),
  Anotacoes: drawing('Anotacoes'),

  // Measurements, devices and health platforms
  HeartSvg: drawing('HeartSvg'),
  ClockSvg: drawing('ClockSvg'),
  FeetsSvg: drawing('FeetsSvg'),
  WeightmeterSvg: drawing('WeightmeterSvg'),
  GlicemiaSvg: drawing('GlicemiaSvg'),
  PressaoSvg: drawing('PressaoSvg'),
  AlturaSvg: drawing('AlturaSvg'),
  AbdomenSvg: drawing('AbdomenSvg'),
  QuadrilSvg: drawing('QuadrilSvg'),
  TempoSonoWarning: drawing('TempoSonoWarning'),
  get Bluetooth() {
    return loadDrawn().Bluetooth;
  },
  AndroidHealth: drawing('AndroidHealth'),
  AppleHealth: drawing('AppleHealth'),

  // Electronic health record
  get Folder() {
    return loadDrawn().Folder;
  },

  // Pain scale
  get FacesSvgs() {
    return loadDrawn().FaceSmile;
  },

  // Gamification
  get GamificationScore() {
    return loadDrawn().CustomIcon;
  },
  get GamificationScoreDisabled() {
    return loadDrawn().CustomIconDisabled;
  },
  get GamificationRecord() {
    return loadDrawn().StarIcon;
  },
  get GamificationAmethyst() {
    return loadDrawn().GamificationAmethyst;
  },
  get GamificationEmerald() {
    return loadDrawn().GamificationEmerald;
  },
  get GamificationDiamond() {
    return loadDrawn().GamificationDiamond;
  },
  GamificationFirstPlace: drawing('GamificationFirstPlace'),
  GamificationSecondPlace: drawing('GamificationSecondPlace'),
  GamificationThirdPlace: drawing('GamificationThirdPlace'),
  GamificationCrownFirstPlace: drawing('GamificationCrownFirstPlace'),
  GamificationCrownSecondPlace: drawing('GamificationCrownSecondPlace'),
  GamificationCrownThirdPlace: drawing('GamificationCrownThirdPlace'),
  GamificationCupEnable: drawing('GamificationCupEnable'),
  GamificationCupDisable: drawing('GamificationCupDisable'),
  GamificationClockEnable: drawing('GamificationClockEnable'),
  GamificationClockDisable: drawing('GamificationClockDisable'),
  GamificationRankingEnable: drawing('GamificationRankingEnable'),
  GamificationRankingDisable: drawing('GamificationRankingDisable'),
  GamificationMessagesEnable: drawing('GamificationMessagesEnable'),
  GamificationMessagesDisable: drawing('GamificationMessagesDisable'),
  GamificationEditEmblems: drawing('GamificationEditEmblems'),
  GamificationShareAchievement: drawing('GamificationShareAchievement'),
};
