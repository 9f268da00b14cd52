/**
 * Does nothing, for runs in which no click needs cancelling.
 */
export function cancelPress() {}
