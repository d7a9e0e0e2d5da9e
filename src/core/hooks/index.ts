export { useBackPress } from './useBackPress';
export { useInView, useIsCovered } from './useInView';
export { useIsDrawn } from './useIsDrawn';
export { isStale, type Loaded, useLoad } from './useLoad';
export { useOnce } from './useOnce';
export { type Paged, usePagedList } from './usePagedList';
export { usePress } from './usePress';
export { useSecondsLeft } from './useSecondsLeft';
export { useToday } from './useToday';
