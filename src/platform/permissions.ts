import {
  type Answer,
  memberAnswers,
  type PermissionKind,
  phone,
  phoneAnswers,
  settings,
} from '@/platform/phone';

export type { Answer, PermissionKind };

export interface Permissions {
  check(kind: PermissionKind): Promise<Answer>;
  /** Asks the member where that is still possible. */
  request(kind: PermissionKind): Promise<Answer>;
  /** For what only Android has, such as 'BLUETOOTH_SCAN'; on the iPhone all are unavailable. */
  requestAndroid(names: string[]): Promise<Record<string, Answer>>;
}

const current = (kind: PermissionKind) => settings().permissions[kind] ?? 'granted';

export const permissions: Permissions = {
  ...phoneAnswers('permissions', { check: async (kind: PermissionKind) => current(kind) }),
  ...memberAnswers('permissions', {
    async request(kind: PermissionKind) {
      // The simulated member agrees whenever asked.
      if (current(kind) === 'denied') phone.set({ permissions: { [kind]: 'granted' } });
      return current(kind);
    },
    async requestAndroid(names: string[]) {
      const answer: Answer = phone.os === 'android' ? 'granted' : 'unavailable';
      return Object.fromEntries(names.map((name) => [name, answer]));
    },
  }),
};
