import type * as Shapes from 'react-native-svg';

// Its index would run every element and filter before the first screen.
export const Svg: typeof Shapes.Svg = require('react-native-svg/src/elements/Svg').default;
export const Path: typeof Shapes.Path = require('react-native-svg/src/elements/Path').default;
