import { connection } from './connection';
import { deviceFeatures } from './features';

/** The app's one way to watches, scales and meters. */
export const deviceSdk = { connection, ...deviceFeatures };

export * from './enums';
export type * from './records';
