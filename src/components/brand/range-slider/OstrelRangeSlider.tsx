import { em, screen } from '@/styles/units';
import { RangeTrack, type RangeTrackProps } from './RangeTrack';

export type ChosenRange = { min: number; max: number; 0: number; 1: number };

type Props = {
  min: number;
  max: number;
  step?: number;
  /** Missing or 0, a thumb stands at its end of the track. */
  valueMin?: number;
  valueMax?: number;
  /** Called on every change during a drag. */
  onChange?: (range: ChosenRange) => void;
  /** The margin on each side of the track. */
  marginEms?: number;
  multiSliderProps?: Partial<RangeTrackProps>;
};

export function OstrelRangeSlider({
  min,
  max,
  step,
  valueMin,
  valueMax,
  onChange,
  marginEms = 1,
  multiSliderProps,
}: Props) {
  return (
    <RangeTrack
      min={min}
      max={max}
      step={step || 1}
      values={[valueMin || min, valueMax || max]}
      sliderLength={screen.width - 2 * em(marginEms)}
      onValuesChange={([lower, upper]) => onChange?.({ min: lower, max: upper, 0: lower, 1: upper })}
      {...multiSliderProps}
    />
  );
}
