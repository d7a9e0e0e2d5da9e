import { useState } from 'react';
import { APP_NAME } from '@/core/config';
import { links } from '@/platform/links';
import { Message } from '@/ui/kit/Message';
import { useTurn } from '@/ui/kit/useTurn';

export interface Advice {
  message: string;
  button: string;
  /** The store page, when there is one to go to. */
  linkDownload?: string;
}

/** Stays until its button is pressed; the app can be used on after that. */
export function VersionDialog({ message, button, linkDownload }: Advice) {
  const [isClosed, setClosed] = useState(false);
  const isVisible = useTurn(!isClosed);

  const update = async () => {
    setClosed(true);
    // A link that nothing opens leaves the member where they are.
    if (linkDownload) await links.open(linkDownload, 'app').catch(() => {});
  };

  return (
    <Message
      dismissible={false}
      isVisible={isVisible}
      label={button}
      message={message}
      onClose={update}
      title={APP_NAME}
    />
  );
}
