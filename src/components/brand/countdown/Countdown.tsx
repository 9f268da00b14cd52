import { View } from 'react-native';
import { OstrelText, type OstrelTextProps, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { useIsScreenShown } from '@/navigation/hooks';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import type { TileLook } from './CountdownTile';
import { CountdownTimer } from './CountdownTimer';
import { type Moment, partOf, unitsOf } from './timeLeft';
import { useCountdown } from './useCountdown';

/** Text flags shape the two labels. */
type Props = Moment &
  TileLook &
  Omit<OstrelTextProps, 'children'> & {
    /** The units in order, by first letter. With colons ("m:s") they form one text, else tiles ("D H m s"). */
    format: string;
    onFinish?: () => void;
    /** For the one-text display. */
    textProps?: OstrelTextProps;
    topLabel?: string;
    bottomLabel?: string;
  };

const twoDigits = (value: number) => `0${value}`.slice(-2);

export function Countdown({
  dateFormatted,
  date,
  utc,
  toUtc,
  fromUtc,
  format,
  onFinish,
  paused,
  animated,
  textProps,
  topLabel,
  bottomLabel,
  ...flags
}: Props) {
  // Under another screen it runs on only for a caller that waits for its end.
  const rests = !useIsScreenShown() && !onFinish;
  const time = useCountdown({ dateFormatted, date, utc, toUtc, fromUtc }, paused || rests, onFinish);
  const units = unitsOf(format);
  useDebugName('timer', time);

  return (
    <View accessible role="timer" style={css.countdown.wrapper}>
      {topLabel ? <OstrelText {...flags}>{topLabel}</OstrelText> : null}
      {format.includes(':') ? (
        <OstrelTextTranslated {...textProps}>
          {units.map((unit) => twoDigits(partOf(time.left, unit))).join(':')}
        </OstrelTextTranslated>
      ) : (
        <CountdownTimer
          units={units}
          {...time}
          animated={animated}
          paused={paused}
          bold={flags.bold}
          upper={flags.upper}
        />
      )}
      {bottomLabel ? <OstrelText {...flags}>{bottomLabel}</OstrelText> : null}
    </View>
  );
}
