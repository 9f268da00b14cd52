/*
 * Shows the normal loader and keeps a watch beside it: the start time and one entry per drawing. A
 * timer looks at the watch every five seconds and sends a report if loading has lasted a minute or
 * the loader was drawn fifty times. After a report the watch starts over, and a faint code stays
 * on the screen.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { isDevMode } from '@/runtime/devMode';
import { palette } from '@/styles/palette';
import { FSLoading } from '@/ui/loading/FSLoading';
import { redact } from '@/utils/secrets/redact';
import { md5 } from '@/utils/secrets/tokens';

const CHECK_EVERY_MS = 5000;
const MOST_SECONDS = 60;
const MOST_DRAWINGS = 50;

type Props = {
  /** Names the place that shows the loader; `code` is its short form. */
  info: string;
  code: string;
  /** Attached to a report. */
  state: unknown;
};

const startWatch = () => ({ initial_timestamp: new Date(), infos: [] as string[] });

/** The list's loader. It reports a list that never finishes loading, so that such lists can be found in the field. */
export function LoadingDebugger({ info, code, state }: Props) {
  const watch = useRef(startWatch());
  const [reportSent, setReportSent] = useState(false);
  // Without a dependency list this runs after every drawing, including the one that
  // `setReportSent` causes.
  useEffect(() => void watch.current.infos.push(info));

  // As an effect event it sees the current props and `reportSent`, though the timer is set up just
  // once.
  const check = useEffectEvent(() => {
    const { initial_timestamp, infos } = watch.current;
    const leave = (text: string, metadata?: Record<string, unknown>) =>
      crashReporter.leaveBreadcrumb(`LoadingDebugger: ${text}`, metadata);
    const ms = Date.now() - initial_timestamp.getTime();
    // Rounded, so a check at 59.6 seconds already counts as 60 and need not wait for the next one.
    const s = Math.round(ms / 1000);

    // The array goes on growing until the next report, so the breadcrumb takes a copy.
    leave(`${info}, code: ${code}, date: ${initial_timestamp}`, { infos: [...infos] });
    if (s >= MOST_SECONDS) leave(`date_diff.s = ${s}`, { ms, s });
    else if (infos.length >= MOST_DRAWINGS) leave(`infos.length = ${infos.length}`);
    else return;

    crashReporter.notify(new Error('LoadingDebugger: Loading takes to long time'), {
      severity: 'warning',
      metadata: {
        extra_data: { ...watch.current, report_sent: reportSent, info, code, state: redact(state) },
      },
    });
    // A new object replaces the old one instead of being emptied, which leaves the `infos` array
    // already handed to the report untouched.
    watch.current = startWatch();
    setReportSent(true);
  });

  useEffect(() => {
    const timer = setInterval(() => check(), CHECK_EVERY_MS);
    return () => clearInterval(timer);
  }, []);

  // Developers also see `info` and a stripe coloured from its hash, so the same place has the same
  // colour each time.
  const forDeveloper = isDevMode();
  return (
    <>
      <FSLoading />
      {reportSent && (
        <View style={[styles.row, forDeveloper && { borderLeftColor: `#${md5(info).slice(0, 6)}` }]}>
          <Text style={styles.code}>{`${forDeveloper ? `${info}, ` : ''}errorCode: ${code}`}</Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 9999,
    borderLeftWidth: 50,
    borderLeftColor: 'transparent',
  },
  code: { color: palette.grey, fontSize: 10, opacity: 0.075, textAlign: 'right' },
});
