import type { Position } from '@/core/location';
import { device } from '@/platform/device';

/** Base64 takes a byte for each character: a phone whose name needs more goes unnamed. */
function encodedDevice() {
  const text = `${device.maker} ${device.modelId} / ${device.os} ${device.osVersion}`;
  return /[\u0100-\uffff]/.test(text) ? undefined : btoa(text);
}

/** Where and on which phone something is read, as far as the phone can say. */
export const proofOfReading = (place?: Position) => ({
  latLng: place && `${place.lat},${place.lng}`,
  device: encodedDevice(),
});
