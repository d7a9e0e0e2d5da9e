/** A press never follows a drag on phones. */
export function dropClick() {}
