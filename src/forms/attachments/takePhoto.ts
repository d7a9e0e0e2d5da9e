import { markScreen } from '@/core/navigation';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { createEvent } from '@/platform/event';
import type { Picture } from '@/platform/images';

interface Asked {
  id: string;
  /** Whether the screen that the photo is for is in view. */
  isInView(): boolean;
  answer(photo?: Picture): void;
}

let asked: Asked | undefined;
const changed = createEvent<[]>();

export const askedPhoto = () => asked;
export const onPhotoAsked = changed.on;

function setAsked(next?: Asked) {
  asked = next;
  changed.emit();
}

/** Opens the app's own camera over whatever is shown. Nothing when the member gives up. */
export function takePhoto() {
  asked?.answer();
  return new Promise<Picture | undefined>((resolve) =>
    setAsked({
      id: generateUniqueKey(),
      isInView: markScreen(),
      answer(photo) {
        setAsked();
        resolve(photo);
      },
    }),
  );
}
