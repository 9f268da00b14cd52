/*
 * Lists the selling tips as cards, drawn entirely from the translations: a tip exists when its
 * numbered title does. Without a first tip the list is empty, and a no-data message with a button
 * that closes the modal takes its place.
 */
import { range, takeWhile } from 'es-toolkit';
import { InfoCardWithImage } from '@/components/brand/cards/InfoCardWithImage';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { pictureSource } from '@/components/home/media';
import { hasTranslation, translateDynamic } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';

/** The stems of the tips' keys, up to the first number without a title. */
const listTips = () =>
  takeWhile(
    range(1, 100).map((number) => `psr.sell.tip${number}`),
    (tip) => hasTranslation(`${tip}.title`),
  );

export function PSRSellItemTipsScreen() {
  // Numbers run from 1 to 99, as `range` leaves out its end. With titles for 1, 2 and 4, just the
  // first two appear, so numbering must have no gaps.
  const tips = listTips();
  return (
    <ScreenViewScroll full style={css.custom.pad_em}>
      {tips.map((tip) => (
        <InfoCardWithImage
          key={tip}
          title={`${tip}.title`}
          text={`${tip}.desc`}
          image={pictureSource(translateDynamic(`${tip}.image`))}
        />
      ))}
      {tips.length === 0 && (
        <WholeScreenInformator
          infoName="no_data"
          desc=""
          withMinHeight
          onButtonPress={() => NavigationService.closeModal()}
        />
      )}
    </ScreenViewScroll>
  );
}
