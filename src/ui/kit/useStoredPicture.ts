import { useEffect, useState } from 'react';
import { download } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { files } from '@/platform/files';

interface Picture {
  /** The name it is kept under. A changed picture comes under a new one. */
  name?: Maybe<string>;
  address?: Maybe<string>;
  /** Asked for in the member's name; else in nobody's. */
  asMember?: boolean;
}

const downloads = new Map<string, Promise<string | undefined>>();

/**
 * Where a picture lies on the phone. It is downloaded when first shown; after a failure the next
 * component that shows it tries again.
 */
export function useStoredPicture({ name, address, asMember }: Picture): string | undefined {
  const [stored, setStored] = useState<{ name: string; uri: string }>();

  useEffect(() => {
    if (!name || !address || !isFileName(name)) return;
    let current = true;
    load(name, address, asMember).then(
      (uri) => current && uri && setStored({ name, uri }),
      () => {}, // Without its picture the component shows what it has.
    );
    return () => {
      current = false;
    };
  }, [name, address, asMember]);

  return stored?.name === name ? stored?.uri : undefined;
}

/** Names come from the back end: one that leads elsewhere is not used. */
function isFileName(name: string): boolean {
  return !/[/\\]|\.\./.test(name);
}

/** Several cards on one screen show the same logo: it is downloaded once for all. */
function load(name: string, address: string, asMember?: boolean): Promise<string | undefined> {
  const running = downloads.get(name);
  if (running) return running;

  const loading = find(name, address, asMember).finally(() => downloads.delete(name));
  downloads.set(name, loading);
  return loading;
}

async function find(
  name: string,
  address: string,
  asMember?: boolean,
): Promise<string | undefined> {
  const uri = await files.find('documents', name);
  if (uri) return uri;
  if (asMember) return download(address, 'documents', name);
  return (await files.download(address, 'documents', name)).uri;
}
