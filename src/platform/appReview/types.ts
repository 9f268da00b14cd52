/** The store's own rating sheet. */
export type AppReview = { isAvailable(): Promise<boolean>; request(): Promise<void> };
