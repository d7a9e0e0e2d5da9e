import { useState } from 'react';
import { Spoken } from '@/ui/Spoken';
import { useLiveRegion } from '@/ui/useLiveRegion';

/** Tells who can't see them that a photo was attached or removed, and how many there are now. */
export function FotoNews({ count }: { count: number }) {
  const [known, setKnown] = useState(count);
  const [news, setNews] = useState<string>();
  if (count !== known) {
    setKnown(count);
    setNews(`Foto ${count > known ? 'anexada' : 'removida'}, ${count} ao todo`);
  }
  return <Spoken {...useLiveRegion(news)}>{news}</Spoken>;
}
