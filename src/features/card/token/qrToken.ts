import type { Maybe } from '@/core/maybe';

const LENGTH = 10;

/** What a provider's desk reads from the QR code. Empty for a card without a code of its own. */
export const qrToken = (qrcode: Maybe<string>, token?: Maybe<string>) =>
  qrcode ? `${token ? '2' : '3'}${qrcode}${(token ?? '').padEnd(LENGTH)}` : '';
