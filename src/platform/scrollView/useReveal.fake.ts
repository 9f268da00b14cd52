import { useReveal as useDeviceReveal } from './useReveal.native';

/** Tests draw with the native renderer, so the device adapter fits. */
export const useReveal = useDeviceReveal;
