import { files } from '@/platform/files';
import { inFront } from '@/platform/inFront';
import { fromMember } from '@/platform/phoneError';
import type { Share } from '@/platform/share';

export const share: Share = {
  open: ({ title, subject, message, address, file }) =>
    fromMember(async () => {
      const { default: sheet } = await import('react-native-share');
      const text = [message, address].filter(Boolean).join('\n');
      // Other apps see the name that the file has on the phone.
      const url = file && (await files.copy(file.uri, 'temporary', file.name));
      await inFront();
      await sheet.open({
        title,
        subject,
        message: text || undefined,
        url,
        type: file?.type,
        filename: file?.name,
        failOnCancel: false,
      });
    }),
};
