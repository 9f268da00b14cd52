/*
 * Shows a framed note with a title, a short text and a button that adds the long text below them
 * or takes it away. It starts folded and reports once to its parent that it has been mounted.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { AnimatedView } from '@/ui/layout/AnimatedView';

/**
 * With the key "transfer" the title is looked up as "order.transfer.title"; the same prefix needs
 * "desc_short", "desc_long", "show_more" and "show_less".
 */
type Props = {
  /** The part of the texts' keys after "order.". */
  transKey: string;
  borderWidth?: number;
  borderColor?: string;
  onDidMount?: () => void;
};

/** A note on the chosen payment method, with more to read on request. */
export function OrderCollapsibleExtraInfo({
  transKey,
  borderWidth = 1,
  borderColor = palette.dark,
  onDidMount,
}: Props) {
  const [collapsed, setCollapsed] = useState(true);
  // The effect event calls the callback of the latest render without being a dependency, so a
  // parent that passes a new function each time does not cause a second call.
  const announce = useEffectEvent(() => onDidMount?.());
  // The void discards the result, since React would take a returned value for a cleanup function.
  useEffect(() => void announce(), []);
  const key = (name: string) => `order.${transKey}.${name}`;

  // The long text is not mounted while folded, unlike content that is merely hidden.
  return (
    <AnimatedView duration={100} style={[css.order.card.content, styles.note, { borderWidth, borderColor }]}>
      <OstrelText role="heading" h3 left>
        {key('title')}
      </OstrelText>
      <OstrelText p3 left>
        {key('desc_short')}
      </OstrelText>
      {!collapsed && (
        <OstrelText p3 left>
          {key('desc_long')}
        </OstrelText>
      )}
      <OstrelButton
        squared
        fullWidth
        halfPad
        variant="white"
        upper={false}
        title={key(collapsed ? 'show_more' : 'show_less')}
        onPress={() => setCollapsed(!collapsed)}
      />
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  note: { borderRadius: 0, margin: em(1), padding: em(1), gap: em(0.5) },
});
