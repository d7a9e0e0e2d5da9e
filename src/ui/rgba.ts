/** The same colour with another alpha: `rgba('rgba(0, 0, 0, 1)', 0.4)` is `rgba(0, 0, 0, 0.4)`. */
export function rgba(color: string, alpha = 1): string {
  const [red, green, blue] = color.slice('rgba('.length, -1).split(',');
  return `rgba(${red},${green},${blue}, ${alpha})`;
}
