import type { Place } from '@/platform/geocoding';
import { PhoneError } from '@/platform/phoneError';

const ADDRESS = 'https://maps.googleapis.com/maps/api/geocode/json';

interface Result {
  address_components: { long_name: string; types: string[] }[];
  geometry: { location: { lat: number; lng: number } };
}

interface Answer {
  status: string;
  results: Result[];
}

function placeOf({ address_components: parts, geometry: { location } }: Result): Place {
  const named = (type: string) => parts.find((part) => part.types.includes(type))?.long_name;
  return {
    locality: named('locality'),
    subAdminArea: named('administrative_area_level_2'),
    adminArea: named('administrative_area_level_1'),
    position: { latitude: location.lat, longitude: location.lng },
  };
}

/** Asks the map service on the web, best match first. */
export async function askWeb(key: string, question: Record<string, string>): Promise<Place[]> {
  const query = new URLSearchParams({ ...question, language: 'pt-BR', key });
  // Places that the member looks up are nothing for the phone's cache on the disk.
  const headers = { 'Cache-Control': 'no-store' };
  const response = await fetch(`${ADDRESS}?${query}`, { headers });
  const { status, results }: Answer = await response.json();
  if (status === 'ZERO_RESULTS') return [];
  if (status !== 'OK') throw new PhoneError('failed', status);
  return results.map(placeOf);
}
