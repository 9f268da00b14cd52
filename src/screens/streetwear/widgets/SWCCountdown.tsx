/*
 * Shows the time left until a date, or just the caption when there is no readable date. The
 * exported component wraps this in a boundary, so an error thrown while rendering stays inside the
 * countdown.
 */
import { Countdown } from '@/components/brand/countdown/Countdown';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { FailureBoundary } from '@/ui/layout/FailureBoundary';
import { readableDate } from './bannerDates';

type Props = { date?: string; dateFormatted?: string; timeCaption?: string; focused: boolean };

function TimeLeft({ date, dateFormatted, timeCaption, focused }: Props) {
  // `dateFormatted` is tested first, and `date` only if it is missing or empty. With neither a
  // readable date nor a caption, nothing is drawn.
  if (!readableDate(dateFormatted || date)) {
    return timeCaption ? (
      <OstrelTextTranslated p1 upper>
        {timeCaption}
      </OstrelTextTranslated>
    ) : null;
  }
  // The countdown is paused while the banner's screen is out of focus.
  return (
    <Countdown
      p1
      upper
      translated
      animated
      toUtc
      format="D H m s"
      date={date}
      dateFormatted={dateFormatted}
      topLabel={timeCaption}
      paused={!focused}
    />
  );
}

/** A countdown that fails must not take the banner with it. */
export const SWCCountdown = (props: Props) => (
  <FailureBoundary>
    <TimeLeft {...props} />
  </FailureBoundary>
);
