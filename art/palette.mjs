/** The colours of all drawings: the brand's greens and the theme's soft secondary tones. */
export const c = {
  green: '#00985c',
  greenDeep: '#007547',
  greenSoft: '#36aa6e',
  teal: '#004e4c',
  tealSoft: '#1f6b66',
  lime: '#b1d34b',
  limeDeep: '#98b833',
  limeBright: '#bfda00',
  leaf: '#cde3bb',
  leafDeep: '#b3d29b',
  mint: '#e5f5ef',
  mintDeep: '#d0ebdf',
  white: '#ffffff',
  paper: '#f8f9fd',
  mist: '#ebeef5',
  mistDeep: '#d7dae0',
  steel: '#b0b5b8',
  slate: '#576578',
  ink: '#323b38',
  night: '#232b2e',
  yellow: '#ffe596',
  sun: '#ffc20f',
  orange: '#f47920',
  coral: '#ee8c7a',
  red: '#ea4243',
  brown: '#d2a494',
  sky: '#a4d8de',
  purple: '#a1248c',
  plum: '#442464',
};

/** Skin: base, shadow and the line of nose and ears. */
export const skins = {
  light: { base: '#f6d3bd', shade: '#e8b59b', line: '#cf8f74', cheek: '#ee8c7a' },
  tan: { base: '#dfa983', shade: '#c98c65', line: '#a96b47', cheek: '#d8694f' },
  brown: { base: '#a96f4c', shade: '#8f5937', line: '#6f4026', cheek: '#c2543c' },
};

export const hairs = {
  black: { base: '#2b2a33', light: '#45434f' },
  brown: { base: '#5a3a2b', light: '#76503c' },
  chestnut: { base: '#8a5436', light: '#a56c4a' },
  grey: { base: '#c9cdd2', light: '#e3e6ea' },
};
