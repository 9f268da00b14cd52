import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import type { Id } from '@/utils/data/ids';

const PAUSE = 250;

type Send = (ids: readonly Id[]) => Promise<unknown>;

function createHandOver(send: Send, setCountLoading: (loading: boolean) => void) {
  let pending: readonly Id[] | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let newest = 0;

  /** Hands a pending choice over at once. Never rejects. */
  async function flush() {
    clearTimeout(timer);
    if (!pending) return;
    const [ids, mine] = [pending, newest];
    pending = undefined;
    await send(ids).catch(noop);
    if (mine === newest) setCountLoading(false);
  }

  function schedule(ids: readonly Id[], hidesCount = false) {
    clearTimeout(timer);
    newest++;
    pending = ids;
    timer = setTimeout(flush, PAUSE);
    setCountLoading(hidesCount);
  }

  return { flush, schedule };
}

/** Passes choices to the filters screen once for each pause, and the last one when the subscreen closes. */
export function useHandOver(send: Send) {
  const [countLoading, setCountLoading] = useState(false);
  const [handOver] = useState(() => createHandOver(send, setCountLoading));
  useEffect(() => () => void handOver.flush(), [handOver]);
  return { handOver, countLoading };
}

export type HandOver = ReturnType<typeof createHandOver>;
