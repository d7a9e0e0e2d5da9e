import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { isWebAddress, type Source, sourceOf } from './sourceOf';

interface PictureProps extends Omit<ImageProps, 'source'> {
  source: Source;
}

/** A picture of the phone or of any host, the protected ones of the back end included. */
export function Picture({ source, ...props }: PictureProps) {
  return (
    // What members attach is about their health: it isn't left on the phone's disk.
    <Image cachePolicy="memory" {...props} source={useReadySource(source)} />
  );
}

function useReadySource({ uri, headers }: Source): Source | undefined {
  const [ready, setReady] = useState<Source>();
  useEffect(() => {
    if (!isWebAddress(uri)) return;
    let current = true;
    sourceOf({ uri, headers }).then((source) => current && setReady(source));
    return () => {
      current = false;
    };
  }, [uri, headers]);
  if (!isWebAddress(uri)) return { uri };
  return ready?.uri === uri ? ready : undefined;
}
