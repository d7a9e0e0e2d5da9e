import type { NavigatorScreenParams } from '@react-navigation/native';

/**
 * The routes that every screen may open, with their parameters. Each feature adds its own beside
 * its stack: `declare module '@/core/navigation/routes' { interface Routes { … } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: grows where the stacks are
export interface Routes {}

/** Parameters of a route that is a stack itself: nothing, or the inner screen to open. */
export type Nested<Inner extends object> = NavigatorScreenParams<Inner> | undefined;

/** The inner screens of such a route; any other has none. */
export type ScreenOf<Name extends keyof Routes> = Extract<
  Routes[Name],
  { screen: unknown }
>['screen'];

/** A stack's own screens and, where it has none of that name, the routes everybody reaches. */
export type RoutesWith<Inner extends object> = {
  [Name in keyof Inner | keyof Routes]: Extract<
    Name extends keyof Inner ? Inner[Name] : Name extends keyof Routes ? Routes[Name] : never,
    object | undefined
  >;
};
