/*
 * Draws a titled card around one or more blocks of content, or nothing when there is none. Content
 * given as a function is called during the render. A collapsible card starts folded, and a press
 * on its header folds or unfolds its blocks together.
 */
import { Children, type ReactNode, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { os } from '@/platform/os/os';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { css } from '@/styles/css';

type Content = ReactNode | ReactNode[][];

type Props = {
  /** A translation key, or the part of one after "filters.". */
  title: string;
  /** A list of lists gives a block for each. */
  content: Content | (() => Content);
  /** Nothing is drawn when every item is empty. */
  notEmpty?: boolean;
  /**
   * Without it the header has no arrow and takes no presses.
   */
  collapsible?: boolean;
};

const look = css.product_filters.card;

/** One row that scrolls sideways, or as many lines as the children need. */
function Collapsible({ collapsed, children }: { collapsed: boolean; children: ReactNode }) {
  if (!collapsed) return <View style={look.inner}>{children}</View>;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="always">
      {children}
    </ScrollView>
  );
}

export function FilterCard({ title, content, notEmpty, collapsible }: Props) {
  const [collapsed, setCollapsed] = useState(true);
  const body = typeof content === 'function' ? content() : content;
  // Only a list made up wholly of lists counts as blocks; other content becomes a single block. An
  // empty list passes `every` too, which gives no blocks and so no card.
  const blocks: ReactNode[] = Array.isArray(body) && body.every(Array.isArray) ? body : [body];
  // The first test counts items, even null ones. `Children.toArray` leaves out null, undefined and
  // booleans, so `notEmpty` also hides a card that holds nothing else.
  if (blocks.flat().length === 0 || (notEmpty && Children.toArray(blocks).length === 0)) return null;

  function flip() {
    // Has to come before the state change, since it animates the next layout.
    if (os.isIOS) LayoutAnimation.configureNext(LayoutAnimation.create(200, 'linear', 'opacity'));
    setCollapsed(!collapsed);
  }

  const boxes = blocks.map((block, position) => (
    <View key={String(position)} style={look.content}>
      {collapsible ? <Collapsible collapsed={collapsed}>{block}</Collapsible> : block}
    </View>
  ));

  return (
    <View style={[look.wrapper, look.placeholder]}>
      <OstrelClickableItem
        title={title.includes('.') ? title : `filters.${title}`}
        bold
        upper
        fontSizeLevel={3}
        style={look.header}
        arrowDir={collapsed ? 'down' : 'up'}
        arrowIcon={collapsible ? undefined : null}
        aria-expanded={!collapsed}
        onPress={collapsible ? flip : undefined}
      />
      {boxes}
    </View>
  );
}
