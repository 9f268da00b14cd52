import type { BlockTextKind, ComposedBlock, OneOrEach } from '@/api/records/page';
import { palette } from '@/styles/palette';

const NAMED_COLORS = ['black', 'white', 'red'] as const;
const ALIGNMENTS = ['left', 'center', 'right'] as const;

/** A slide's entry of a list; a single value serves every slide. */
export const entryOf = <Value>(field: OneOrEach<Value> | undefined, slide = 0) =>
  Array.isArray(field) ? field[slide] : field;

/** A sale banner without a title has an invisible one in its place. */
export function titleOf(block: ComposedBlock, slide = 0) {
  if (block.lay !== 'withContent') return entryOf(block.title, slide);
  return block.title.opacity === 0 ? undefined : block.title.text;
}

export const hasMedia = ({ img, video }: ComposedBlock) =>
  [img, video].some((media) => (Array.isArray(media) ? media.length > 0 : media));

export const alignmentOf = (given: unknown) => ALIGNMENTS.find((alignment) => alignment === given);

export function getTextColor(block: ComposedBlock, kind: BlockTextKind, slide?: number) {
  const given = block.colors?.[kind];
  const name = slide === undefined ? given : entryOf(given, slide);
  const named = NAMED_COLORS.find((known) => known === name);
  return named ? palette[named] : { title: block.titleColor, desc: block.color, more: undefined }[kind];
}
