import { useState } from 'react';
import { APP_NAME } from '@/core/config';
import { links } from '@/platform/links';
import { Confirm } from '@/ui/kit/Confirm';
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
    if (linkDownload) await links.open(linkDownload).catch(() => {});
  };

  return (
    <Confirm
      confirmLabel={button}
      message={message}
      isVisible={isVisible}
      modal={{ dismissible: false }}
      onConfirm={update}
      showCancelButton={false}
      title={APP_NAME}
    />
  );
}
