import { parsed } from '@/platform/schemes';

export interface MeetingSettings {
  server: string;
  /** A room of the server, or a whole address. */
  room: string;
  subject: string;
  user: { name: string; email: string };
}

const LOCAL = ['localhost', '127.0.0.1'];

/** Invitations, screen sharing, raised hands, reactions and other rooms are left out. */
const BUTTONS = ['microphone', 'camera', 'toggle-camera', 'chat', 'tileview', 'hangup'];

/** The room's page with all settings in its address; nothing for an address that is not safe. */
export function meetingAddress({ server, room, subject, user }: MeetingSettings) {
  const inServer = `${server.replace(/\/*$/, '')}/${room.replace(/^\/+/, '')}`;
  const address = parsed(room.includes('://') ? room : inServer);
  if (!address) return undefined;
  const local = address.protocol === 'http:' && LOCAL.includes(address.hostname);
  if (address.protocol !== 'https:' && !local) return undefined;
  const settings = {
    'config.subject': subject,
    'config.readOnlyName': true,
    'config.prejoinConfig': { enabled: true, hideDisplayName: false },
    'config.toolbarButtons': BUTTONS,
    'config.disableInviteFunctions': true,
    'config.disableReactions': true,
    'config.enableCalendarIntegration': false,
    'config.breakoutRooms': { hideAddRoomButton: true },
    // Phones would otherwise be sent to an app store first.
    'config.disableDeepLinking': true,
    'config.deeplinking.disabled': true,
    'userInfo.displayName': user.name,
    'userInfo.email': user.email,
  };
  const texts = Object.entries(settings).map(
    ([name, value]) => `${name}=${encodeURIComponent(JSON.stringify(value))}`,
  );
  address.hash = ['jitsi_meet_external_api_id=0', ...texts].join('&');
  return address.href;
}

/** A meeting's page talks to whoever shows it in messages of one channel, once it is greeted. */
const CHANNEL = { postis: true, scope: 'jitsi_meet_external_api_0' };
const GREETING = '__ready__';

export const greeting = JSON.stringify({ ...CHANNEL, method: GREETING });

/** Whether the page waits for a greeting, or says that the meeting is over for the member. */
export function heardFromRoom(text: unknown): 'greeting' | 'over' | undefined {
  if (typeof text !== 'string' || !text.includes(CHANNEL.scope)) return undefined;
  try {
    const { method, params } = JSON.parse(text);
    if (method === GREETING) return 'greeting';
    return params?.data?.name === 'video-ready-to-close' ? 'over' : undefined;
  } catch {
    return undefined;
  }
}
