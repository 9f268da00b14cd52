import type { ComponentType } from 'react';
import { createPort } from '@/utils/port';

/** The developers' version line at the foot of the account tab. It is mounted for staff and in developer mode only. */
export const appVersionPort = createPort<ComponentType>('appVersion');
