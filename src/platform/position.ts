import { inBrowser } from '@/platform/browserFiles';
import { permissions } from '@/platform/permissions';
import { memberAnswers, phoneAnswers, settings } from '@/platform/phone';
import { fromPhone, PhoneError } from '@/platform/phoneError';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface Fix extends Coordinates {
  /** Radius in metres. */
  accuracy: number;
}

export interface Position {
  /**
   * Asks for access when still undecided; rejects when refused, off or without a fix. Where a `recent`
   * place does, that of the last minutes is taken: a new one may keep the member waiting.
   */
  current(wanted?: { recent?: boolean | undefined }): Promise<Fix>;
  servicesOn(): Promise<boolean>;
}

const VITORIA: Fix = { latitude: -20.3155, longitude: -40.3128, accuracy: 20 };

function browserFix(): Promise<Fix> {
  return new Promise((resolve) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, accuracy } }) => resolve({ latitude, longitude, accuracy }),
      () => resolve(VITORIA),
    );
  });
}

/** A browser that has yet to ask is asked along the way: whoever ignores its question goes on. */
async function findFix(): Promise<Fix> {
  const { position } = settings();
  if (position) return { accuracy: VITORIA.accuracy, ...position };
  if (!inBrowser || !navigator.geolocation) return VITORIA;
  const fix = browserFix();
  const access = await navigator.permissions?.query({ name: 'geolocation' });
  return access?.state === 'granted' ? fix : VITORIA;
}

export const position: Position = {
  ...memberAnswers('position', {
    async current(_wanted?: { recent?: boolean | undefined }) {
      if ((await permissions.request('location')) !== 'granted') throw new PhoneError('denied');
      if (!settings().locationServices) throw new PhoneError('unavailable');
      return fromPhone(findFix);
    },
  }),
  ...phoneAnswers('position', { servicesOn: async () => settings().locationServices }),
};
