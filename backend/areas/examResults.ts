import type { Resource } from '../router';

export const examResults: Resource[] = [];
