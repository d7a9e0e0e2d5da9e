export { useBackPress } from './useBackPress';
export { useInView, useIsCovered } from './useInView';
export { type Loaded, useLoad } from './useLoad';
export { type Paged, type PaginatedList, usePagedList } from './usePagedList';
export { usePress } from './usePress';
export { useSecondsLeft } from './useSecondsLeft';
