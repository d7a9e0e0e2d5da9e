import type { Resource } from '../router';

export const electronicRecord: Resource[] = [];
