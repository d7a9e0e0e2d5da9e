import type { Resource } from '../router';
import { core } from './core';

/** Every resource of this back end. A new area adds its list here. */
export const resources: Resource[] = [...core];
