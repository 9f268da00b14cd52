/**
 * A test payment sheet's possible outcomes and the texts it shows.
 */
export type Decision = 'approve' | 'decline' | 'cancel';

export type TestSheet = { provider: string; summary: string };
