const EARTH_DIAMETER = 12742;
const RADIANS = Math.PI / 180;

/** The way as the crow flies, in kilometres. */
export function calcDistanciaCoordenadas(lat1: number, lng1: number, lat2: number, lng2: number) {
  const chord =
    0.5 -
    Math.cos((lat2 - lat1) * RADIANS) / 2 +
    (Math.cos(lat1 * RADIANS) *
      Math.cos(lat2 * RADIANS) *
      (1 - Math.cos((lng2 - lng1) * RADIANS))) /
      2;
  return EARTH_DIAMETER * Math.asin(Math.sqrt(chord));
}
