// What the measurements use: too heavy to be loaded with the feature.
import { syncOf } from './sync';
import { fromWatch } from './watch';

export { appSaude } from './appSaude';
export { CardIot } from './CardIot';
export { fetchSaude } from './connection';
export { askDevicePermissions } from './permissions';
export { notePressure, onPressao } from './pressures';

/** Brings in what the connected watch has counted, if it is the member's. */
export const fetchMultilaser = syncOf(fromWatch);
