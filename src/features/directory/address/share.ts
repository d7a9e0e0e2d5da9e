import { share as sheet } from '@/platform/share';

interface Sharing {
  title?: string;
  url?: string;
  message?: string;
  /** Of the e-mail, where the member shares by e-mail. */
  subject?: string;
  onError?: (error: unknown) => void;
}

/** Hands a text to the phone's share sheet. Never rejects. */
export const share = ({ title = '', url = '', message, subject, onError }: Sharing) =>
  sheet.open({ title, subject, message, address: url }).catch((error) => onError?.(error));
