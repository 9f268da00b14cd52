import { useEffect } from 'react';
import { setGlobalMe } from '@/utils/debug';

/** Keeps what a screen shows within reach of the developer tools. */
export function useDebugName(name: string, subject: object) {
  useEffect(() => setGlobalMe(subject, name), [name, subject]);
}
