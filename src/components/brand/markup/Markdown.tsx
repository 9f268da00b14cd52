/*
 * Shows Markdown as native text. The parser is loaded on demand, and the blocks it yields are kept
 * between renders and drawn by `Blocks`. Until then the raw source is laid out unseen in the same
 * body style, and it becomes visible only if loading fails.
 */
import { memo, useMemo } from 'react';
import { Text, type TextStyle, View } from 'react-native';
import type { TextStep } from '@/components/brand/text/getMyProps';
import { opener } from '@/platform/opener/opener';
import { css } from '@/styles/css';
import { Logger } from '@/utils/log/logger';
import { useOnDemand } from '@/utils/react/onDemand';
import { Blocks } from './Blocks';
import { markupReaders } from './markupReaders';
import { markupStyles } from './markupStyles';

export type MarkdownProps = Partial<Record<`p${TextStep}` | 'center' | 'left' | 'right', boolean>> & {
  /** Shown as given, not translated. */
  children?: string | null;
  linkify?: boolean;
  textAlign?: TextStyle['textAlign'];
  onLinkPress?: (address: string) => unknown;
};

/**
 * Searched in this order, so `p4` beats `p2` when both are set; with no size flag `p3` is used.
 */
const SIZES = ['p5', 'p4', 'p3', 'p2', 'p1'] as const;
const ALIGNMENTS = ['center', 'left', 'right'] as const;
/**
 * Laid over the italic of `em`, so emphasised words also take the size of `p5`.
 */
const tags = { em: { fontSize: css.p5.fontSize } };
/**
 * Catches the failure here, as it would otherwise end as an unhandled rejection.
 */
const openOutside = (address: string) => opener.open(address).catch(Logger.error);

/** Markdown as native text, in the brand's styles. */
export const Markdown = memo(function Markdown({
  children,
  linkify,
  textAlign = 'left',
  onLinkPress = openOutside,
  ...flags
}: MarkdownProps) {
  const { module, failed } = useOnDemand(markupReaders);
  // Missing children are read as an empty text, and bare addresses are linked unless `linkify` is
  // exactly false.
  const blocks = useMemo(
    () => module?.readMarkdown(children ?? '', linkify !== false),
    [module, children, linkify],
  );
  const body = {
    ...css.txt,
    ...css[SIZES.find((size) => flags[size] !== undefined) ?? 'p3'],
    textAlign: ALIGNMENTS.find((side) => flags[side]) ?? textAlign,
  };

  // Until the parser is there the source holds the room; without the parser it is still readable.
  if (!blocks)
    return (
      <Text allowFontScaling={false} aria-hidden={!failed} style={[body, !failed && { opacity: 0 }]}>
        {children}
      </Text>
    );
  return (
    <View style={[markupStyles.stack, css.pX]}>
      <Blocks blocks={blocks} look={{ body, link: css.txt_link, tags, onLinkPress }} />
    </View>
  );
});
