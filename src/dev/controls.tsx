/*
 * Presets the brand's list item and button for the developer screens; the props are spread last,
 * so a caller can override a preset.
 */
import { OstrelButton, type OstrelButtonProps } from '@/components/brand/buttons/OstrelButton';
import {
  OstrelClickableItem,
  type OstrelClickableItemProps,
} from '@/components/brand/lists/OstrelClickableItem';
import { em } from '@/styles/units';

/* The developer screens' own words are shown as written. */

export const DevItem = (props: OstrelClickableItemProps) => <OstrelClickableItem translated {...props} />;

/**
 * A caller's containerStyle replaces the margin entirely; the two aren't merged.
 */
export const DevAction = (props: OstrelButtonProps) => (
  <OstrelButton translated containerStyle={{ margin: em(0.25) }} {...props} />
);
