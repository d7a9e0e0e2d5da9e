// The pictograms of the icon font: glyph name -> drawing of the open icon set.
//
// A drawing is `name` (bold line) or `name/weight`. `zoom` enlarges a drawing that leaves much of
// its box empty, `width` narrows the box (1 is a square) so that chevrons end flush with a row.
// `extra` adds shapes in the set's own 256-unit grid.

import { dot, stroke } from './art.mjs';

const chevron = { zoom: 1.45, width: 0.62 };
const wideChevron = { zoom: 1.45 };

export const glyphs = {
  // Arrows
  'arrow-right': { art: 'caret-right', ...chevron },
  'thin-arrow-right': { art: 'caret-right/regular', ...chevron },
  'arrow-down': { art: 'caret-down', ...wideChevron },
  'arrow-up': { art: 'caret-up', ...wideChevron },
  'line-arrow-left': { art: 'arrow-left' },

  // Close and confirm
  close: { art: 'x', zoom: 1.2, code: 0xe91f },
  'thin-close': { art: 'x/regular', zoom: 1.2, code: 0xe932 },
  check: { art: 'check', zoom: 1.1 },
  'check-circle': { art: 'check-circle/fill', zoom: 1.1, code: 0xe927 },
  'check-outline': { art: 'check-circle', zoom: 1.1 },

  // Information and state
  info: { art: 'info/fill', zoom: 1.1 },
  'info-outline': { art: 'info', zoom: 1.1 },
  'info-octagonal-outline': { art: 'warning-octagon', zoom: 1.1 },
  'error-circle': { art: 'x-circle/fill', zoom: 1.1 },
  help: { art: 'question-mark', zoom: 1.1 },
  'help-outline': { art: 'question', zoom: 1.1 },
  circle: { art: 'circle/fill', zoom: 1.2 },

  // Actions
  plus: { art: 'plus', zoom: 1.1 },
  'pencil-edit': { art: 'pencil-simple' },
  trash: { art: 'trash' },
  copy: { art: 'copy', code: 0xe933 },
  'download-file': { art: 'file-arrow-down' },
  attachment: { art: 'paperclip' },
  'email-attachment': {
    // An envelope whose lower right corner makes room for the clip.
    extra: [
      stroke(20, 44, 200, 44),
      stroke(20, 44, 20, 176),
      stroke(20, 176, 100, 176),
      stroke(200, 44, 200, 84),
      stroke(20, 44, 110, 122),
      stroke(110, 122, 200, 44),
    ],
    badge: { art: 'paperclip', x: 192, y: 178, scale: 0.66 },
  },
  email: { art: 'envelope-simple' },
  search: { art: 'magnifying-glass' },
  'filter-lines': { art: 'funnel-simple' },
  sort: { art: 'arrows-down-up' },
  config: { art: 'gear-six' },
  'dots-more': { art: 'dots-three-vertical' },
  camera: { art: 'camera' },
  microphone: { art: 'microphone' },
  key: { art: 'key', code: 0xe934 },
  unlock: { art: 'lock-simple-open', code: 0xe938 },

  // Objects
  calendar: { art: 'calendar-blank' },
  'calendar-info': {
    art: 'calendar-blank',
    extra: [dot(128, 124, 14), stroke(128, 156, 128, 180)],
  },
  clock: { art: 'clock' },
  user: { art: 'user/fill', code: 0xe924 },
  'user-inline': { art: 'user' },
  'corvia-card': { art: 'identification-card' },
  marker: { art: 'map-pin' },
  telephone: { art: 'phone' },
  notification: { art: 'bell' },

  // Beyond the app's own pictograms
  'arrow-circle-down': { art: 'arrow-circle-down', zoom: 1.1 },
  'calendar-day': { art: 'calendar-dot' },
  'chat-dots': { art: 'chat-circle-dots' },
  'chevron-left': { art: 'caret-left/regular', ...chevron },
  'credit-card': { art: 'credit-card' },
  'external-link': { art: 'arrow-square-out' },
  eye: { art: 'eye' },
  'eye-slash': { art: 'eye-slash' },
  file: { art: 'file' },
  'file-pdf': { art: 'file-pdf' },
  'file-text': { art: 'file-text' },
  fingerprint: { art: 'fingerprint' },
  heart: { art: 'heart' },
  'heart-solid': { art: 'heart/fill' },
  link: { art: 'link' },
  minus: { art: 'minus', zoom: 1.1 },
  mobile: { art: 'device-mobile' },
  'plus-circle': { art: 'plus-circle', zoom: 1.1 },
  refresh: { art: 'arrow-clockwise' },
  share: { art: 'share-network' },
  star: { art: 'star' },
  'star-solid': { art: 'star/fill' },
  whatsapp: { art: 'whatsapp-logo' },
  'qr-code': { art: 'qr-code' },
  list: { art: 'list-bullets' },
  map: { art: 'map-trifold' },
  'camera-rotate': { art: 'camera-rotate' },
};

/** Further names of the same glyphs, as other icon sets call them. */
export const aliases = {
  'arrow-back': 'line-arrow-left',
  'chatbubble-ellipses-outline': 'chat-dots',
  'chevron-down': 'arrow-down',
  'chevron-right': 'thin-arrow-right',
  'chevron-up': 'arrow-up',
  'clock-outline': 'clock',
  delete: 'trash',
  'external-link-alt': 'external-link',
  'file-alt': 'file-text',
  'file-pdf-box': 'file-pdf',
  file1: 'file',
  filter: 'filter-lines',
  history: 'clock',
  'map-marker-alt': 'marker',
  'mobile-alt': 'mobile',
  pdffile1: 'file-pdf',
  pen: 'pencil-edit',
  pencil: 'pencil-edit',
  'pencil-alt': 'pencil-edit',
  'pencil-outline': 'pencil-edit',
  phone: 'telephone',
  'phone-alt': 'telephone',
  'share-alt': 'share',
  'share-social-outline': 'share',
  'trash-alt': 'trash',
  'user-alt': 'user',
};
