import { saveDownload } from '@/platform/browserFiles';
import { memberAnswers } from '@/platform/phone';

export interface Shared {
  /** Android writes it above the apps, and an English one where there is none. */
  title: string;
  /** Of the e-mail, where the member shares by e-mail. */
  subject?: string;
  message?: string;
  address?: string;
  file?: { uri: string; name: string; type: string };
}

export interface Share {
  /** Resolves when the sheet has closed, whether something was shared or not. */
  open(content: Shared): Promise<void>;
}

export const share: Share = memberAnswers<Share>('share', {
  async open({ file }) {
    if (file) saveDownload(file.uri, file.name);
  },
});
