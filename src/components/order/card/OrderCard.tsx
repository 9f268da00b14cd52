import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { OstrelCheckbox } from '@/components/brand/choices/OstrelCheckbox';
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { css } from '@/styles/css';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { AnimatedView } from '@/ui/layout/AnimatedView';

export type OrderCardProps = {
  /** Stands in a box before the title until the section is complete. */
  num?: number | string;
  label: string;
  content?: ReactNode;
  /** The section is complete. */
  filled?: boolean;
  /** A complete section starts collapsed. */
  collapsed?: boolean;
  /** An incomplete section is framed as an error, and cannot be collapsed. */
  showError?: boolean;
  afterTitleContent?: ReactNode;
  onLayout?: ViewProps['onLayout'];
};

/** One section of an order. Collapsed content stays mounted, so that nothing typed into it is lost. */
export function OrderCard({
  num,
  label,
  content,
  filled,
  showError,
  afterTitleContent,
  ...props
}: OrderCardProps) {
  const [collapsed, setCollapsed] = useState(Boolean(filled && props.collapsed));
  const isError = Boolean(showError && !filled);
  if (isError && collapsed) setCollapsed(false);

  const box = num ? (
    <OstrelCheckbox
      checked
      interactive={false}
      size={em(2)}
      letter={filled ? undefined : num}
      contentContainerStyle={styles.box}
    />
  ) : undefined;

  return (
    <AnimatedView onLayout={props.onLayout} style={collapsed && filled && styles.dimmed}>
      <OstrelClickableItem
        bold
        upper
        noPad
        fontSizeLevel={3}
        title={label}
        icon={box}
        arrowDir={collapsed ? 'down' : 'up'}
        aria-expanded={!collapsed}
        onPress={() => setCollapsed(!collapsed)}
        style={css.order.card.header}
      />
      <View style={collapsed && styles.hidden}>
        {afterTitleContent}
        <View
          testID={isError ? 'incomplete' : undefined}
          style={[css.order.card.content, isError && styles.error]}
        >
          {content}
        </View>
      </View>
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  box: { marginRight: em(0.75) },
  dimmed: { opacity: 0.6 },
  hidden: { display: 'none' },
  error: { borderWidth: 1, borderColor: colors.error },
});
