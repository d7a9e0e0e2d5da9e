import type { Resource } from '../router';

export const questionnaires: Resource[] = [];
