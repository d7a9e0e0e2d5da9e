import { geocodeAsync, reverseGeocodeAsync } from 'expo-location';
import { checkPosition, checkText, type Geocoder, type Place } from '@/platform/geocoding';
import { fromPhone } from '@/platform/phoneError';
import { askWeb } from '@/platform/webGeocoder';

let webKey = '';

async function find(
  askPhone: () => Promise<Place[]>,
  question: Record<string, string>,
): Promise<Place[]> {
  try {
    return await fromPhone(askPhone);
  } catch (error) {
    if (!webKey) throw error;
    return fromPhone(() => askWeb(webKey, question));
  }
}

export const geocoder: Geocoder = {
  setKey(key) {
    webKey = key;
  },
  async placesAt(position) {
    checkPosition(position);
    const askPhone = async () => {
      const addresses = await reverseGeocodeAsync(position);
      return addresses.map(({ city, subregion, region }) => ({
        locality: city ?? undefined,
        subAdminArea: subregion ?? undefined,
        adminArea: region ?? undefined,
        position,
      }));
    };
    return find(askPhone, { latlng: `${position.latitude},${position.longitude}` });
  },
  async placesFor(text) {
    checkText(text);
    const askPhone = async () => {
      const found = await geocodeAsync(text);
      return found.map(({ latitude, longitude }) => ({ position: { latitude, longitude } }));
    };
    return find(askPhone, { address: text });
  },
};
