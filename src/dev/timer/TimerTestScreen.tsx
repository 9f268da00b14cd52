/*
 * Shows a TimerBench and lets the user drive it. The bench holds all the state; the screen
 * subscribes to its changed signal, and the buttons only call its methods, whose effects come back
 * as a new state object. Mounting opens the bench and unmounting closes it.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { DevLogs, Json } from '@/components/dev/viewers';
import { DevAction } from '@/dev/controls';
import { getTimersArray } from '@/runtime/idleTimers';
import { em } from '@/styles/units';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { setGlobalMe } from '@/utils/log/debug';
import { getStats } from './points';
import { MAX_POINTS, TimerBench } from './TimerBench';

const INTERVALS = ['1ms', '1s', '3s', '5s', '10s'];
const DARKNESS = [0.25, 0.25, 0.25, 0.25, 0.25, 0, 0, 0.25];

export function TimerTestScreen() {
  // The initialiser keeps redraws from replacing the bench, and with it the collected points.
  const [bench] = useState(() => new TimerBench());
  // The snapshot must keep its identity between changes, which holds as long as the bench replaces
  // state instead of altering it.
  const { run, interval, points, funcs } = useSyncExternalStore(bench.changed.subscribe, () => bench.state);
  useEffect(() => {
    setGlobalMe(bench, 'timer');
    return bench.open();
  }, [bench]);

  // The frames bar takes the newest point with an elapsed field, or 0 when there is none. The
  // points bar is a share of MAX_POINTS: 50 points give 0.5. The Json view shows a summary and at
  // most the 49 newest points.
  return (
    <ScreenViewScroll>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <View>
          <DevAction
            title={run ? 'Stop' : 'Start'}
            variant={run ? 'red2' : 'white'}
            onPress={() => bench.toggle()}
          />
          {INTERVALS.map((option) => (
            <DevAction
              key={option}
              title={option}
              upper={false}
              variant={option === interval ? 'white' : 'light'}
              disabled={option === interval}
              onPress={() => bench.setInterval(option)}
            />
          ))}
          <DevAction title="R" onPress={() => bench.reset()} />
        </View>
        <View>
          {funcs.map((name) => (
            <DevAction key={name} title={name} upper={false} onPress={() => bench.runMechanism(name)} />
          ))}
        </View>
      </View>
      <View style={{ padding: em(), gap: em() }}>
        <ProgressBar
          aria-label="Frames"
          color="#0c5"
          value={Number(points.find((point) => 'elapsed' in point)?.val ?? 0)}
        />
        <ProgressBar
          aria-label="Points"
          value={points.length / MAX_POINTS}
          max={1}
          shift={0.5}
          interpolateColor
          interpolateDarkness={DARKNESS}
        />
      </View>
      <Json
        val={[{ run, interval, points: points.length, last: getStats(points) }, ...points.slice(0, 49)]}
      />
      <DevLogs hidden titlePrefix="timers" buttons={false} logs={getTimersArray} />
    </ScreenViewScroll>
  );
}
