/**
 * Names the two phone platforms and the callback that takes fault descriptions.
 */
export type Platform = 'android' | 'ios';

export type Fault = (description: string) => void;
