const fromPage = (address = '') =>
  address.startsWith('/') ? `${globalThis.location?.origin ?? ''}${address}` : address;

/** The same for a chat: "http" becomes "ws". */
const socketFromPage = (address = '') => fromPage(address).replace(/^http/, 'ws');

/** The build's own values. An address that begins with "/" belongs to the server of the page. */
export const BASE_URL = fromPage(process.env.EXPO_PUBLIC_BASE_URL);
export const OAUTH_BASIC = process.env.EXPO_PUBLIC_OAUTH_BASIC ?? '';
export const APP = process.env.EXPO_PUBLIC_APP ?? '';
export const APP_NAME = process.env.EXPO_PUBLIC_APP_NAME ?? '';
export const ENV = process.env.EXPO_PUBLIC_ENV ?? '';
/** Draws what the face detector sees over the camera's picture. */
export const DEBUG = process.env.EXPO_PUBLIC_DEBUG === 'true';
export const SITE_URL = process.env.EXPO_PUBLIC_SITE_URL ?? '';
/** A chat opens at this address, followed by the country's code and the number. */
export const WHATSAPP_URL = process.env.EXPO_PUBLIC_WHATSAPP_URL ?? '';
/** Pages beside the directory, where the member's cooperative names none of its own. */
export const GUIA_NACIONAL_URL = process.env.EXPO_PUBLIC_GUIA_NACIONAL_URL ?? '';
export const SUBSTITUICOES_URL = process.env.EXPO_PUBLIC_SUBSTITUICOES_URL ?? '';
/** The public service that finds the address of a postal code. */
export const VIACEP_URL = fromPage(process.env.EXPO_PUBLIC_VIACEP_URL);
/** Host of the web pages whose links open the app; "/" stands for the page's own. */
export const ADM_URL =
  process.env.EXPO_PUBLIC_ADM_URL === '/'
    ? (globalThis.location?.host ?? '')
    : (process.env.EXPO_PUBLIC_ADM_URL ?? '');
export const GOOGLE_SIGNIN_WEBCLIENT_ID = process.env.EXPO_PUBLIC_GOOGLE_SIGNIN_WEBCLIENT_ID ?? '';
export const GOOGLE_DEVELOPER_KEY = process.env.EXPO_PUBLIC_GOOGLE_DEVELOPER_KEY ?? '';
export const ONESIGNAL_APP_ID = process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID ?? '';
export const STORE_ID = process.env.EXPO_PUBLIC_STORE_ID ?? '';
export const APP_ID = process.env.EXPO_PUBLIC_APP_ID ?? '';
/** The sibling app in the App Store and in the Play Store. */
export const VIBO_STORE_ID = process.env.EXPO_PUBLIC_VIBO_STORE_ID ?? '';
export const VIBO_APP_ID = process.env.EXPO_PUBLIC_VIBO_APP_ID ?? '';
export const WS_ENDPOINTS = socketFromPage(process.env.EXPO_PUBLIC_WS_ENDPOINTS);
export const ZELORA_WS_ENDPOINTS = socketFromPage(process.env.EXPO_PUBLIC_ZELORA_WS_ENDPOINTS);
export const LAT = Number.parseFloat(process.env.EXPO_PUBLIC_LAT ?? '');
export const LNG = Number.parseFloat(process.env.EXPO_PUBLIC_LNG ?? '');

/** State whose cities the searches offer when the member's cooperative names none. */
export const UF_PADRAO = process.env.EXPO_PUBLIC_UF ?? '';
/** State first offered for a professional's council registration. */
export const UF = 'PR';

/** Milliseconds until a page has slid into its place, or back there. */
export const PAGE_SLIDE = 600;

export const TOAST_ANIMATION = 200;
export const TOAST_DURATION = 5000;
export const PAGE_SIZE = 30;

/** A picture of a carousel is this high, and as wide as the window less the offset. */
export const CARROSSEL_IMG_HEIGHT = 180;
export const CARROSSEL_IMG_OFFSET = 60;

export type MaskSlot = string | RegExp;

/** What a character of a pattern takes; the input writes every other one itself. */
const SLOTS: Partial<Record<string, RegExp>> = {
  '#': /\d/,
  A: /[a-z]/i,
  '*': /[a-z\d]/i,
};

const mask = (pattern: string): MaskSlot[] => Array.from(pattern, (slot) => SLOTS[slot] ?? slot);

/**
 * However many letters and digits there are: the points, hyphens and blanks that people write between
 * them take no place. A `maxLength` beside it says what the form refuses.
 */
export const CODE = (text: string) => mask('*'.repeat(text.length));

/** The same for digits alone: a word that was copied along takes no place either. */
export const DIGITS = (text: string) => mask('#'.repeat(text.length));

export const MASKS = {
  CARD: mask('# ### ############ #'),
  CPF: mask('###.###.###-##'),
  CNPJ: mask('##.###.###/####-##'),
  MOBILE_PHONE: mask('(##) # ####-####'),
  PHONE: mask('(##) ####-####'),
  DATE: mask('##/##/####'),
  REDE: mask('AA##'),
  CEP: mask('#####-###'),
  PIS: mask('###########'),
  HOUR: mask('##:##'),
  MEDICAO: mask('###'),
  PASSOS: mask('######'),
  PROTOCOLO: mask('#'.repeat(20)),
  CODIGO_ACESSO: mask('******'),
  COMPARTILHAMENTO_MEDICO_TOKEN: mask('######'),
};

export const CONSELHOS = [
  { label: 'CRM', value: 'CRM' },
  { label: 'CRO', value: 'CRO' },
];

export const ESTADOS = [
  { estado: 'Acre', uf: 'AC' },
  { estado: 'Alagoas', uf: 'AL' },
  { estado: 'Amapá', uf: 'AP' },
  { estado: 'Amazonas', uf: 'AM' },
  { estado: 'Bahia', uf: 'BA' },
  { estado: 'Ceará', uf: 'CE' },
  { estado: 'Distrito Federal', uf: 'DF' },
  { estado: 'Espírito Santo', uf: 'ES' },
  { estado: 'Goiás', uf: 'GO' },
  { estado: 'Maranhão', uf: 'MA' },
  { estado: 'Mato Grosso', uf: 'MT' },
  { estado: 'Mato Grosso do Sul', uf: 'MS' },
  { estado: 'Minas Gerais', uf: 'MG' },
  { estado: 'Pará', uf: 'PA' },
  { estado: 'Paraíba', uf: 'PB' },
  { estado: 'Paraná', uf: 'PR' },
  { estado: 'Pernambuco', uf: 'PE' },
  { estado: 'Piauí', uf: 'PI' },
  { estado: 'Rio de Janeiro', uf: 'RJ' },
  { estado: 'Rio Grande do Norte', uf: 'RN' },
  { estado: 'Rio Grande do Sul', uf: 'RS' },
  { estado: 'Rondônia', uf: 'RO' },
  { estado: 'Roraima', uf: 'RR' },
  { estado: 'Santa Catarina', uf: 'SC' },
  { estado: 'São Paulo', uf: 'SP' },
  { estado: 'Sergipe', uf: 'SE' },
  { estado: 'Tocantins', uf: 'TO' },
];
