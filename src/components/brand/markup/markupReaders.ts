import { onDemand } from '@/utils/onDemand';

export const markupReaders = onDemand(async () => (await import('./readers')).readers);
