/** Phones have fingers. */
export function onSideWheel() {}
