import type { config } from '@/config/config';

export type AppSliceState = { lang: string; locked: typeof config.app.secure };

/** `authorized` holds the token of the lock screen's login. */
export type AuthState = { authorized: string | false; error: string | false };
