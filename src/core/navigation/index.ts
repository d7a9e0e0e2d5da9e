export { createStack } from './createStack';
export { noteNeeds, useCanOpen, useNavigation, useParams, useRouteTest } from './hooks';
export {
  dropCoveredPages,
  markScreen,
  NavigationService,
  openFromAnywhere,
  topLevelNavigationRef,
  usePageInView,
} from './reference';
export type { Nested, Routes, RoutesWith, ScreenOf } from './routes';
