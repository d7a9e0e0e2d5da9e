import type { Feature } from '@/core/feature';
import { authorizations } from '@/features/authorizations/feature';
import { billing } from '@/features/billing/feature';
import { card } from '@/features/card/feature';
import { careProgramme } from '@/features/care-programme/feature';
import { channels } from '@/features/channels/feature';
import { chats } from '@/features/chats/feature';
import { devices } from '@/features/devices/feature';
import { directory } from '@/features/directory/feature';
import { electronicRecord } from '@/features/electronic-record/feature';
import { gamification } from '@/features/gamification/feature';
import { healthRecord } from '@/features/health-record/feature';
import { home } from '@/features/home/feature';
import { identity } from '@/features/identity/feature';
import { measurements } from '@/features/measurements/feature';
import { notifications } from '@/features/notifications/feature';
import { points } from '@/features/points/feature';
import { profile } from '@/features/profile/feature';
import { publications } from '@/features/publications/feature';
import { requests } from '@/features/requests/feature';
import { review } from '@/features/review/feature';
import { scheduling } from '@/features/scheduling/feature';
import { signIn } from '@/features/sign-in/feature';
import { statements } from '@/features/statements/feature';

const FEATURES = [
  authorizations,
  billing,
  card,
  careProgramme,
  channels,
  chats,
  devices,
  directory,
  electronicRecord,
  gamification,
  healthRecord,
  measurements,
  home,
  identity,
  notifications,
  points,
  profile,
  publications,
  requests,
  review,
  scheduling,
  signIn,
  statements,
] as const;

type Item<Value> = Value extends (infer Each)[] ? Each : NonNullable<Value>;

/** What all features hand over under that name. */
export const handedOver = <Name extends keyof Feature>(name: Name) =>
  FEATURES.flatMap((feature: Feature): unknown => feature[name] ?? []) as Item<Feature[Name]>[];

type SliceKeys<Each> = Each extends { slices: infer Own } ? keyof Own : never;

/** The keys of the state tree that some feature has a slice for. */
export type FeatureKey = SliceKeys<(typeof FEATURES)[number]>;

type PageNames<Each> = Each extends { pages: infer Own } ? keyof Own : never;

/** The routes that some feature has a page for. */
export type FeaturePage = PageNames<(typeof FEATURES)[number]>;
