/** A phone cancels the press itself when a drag takes the touch over. */
export function cancelPress() {}
