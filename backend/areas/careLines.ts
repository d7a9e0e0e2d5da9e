import type { Resource } from '../router';

export const careLines: Resource[] = [];
