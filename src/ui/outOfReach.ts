/** Of a View whose parts neither screen readers nor, by `inert`, a browser's keyboard should reach. */
export const outOfReach = { 'aria-hidden': true, inert: true };
