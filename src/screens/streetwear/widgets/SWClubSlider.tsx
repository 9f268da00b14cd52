/*
 * Shows the club's banners in a looping swiper and, on request, a back button laid over them.
 * Without banners it draws nothing, the back button included.
 */
import { View } from 'react-native';
import type { SWCBannerData } from '@/api/wire/streetwear';
import { OstrelSwiper } from '@/components/brand/swiper/OstrelSwiper';
import { NavigationService } from '@/navigation/NavigationService';
import { icons } from '@/styles/icons/icons';
import { HeaderButtonNavigateBack } from '@/ui/header/headerButtons';
import { SWCBanner } from './SWCBanner';
import { SWCStyles } from './SWCStyles';

type Props = {
  slider?: readonly SWCBannerData[];
  /**
   * Handed to each banner, where it pauses the countdown while false.
   */
  focused: boolean;
  /** A back button, for while the top bar is hidden. */
  showButton: boolean;
};

export function SWClubSlider({ slider, focused, showButton }: Props) {
  if (!slider?.length) return null;
  // The same icon entry supplies both the button's name and its icon props.
  const back = icons.get('header.back');
  // The key is the banner's id, or its picture when the id is null or undefined. The back button
  // comes after the swiper so that it is drawn on top.
  return (
    <View>
      <OstrelSwiper loop {...SWCStyles.slider}>
        {slider.map((banner) => (
          <SWCBanner key={banner.id ?? banner.image} {...banner} focused={focused} />
        ))}
      </OstrelSwiper>
      {showButton && (
        <View style={SWCStyles.slider_back}>
          <HeaderButtonNavigateBack
            icon={back.name}
            iconProps={back}
            onPress={() => NavigationService.back()}
          />
        </View>
      )}
    </View>
  );
}
