import type { Resource } from '../router';

export const recordResults: Resource[] = [];
