import { isValidElement, type ReactNode, useRef } from 'react';
import {
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { getTranslatedOrNot } from '@/i18n/translate';
import { CollapsibleText } from './CollapsibleText';
import { type LinkHandler, splitIntoRuns } from './inlineLinks';
import { estimateLimit } from './lineLimit';
import { cutContent, TextRuns } from './TextRuns';
import { splitLook, type TextLook } from './textStyle';

/** A key, a text, a number, a list of parts, or a record that stands for its name. */
export type TextContent = ReactNode | { name?: string | null };

export type TextProps = Omit<PlatformTextProps, 'onPress' | 'style' | 'children'> &
  TextLook & {
    children?: TextContent;
    /** The content is shown as given. Set it for whatever a shopper typed. */
    translated?: boolean;
    maxLength?: number;
    /** Measured when `collapsible`; otherwise ten characters a line. For a plain clamp use `numberOfLines`. */
    maxLines?: number;
    /** A cut text gets a control that expands and folds it. */
    collapsible?: boolean;
    /** Handles the inline links, not a press on the text. */
    onPress?: LinkHandler;
    linkStyle?: StyleProp<TextStyle>;
    expandStyle?: StyleProp<TextStyle>;
    /** Off, the text ends with its render count and size. */
    silent?: boolean;
  };

const holdsElements = (content: unknown): content is ReactNode =>
  Array.isArray(content) ? content.some(holdsElements) : isValidElement(content);

function asText(content: unknown): string {
  if (content === null || content === undefined || typeof content === 'boolean') return '';
  if (Array.isArray(content)) return content.map(asText).join('');
  const isNamed =
    typeof content === 'object' && 'name' in content && content.toString === Object.prototype.toString;
  return isNamed ? asText(content.name) : String(content);
}

export function Text({
  children,
  translated,
  maxLength = Number.POSITIVE_INFINITY,
  maxLines,
  collapsible,
  onPress,
  linkStyle,
  expandStyle,
  silent = true,
  allowFontScaling = false,
  ...props
}: TextProps) {
  const renderCount = useRef(0);
  renderCount.current += 1;
  const { style, rest } = splitLook(props, collapsible);
  const shared = { ...rest, style, allowFontScaling };
  if (holdsElements(children)) return <PlatformText {...shared}>{children}</PlatformText>;

  const given = asText(children);
  const suffix = silent ? '' : ` / ${renderCount.current} (${style.fontSize}/${style.lineHeight}pt)`;
  const text = (translated ? given : getTranslatedOrNot(given)) + suffix;
  const content = splitIntoRuns(text) ?? text;
  const limit = maxLines ? estimateLimit(maxLines) : { maxLength, bottomExtraSpace: false };
  const runProps = { ...shared, onPress, linkStyle };

  if (collapsible) {
    return (
      <CollapsibleText
        {...runProps}
        content={content}
        limit={limit}
        maxLines={maxLines}
        expandStyle={expandStyle}
      />
    );
  }
  return <TextRuns {...runProps} content={cutContent(content, limit.maxLength) ?? content} />;
}
