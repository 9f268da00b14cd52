/*
 * Times one visited screen and carries the run to the next. The countdown, the next button and the
 * bar's own unmounting all lead to `next`, which may act once; the two refs keep these paths from
 * starting a second step. Moving on clears the modals and the stack before the test screen opens
 * with a higher index.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { DevAction } from '@/dev/controls';
import { NavigationService } from '@/navigation/NavigationService';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { centeredRow, frame } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { AutoProgressBar, type AutoProgressBarHandle } from '@/ui/progress/AutoProgressBar';

/** `index` is the place in `routes` of the screen being visited. */
export type Run = { secs: number; index: number; routes: string[] };

async function openNextStep({ secs, index, routes }: Run) {
  // Modals close before the stack is popped, and both are awaited so that the next step opens from
  // the root.
  await NavigationService.closeAllModals();
  await NavigationService.popToRoot();
  // With two routes and index 1 there is no third route, so the title is "Test > DONE."
  const title = `Test > ${routes[index + 1] ?? 'DONE.'}`;
  NavigationService.navigate('test_all_screens', { secs, routes, index: index + 1 }, { title });
}

/** Stands above a visited screen, and moves the run on when its time is up. */
export function TestBar(run: Run) {
  const bar = useRef<AutoProgressBarHandle>(null);
  // Refs and not state, since the unmount handler must see a change at once, without a render in
  // between.
  const isStopped = useRef(false);
  const hasMovedOn = useRef(false);
  const [secs, setSecs] = useState(run.secs);

  function stop() {
    isStopped.current = true;
    bar.current?.cancel();
  }
  function next() {
    if (hasMovedOn.current) return;
    hasMovedOn.current = true;
    // Marks the bar as stopped before navigation unmounts it. After a manual stop, the next button
    // still works.
    stop();
    void openNextStep(run);
  }
  useDebugName('exh', { stop, next });

  // Some screens close themselves for want of parameters, which must not end the run.
  const onGone = useEffectEvent(() => {
    if (!isStopped.current) next();
  });
  useEffect(() => () => onGone(), []);

  return (
    <View testID="test-bar" style={styles.box}>
      <OstrelTextTranslated p4>{run.routes[run.index]}</OstrelTextTranslated>
      <View style={[centeredRow, { gap: em() }]}>
        <DevAction title="stop" variant="light" halfPad onPress={stop} />
        <View style={css.flex1}>
          <OstrelTextTranslated>{secs}</OstrelTextTranslated>
          <AutoProgressBar
            ref={bar}
            aria-label="Time on this screen"
            duration={run.secs * 1000}
            onProgress={({ remaining }) => setSecs(Math.max(Math.round(remaining), 0))}
            onFinish={next}
          />
        </View>
        <DevAction title="next" halfPad onPress={next} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: em(6),
    zIndex: 1,
    justifyContent: 'center',
    paddingHorizontal: em(0.5),
    backgroundColor: 'rgba(135, 206, 250, 0.2)',
    ...frame(palette.iOrange),
  },
});
