import { PhoneError } from '@/platform/phoneError';
import type { Coordinates } from '@/platform/position';

/** The place names as a map service gives them; the state comes as its full name, in the phone's language. */
export interface Place {
  locality?: string;
  subAdminArea?: string;
  adminArea?: string;
  position: Coordinates;
}

export interface Geocoder {
  /** For the web service that is asked where the phone has no answer. */
  setKey(key: string): void;
  /** Best first. */
  placesAt(position: Coordinates): Promise<Place[]>;
  placesFor(text: string): Promise<Place[]>;
}

/** Positions at 0 are ones that were never filled in. */
export function checkPosition({ latitude, longitude }: Coordinates) {
  if (!latitude || !longitude) throw new PhoneError('refused', 'No position');
}

export function checkText(text: string) {
  if (!text.trim()) throw new PhoneError('refused', 'No text');
}
