/** The least that a thumb hits with ease. */
export const TOUCH_SIZE = 44;

/**
 * The `hitSlop` with which something drawn that large is large enough to touch. Where two overlap the
 * later one wins.
 */
export const slopAround = (size: number) => Math.max(0, (TOUCH_SIZE - size) / 2);

/** Milliseconds within which a second tap is the other half of a double tap. */
export const DOUBLE_TAP = 400;
