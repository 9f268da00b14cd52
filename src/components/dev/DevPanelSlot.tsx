import { type ComponentType, Suspense } from 'react';
import { isDevMode } from '@/runtime/devMode';
import { createPort } from '@/utils/ports/createPort';

/** The developer panel, which the shell supplies as a component that loads on demand. */
export const devPanelPort = createPort<ComponentType>('devPanel');

export function DevPanelSlot() {
  const Panel = isDevMode() ? devPanelPort.peek() : undefined;
  return <Suspense>{Panel && <Panel />}</Suspense>;
}
