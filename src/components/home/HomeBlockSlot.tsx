import { type ComponentType, Suspense } from 'react';
import type { HomeBlock } from '@/api/records/page';
import { createPort } from '@/utils/port';

export type HomeBlockSlotProps = { data: HomeBlock; defaultCategory?: number; isFirst?: boolean };

/** The home area's block renderer, which loads a block's products itself. It may be a lazy component. */
export const homeBlockPort = createPort<ComponentType<HomeBlockSlotProps>>('homeBlock');

/** A server-defined block outside the home area. */
export function HomeBlockSlot(props: HomeBlockSlotProps) {
  const HomeItem = homeBlockPort.peek();
  if (!HomeItem) return null;
  return (
    <Suspense>
      <HomeItem {...props} />
    </Suspense>
  );
}
