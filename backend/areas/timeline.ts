import type { Resource } from '../router';

export const timeline: Resource[] = [];
