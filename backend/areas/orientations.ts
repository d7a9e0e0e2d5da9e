import type { Resource } from '../router';

export const orientations: Resource[] = [];
