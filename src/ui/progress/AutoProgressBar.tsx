/*
 * Lets a `TimedRun` drive a `ProgressBar`: the timer reports percentages, which are kept in state
 * and scaled to `max` for drawing. One timer lives as long as the component and reads its
 * listeners through a ref, so it calls those of the latest render without a restart. Mounting
 * starts the run unless `autorun` is false; unmounting stops it.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { strToTime } from '@/utils/time/durations';
import { ProgressBar, type ProgressBarProps } from './ProgressBar';
import { type RunListeners, TimedRun } from './TimedRun';

export type AutoProgressBarHandle = { run(): void; stop(): void; cancel(): void };

type Props = Omit<ProgressBarProps, 'value'> &
  RunListeners & {
    ref?: Ref<AutoProgressBarHandle>;
    /** Milliseconds, or a text such as "5s". */
    duration: number | string;
    delay?: number | string;
    autorun?: boolean;
  };

const inMs = (time: number | string) => (typeof time === 'number' ? time : strToTime(time));

/** A bar that fills itself over a given time. */
export function AutoProgressBar({ ref, duration, delay = 0, autorun = true, ...props }: Props) {
  const [percent, setPercent] = useState(0);
  const listeners = useRef<RunListeners>(props);
  const [timer] = useState(
    () =>
      new TimedRun(() => ({
        ...listeners.current,
        // Placed after the spread to take the place of the caller's `onProgress`, which is then
        // called from here.
        onProgress(progress) {
          setPercent(progress.value);
          listeners.current.onProgress?.(progress);
        },
      })),
  );
  useEffect(() => {
    listeners.current = props;
  });

  // Uses the times of the current render. A run already under way keeps its own, and the timer
  // ignores the call.
  const run = () => timer.run(inMs(duration), inMs(delay));
  const stop = () => timer.stop();
  useImperativeHandle(ref, () => ({ run, stop, cancel: stop }));

  // As an effect event it sees the current props, yet a changed `duration` or `autorun` does not
  // start a run.
  const onShown = useEffectEvent(() => autorun && run());
  useEffect(() => {
    onShown();
    return () => timer.stop();
  }, [timer]);

  // At 50 percent and a `max` of 60 the bar gets the value 30.
  return <ProgressBar {...props} value={(percent / 100) * (props.max ?? 100)} />;
}
