import type { Resource } from '../router';

export const healthProfile: Resource[] = [];
