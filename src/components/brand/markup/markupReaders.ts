/*
 * Puts the parsers behind a dynamic import, for `useOnDemand` to load.
 */
import { onDemand } from '@/utils/react/onDemand';

export const markupReaders = onDemand(async () => (await import('./readers')).readers);
