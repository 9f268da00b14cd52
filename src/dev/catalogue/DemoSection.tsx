/*
 * Frames a demo with a coloured heading and reports where it lies on the page. LayoutTracker does
 * the measuring and passes the layout on under the id made from the label; DemoSection wraps it
 * around the heading and content.
 */
import type { ReactNode } from 'react';
import { type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { bottomLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Item } from '@/ui/layout/Item';
import { sectionId } from './sectionScroller';

/**
 * React Native measures relative to the parent view, so positions compare only between siblings.
 */
export type LayoutListener = (id: string, layout: LayoutRectangle) => void;

type TrackerProps = {
  label: string;
  /**
   * When it is left out, no layout handler is attached to the view.
   */
  onLayout?: LayoutListener;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * The label is used for the id alone and is not passed to the view; style and children go through.
 */
export function LayoutTracker({ label, onLayout, ...view }: TrackerProps) {
  return (
    <View
      {...view}
      onLayout={onLayout && (({ nativeEvent }) => onLayout(sectionId(label), nativeEvent.layout))}
    />
  );
}

type Props = TrackerProps & { color?: string; containerStyle?: StyleProp<ViewStyle> };

/** Without `onLayout` it is an inner section, which the bar does not know. */
export function DemoSection({ color = palette.iOrange, containerStyle, style, children, ...tracked }: Props) {
  // The label and onLayout reach the tracker through the rest props. containerStyle applies to the
  // whole section, style only to the content under the heading, where it can override the padding
  // and line set before it.
  return (
    <LayoutTracker {...tracked} style={containerStyle}>
      <OstrelTextTranslated h1 role="heading" style={{ backgroundColor: color, marginTop: em() }}>
        {tracked.label}
      </OstrelTextTranslated>
      <Item style={[{ paddingVertical: em() }, bottomLine(palette.light), style]}>{children}</Item>
    </LayoutTracker>
  );
}
