import type { Resource } from '../router';

export const waterIntake: Resource[] = [];
