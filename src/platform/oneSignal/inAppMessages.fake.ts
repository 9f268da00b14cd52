/**
 * Does nothing, so adding a trigger shows no message here.
 */
export function showInAppMessage() {}
