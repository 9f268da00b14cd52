/*
 * Turns a tree of blocks into native texts and views. `Blocks` hands each block to `BlockView`,
 * which draws it by its kind and calls `Blocks` again for the content of boxes and list items, so
 * nesting in the data becomes nesting of views. The look is passed down unchanged, so body style,
 * tag overrides and link handler are the same at every depth.
 */
import { Text, type TextStyle, View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { css } from '@/styles/css';
import { MarkupImage } from './MarkupImage';
import { boxStyles, markupStyles, type TagStyles, textStyles } from './markupStyles';
import type { Block, Span } from './types';

export type MarkupLook = {
  body: TextStyle & { lineHeight: number };
  link: TextStyle;
  /** Laid over the usual look of these tags. */
  tags?: TagStyles<TextStyle>;
  onLinkPress: (address: string) => unknown;
};

/**
 * Tag names come from the document, so only own keys count: a tag called `constructor` must not
 * find an inherited property.
 */
const styleOf = <Style,>(styles: TagStyles<Style> | undefined, tag: string) =>
  styles && Object.hasOwn(styles, tag) ? styles[tag] : undefined;

/**
 * Tags run from outermost to innermost and later styles win, so an inner tag beats an outer one,
 * even the outer one's override in `look.tags`.
 */
const stylesOf = (tags: readonly string[], look: MarkupLook) =>
  tags.map((tag) => [styleOf(textStyles, tag), styleOf(look.tags, tag)]);

function drawSpan({ key, text, tags, href }: Span, look: MarkupLook) {
  const style = stylesOf(tags, look);
  if (!href)
    return (
      <Text key={key} style={style}>
        {text}
      </Text>
    );
  return (
    <Text key={key} role="link" style={[look.link, style]} onPress={() => look.onLinkPress(href)}>
      {text}
    </Text>
  );
}

function BlockView({ block, look }: { block: Block; look: MarkupLook }) {
  switch (block.kind) {
    case 'text': {
      // The context is that of the enclosing box, so inline tags are absent from it and style only
      // their own spans.
      const { tags, align } = block.context;
      return (
        <Text
          allowFontScaling={false}
          role={tags.some((tag) => /^h[1-6]$/.test(tag)) ? 'heading' : undefined}
          style={[look.body, stylesOf(tags, look), align && { textAlign: align }]}
        >
          {block.spans.map((span) => drawSpan(span, look))}
        </Text>
      );
    }
    case 'box':
      return (
        <View style={[markupStyles.stack, boxStyles[block.tag]]}>
          <Blocks blocks={block.blocks} look={look} />
        </View>
      );
    case 'item': {
      // Centres the bullet on the first line: a line height of 20 and a bullet of 5 give a margin
      // of 7.5.
      const marginTop = (look.body.lineHeight - markupStyles.bullet.height) / 2;
      return (
        <View style={markupStyles.item}>
          {block.number === undefined ? (
            <View
              style={[markupStyles.bullet, { marginTop, backgroundColor: look.body.color ?? css.txt.color }]}
            />
          ) : (
            <Text allowFontScaling={false} style={look.body}>
              {block.number}.
            </Text>
          )}
          <View style={markupStyles.itemBody}>
            <Blocks blocks={block.blocks} look={look} />
          </View>
        </View>
      );
    }
    case 'image': {
      const { src, alt, width, href } = block;
      // Keyed by address, so a new `src` mounts a new image and does not inherit the failed flag
      // or the measured size of the old one.
      const picture = <MarkupImage key={src} src={src} alt={alt} width={width} />;
      if (!href) return picture;
      return (
        <TouchableNice role="link" aria-label={alt || href} onPress={() => look.onLinkPress(href)}>
          {picture}
        </TouchableNice>
      );
    }
  }
}

/** Draws a read document with the toolkit's own texts and views. */
export function Blocks({ blocks, look }: { blocks: Block[]; look: MarkupLook }) {
  return blocks.map((block) => <BlockView key={block.key} block={block} look={look} />);
}
