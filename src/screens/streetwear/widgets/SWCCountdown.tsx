import { Component } from 'react';
import { Countdown } from '@/components/brand/countdown/Countdown';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { readableDate } from './bannerDates';

type Props = { date?: string; dateFormatted?: string; timeCaption?: string; focused: boolean };

/** A class, because it is its own error boundary: a countdown that fails must not take the banner with it. */
export class SWCCountdown extends Component<Props> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override render() {
    const { date, dateFormatted, timeCaption, focused } = this.props;
    if (this.state.failed) return null;
    if (!readableDate(dateFormatted || date)) {
      return timeCaption ? (
        <OstrelTextTranslated p1 upper>
          {timeCaption}
        </OstrelTextTranslated>
      ) : null;
    }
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
}
