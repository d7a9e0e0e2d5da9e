export { Plot } from './Plot';
export type { Point, Tick } from './points';
export { Bands, Bars, Curve, Dots } from './series';
