/*
 * Draws the sold-out label as a button in the inactive colour on a transparent face; the swiper
 * uses it without a press handler.
 */
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { SWCStyles } from './SWCStyles';

export function SoldOutButton({ onPress }: { onPress?: () => unknown }) {
  return (
    <OstrelButton
      padding={SWCStyles.soldout.padding}
      variant="white"
      title="streetwear_club.soldout"
      buttonStyle={SWCStyles.soldout.face}
      buttonTextStyle={SWCStyles.soldout.text}
      onPress={onPress}
    />
  );
}
