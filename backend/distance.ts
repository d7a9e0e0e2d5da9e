interface Point {
  latitude?: string | number;
  longitude?: string | number;
}

/** Flat, which is exact enough within a region. */
export const kilometres = (a: Point, b: Point) =>
  Math.hypot(
    (Number(a.latitude) - Number(b.latitude)) * 111,
    (Number(a.longitude) - Number(b.longitude)) * 104,
  );
