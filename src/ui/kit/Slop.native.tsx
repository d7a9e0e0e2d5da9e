/** Phones follow `hitSlop` by themselves. */
export const Slop = () => null;
