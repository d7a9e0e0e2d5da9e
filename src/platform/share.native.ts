import { fromMember } from '@/platform/phoneError';
import type { Share } from '@/platform/share';

export const share: Share = {
  open: ({ title, subject, message, address, file }) =>
    fromMember(async () => {
      const { default: sheet } = await import('react-native-share');
      const text = [message, address].filter(Boolean).join('\n');
      await sheet.open({
        title,
        subject,
        message: text || undefined,
        url: file?.uri,
        type: file?.type,
        filename: file?.name,
        failOnCancel: false,
      });
    }),
};
