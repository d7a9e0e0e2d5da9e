import type { Resource } from '../router';
import type { Partner } from '../sockets';

export const careLineChat: Resource[] = [];

/** Who answers in the chats of care lines. */
export const careTeam: Partner[] = [];
