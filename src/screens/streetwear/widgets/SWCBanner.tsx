/*
 * Draws one banner of the slider: name, date, countdown and button in a centred column, with the
 * picture below. Texts that cannot be read as dates are dropped before they reach the layout, so a
 * bad value costs the banner one line and not the whole view.
 */
import { StyleSheet, View } from 'react-native';
import type { SWCBannerData } from '@/api/wire/streetwear';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { longDate, readableDate } from './bannerDates';
import { ClubImage } from './ClubImage';
import { SWCCountdown } from './SWCCountdown';
import { SWCStyles } from './SWCStyles';

export function SWCBanner(props: SWCBannerData & { focused: boolean }) {
  const { name, image, bgColor, buttonTitle, action, timerFormatted, timeCaption, focused } = props;
  // An unreadable date becomes undefined here, so its line is left out and `longDate` is only
  // given text that parses.
  const date = readableDate(props.date);
  // This value also sets the spacing: with a timer the blocks spread to the edges, without one
  // they are spaced evenly. The countdown can still appear without it, since `timerFormatted` is
  // passed on unchecked and tested there.
  const timer = readableDate(props.timer);

  // The button needs only a title to be drawn. Without an `action`, pressing it does nothing.
  return (
    <View style={[SWCStyles.banner, { backgroundColor: bgColor || SWCStyles.background }]}>
      <View style={[styles.blocks, { justifyContent: timer ? 'space-between' : 'space-evenly' }]}>
        <View>
          <OstrelTextTranslated p1 book upper role="heading">
            {name}
          </OstrelTextTranslated>
          {date && (
            <OstrelTextTranslated p1 upper>
              {longDate(date)}
            </OstrelTextTranslated>
          )}
        </View>
        <SWCCountdown
          date={timer}
          dateFormatted={timerFormatted}
          timeCaption={timeCaption}
          focused={focused}
        />
        {buttonTitle ? (
          <OstrelButton
            translated
            title={buttonTitle}
            onPress={() => action && NavigationService.openDeepLink(action)}
          />
        ) : null}
      </View>
      <ClubImage uri={image} style={css.flex1} />
    </View>
  );
}

const styles = StyleSheet.create({ blocks: { flex: 1, alignItems: 'center' } });
