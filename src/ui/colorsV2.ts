/**
 * The newer colour table, whose main colours come in steps of transparency. It stands beside the
 * table of `theme`, and neither derives from the other.
 */
export const colors = {
  green: '#00995d',
  green_80: '#00995dCC',
  green_60: '#00995d99',
  green_40: '#00995d66',
  green_20: '#00995d33',

  lime: '#b1d34b',
  lime_80: '#b1d34bCC',
  lime_60: '#b1d34b99',
  lime_40: '#b1d34b66',
  lime_20: '#b1d34b33',

  greenDark: '#004e4c',
  greenDark_80: '#004e4cCC',
  greenDark_60: '#004e4c99',
  greenDark_40: '#004e4c66',
  greenDark_20: '#004e4c33',

  // The steps belong to the care programmes' orange, which differs a little from the base.
  orange: '#f47933',
  orange_80: '#f47920CC',
  orange_60: '#f4792099',
  orange_40: '#f4792066',
  orange_20: '#f4792033',

  white: '#FFFFFF',
  white_80: '#FFFFFFCC',
  white_60: '#FFFFFF99',
  white_40: '#FFFFFF66',
  white_20: '#FFFFFF33',
  white_10: '#FFFFFF1A',
  white_05: '#FFFFFF0D',

  black: '#000000',
  black_80: '#000000CC',
  black_60: '#00000099',
  black_40: '#00000066',
  black_20: '#00000033',
  black_10: '#0000001A',
  black_05: '#0000000D',

  // A solid colour, so that it covers what lies behind it.
  gray: '#EBEEF5',
  gray_40: '#F8F9FD',

  secondary_brown: '#d2a494',
  secondary_brown_80: '#d2a494CC',
  secondary_brown_60: '#d2a49499',
  secondary_brown_40: '#d2a49466',
  secondary_brown_20: '#d2a49433',

  secondary_salmon: '#f1cdcd',
  secondary_salmon_80: '#f1cdcdCC',
  secondary_salmon_60: '#f1cdcd99',
  secondary_salmon_40: '#f1cdcd66',
  secondary_salmon_20: '#f1cdcd33',

  secondary_ice: '#ece3d9',
  secondary_ice_80: '#ece3d9CC',
  secondary_ice_60: '#ece3d999',
  secondary_ice_40: '#ece3d966',
  secondary_ice_20: '#ece3d933',

  secondary_yellow: '#ffe596',
  secondary_yellow_80: '#ffe596CC',
  secondary_yellow_60: '#ffe59699',
  secondary_yellow_40: '#ffe59666',
  secondary_yellow_20: '#ffe59633',

  secondary_green: '#cde3bb',
  secondary_green_80: '#cde3bbCC',
  secondary_green_60: '#cde3bb99',
  secondary_green_40: '#cde3bb66',
  secondary_green_20: '#cde3bb33',

  secondary_blue: '#a4d8de',
  secondary_blue_80: '#a4d8deCC',
  secondary_blue_60: '#a4d8de99',
  secondary_blue_40: '#a4d8de66',
  secondary_blue_20: '#a4d8de33',

  red: '#EA4243',
  red_60: '#EA424399',

  secondary_red: '#D60056',

  darkGray: '#333333',

  veltrina: { primary: '#035E53' },
  lowcost: { primary: '#9e2a97' },
  cooperado: { primary: '#FFFFFF', secondary: '#75787B' },
} as const;
