import { useEffect } from 'react';
import { apiInstance } from '@/api/client/apiInstance';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppStore } from '@/store/hooks';
import { checkCountry } from './checkCountry';

/** Checks the shop country once the API client is ready, and again when the network returns. Draws nothing. */
export function CountrySetter() {
  const store = useAppStore();
  useEffect(() => apiInstance.on('init', () => checkCountry(store)), [store]);
  useEffect(() => apiInstance.on('online', () => apiInstance.initialized && checkCountry(store)), [store]);
  useDebugName('cs', { checkCountry: () => checkCountry(store) });
  return null;
}
