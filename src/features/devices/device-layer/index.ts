import { connection } from './connection';
import { deviceFeatures } from './features';
import { devicePermission } from './permission';

/** The app's one way to watches, scales and meters. */
export const deviceSdk = { connection, permission: devicePermission, ...deviceFeatures };

export * from './androidPermissions';
export * from './enums';
export { hasDeviceModules, isWatch } from './modules';
export { createNotes } from './notes';
export type * from './records';
export * from './watchSettings';
export { noteFirstWearer, personInUse, phoneWornSince, wornSince } from './wearers';
