export { useBackPress } from './useBackPress';
export { type Loaded, useLoad } from './useLoad';
export { usePress } from './usePress';
export { useSecondsLeft } from './useSecondsLeft';
