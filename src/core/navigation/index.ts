export { createStack } from './createStack';
export { useNavigation, useParams } from './hooks';
export { NavigationService, openFromAnywhere, topLevelNavigationRef } from './reference';
export type { Nested, Routes, RoutesWith } from './routes';
