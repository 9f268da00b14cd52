import { type PropsWithChildren, useDeferredValue, useMemo } from 'react';
import type { HomeBlock } from '@/api/records/page';
import { HomeItem } from '@/components/home/HomeItem';
import { pageSpacing } from '@/components/home/pageSpacing';
import { token } from '@/utils/secrets/tokens';

const KEYED_LENGTH = 9999;
/** About a screenful. */
const FIRST_BLOCKS = 3;

/** A block whose content changes is drawn anew. */
const withKeys = (catId: number, blocks: HomeBlock[]) =>
  blocks.map((block, position) => ({
    block,
    key: [catId, position, token(JSON.stringify(block).slice(0, KEYED_LENGTH))].join('-'),
  }));

type Props = PropsWithChildren<{ catId: number; items?: HomeBlock[] }>;

/** The page's blocks, and the children below them. The top of the page does not wait for the rest to be drawn. */
export function HomeBlocks({ catId, items = [], children }: Props) {
  const isWhole = useDeferredValue(true, false);
  const blocks = useMemo(
    () => withKeys(catId, isWhole ? items : items.slice(0, FIRST_BLOCKS)),
    [catId, items, isWhole],
  );

  return (
    <>
      {blocks.map(({ block, key }, position) => (
        <HomeItem key={key} data={block} defaultCategory={catId} isFirst={position === 0} {...pageSpacing} />
      ))}
      {isWhole && children}
    </>
  );
}
