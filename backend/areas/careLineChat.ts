import type { Resource } from '../router';

export const careLineChat: Resource[] = [];
