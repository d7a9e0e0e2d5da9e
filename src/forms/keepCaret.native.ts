import type { TextInput, TextInputChangeEvent } from 'react-native';
import { clock } from '@/platform/clock';
import type { PlaceOf } from './caret';

/** Both phones send it; the types leave it out. */
type WithSelection = TextInputChangeEvent['nativeEvent'] & { selection?: { end: number } };

/**
 * Phones keep the caret as far from the end as it was, which is another place once the mask has
 * gained or lost a sign behind it.
 */
export function keepCaret(event: TextInputChangeEvent, placeOf: PlaceOf) {
  const { text, selection }: WithSelection = event.nativeEvent;
  const place = selection && placeOf(text, selection.end);
  if (place === undefined) return;
  const field = event.target as unknown as TextInput;
  // Before the rewritten text is drawn, the phone would take it for outdated.
  clock.after(0, () => {
    if (field.isFocused()) field.setSelection(place, place);
  });
}

/** Also in a field that is written into already. What scrolls the page is none. */
export const onTap = (run: () => void) => ({ onPress: run });
