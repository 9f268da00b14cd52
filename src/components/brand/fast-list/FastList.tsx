import { noop } from 'es-toolkit';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { awaitSomeTime } from '@/utils/time/durations';
import { PlainList } from './PlainList';
import { RecyclingList } from './RecyclingList';
import type { Engine, IndexScroll, ListProps } from './types';

export type FastListHandle = {
  /** The first row's height, once it is known. */
  getItemHeight(): Promise<number>;
  scrollToIndex(target?: number | IndexScroll, animated?: boolean): void;
  scrollToOffset(offset: number, animated?: boolean): void;
  scrollToEnd(animated?: boolean): void;
  scrollToTop(animated?: boolean): void;
};

export type FastListProps<Item> = ListProps<Item> & {
  ref?: Ref<FastListHandle>;
  fastListType?: 'PlainList' | 'RecyclingList';
  /** Switches pull-to-refresh on. The spinner shows until `done` is called. */
  onRefresh?: (done: () => void) => void;
  /** Called after the first drawing and after a change of configuration; new rows alone are none. */
  afterDataChanged?: () => void;
};

const RETRY_MS = 250;
const PATIENCE_MS = 2000;

/** The inputs in one line, in which an object or a function stands only as its kind. */
const configurationOf = (inputs: object) =>
  Object.entries(inputs)
    .map(([name, value]) => `${name}=${value instanceof Object ? typeof value : String(value)}`)
    .sort()
    .join();

function handleOver(engine: () => Engine | null): FastListHandle {
  return {
    async getItemHeight() {
      for (let waited = 0; waited <= PATIENCE_MS; waited += RETRY_MS) {
        const height = engine()?.firstRowHeight();
        if (height) return height;
        await awaitSomeTime(RETRY_MS);
      }
      throw `FastList.getItemHeight() cant't get height after ${PATIENCE_MS}ms`;
    },
    scrollToIndex(target = 0, animated = true) {
      const given = typeof target === 'number' ? { index: target } : target;
      const scroll = async () => engine()?.scrollToIndex({ animated, ...given, index: given.index ?? 0 });
      // The row may be gone or not laid out yet.
      scroll().catch(noop);
    },
    scrollToOffset: (offset, animated = true) => engine()?.scrollToOffset({ offset, animated }),
    scrollToEnd: (animated = true) => engine()?.scrollToEnd({ animated }),
    scrollToTop: (animated = true) => engine()?.scrollToOffset({ offset: 0, animated }),
  };
}

/** The long list of the product lists: one interface over two engines. */
export function FastList<Item>({ ref, refreshing, ...inputs }: FastListProps<Item>) {
  const { fastListType = 'RecyclingList', onRefresh, afterDataChanged, ...listProps } = inputs;
  const engine = useRef<Engine>(null);
  const [isPulled, setPulled] = useState(false);
  useImperativeHandle(ref, () => handleOver(() => engine.current), []);

  const configuration = configurationOf(inputs);
  const onConfigured = useEffectEvent((_configuration: string) => afterDataChanged?.());
  useEffect(() => void onConfigured(configuration), [configuration]);

  // A caller that reports its own refresh state ends the spinner by that, too.
  useEffect(() => {
    if (!refreshing) setPulled(false);
  }, [refreshing]);

  function pull() {
    setPulled(true);
    onRefresh?.(() => setPulled(false));
  }

  const List = fastListType === 'PlainList' ? PlainList : RecyclingList;
  return (
    <List
      {...listProps}
      ref={engine}
      refreshing={isPulled || Boolean(refreshing)}
      onRefresh={onRefresh && pull}
    />
  );
}
