import type { Resource } from '../router';

export const cardRecord: Resource[] = [];
