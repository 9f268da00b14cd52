import { useEffect } from 'react';
import { setGlobalMe } from '@/utils/log/debug';

/** Keeps what a component shows within reach of the developer tools. */
export function useDebugName(name: string, subject: unknown) {
  useEffect(() => setGlobalMe(subject, name), [name, subject]);
}
