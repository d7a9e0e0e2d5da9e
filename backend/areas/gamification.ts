import type { Resource } from '../router';

export const gamification: Resource[] = [];
