const WEIGHT = 78.4;

/** The simulated member steps on a scale each morning at seven, and the phone takes note. */
export function playedWeights(from: Date, to: Date) {
  const morning = new Date(from);
  morning.setHours(7, 0, 0, 0);
  const weights: { date: string; weight: number }[] = [];
  for (; morning <= to; morning.setDate(morning.getDate() + 1)) {
    if (morning >= from) weights.push({ date: morning.toISOString(), weight: WEIGHT });
  }
  return weights;
}
