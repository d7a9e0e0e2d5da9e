import type { Resource } from '../router';

export const emergencyContacts: Resource[] = [];
