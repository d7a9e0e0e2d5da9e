import type { Member } from './member';
import type { World } from './world';

/**
 * client: the app itself. member: the contract in use. holder: the person who signed in.
 * either: the member when signed in, else the app. none: no credential may be sent.
 */
export type Credential = 'client' | 'member' | 'holder' | 'either' | 'none';

export interface Sender {
  kind: 'client' | 'member' | 'none' | 'unknown';
  /** Also told when the token is no longer good. */
  member?: Member;
}

export function senderOf(header: string | null, oauthBasic: string, world: World): Sender {
  if (!header) return { kind: 'none' };
  const [scheme = '', value = ''] = header.split(' ');
  if (/^basic$/i.test(scheme) && value === oauthBasic) return { kind: 'client' };
  const session = /^bearer$/i.test(scheme) ? world.session(value) : undefined;
  return { kind: session?.valid ? 'member' : 'unknown', member: session?.member };
}

export function isAccepted(wanted: Credential, { kind, member }: Sender) {
  if (wanted === 'either') return kind === 'client' || kind === 'member';
  if (wanted === 'holder') return kind === 'member' && member?.id === member?.holderId;
  return kind === wanted;
}
