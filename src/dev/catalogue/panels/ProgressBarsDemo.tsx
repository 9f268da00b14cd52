/*
 * Shows a set of self-running progress bars, each under a readout of its configuration, latest
 * progress and status. The list of bars is state made of a key and a configuration per row. A
 * probe sends commands to its bar through a ref, and the bar answers through callbacks that set
 * the probe's reading and status. Resetting swaps in new configurations under new keys, so React
 * drops the old probes together with their state.
 */
import { type ComponentProps, useRef, useState } from 'react';
import { View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { openAlert } from '@/components/modals/modalApi';
import { Column, Row } from '@/dev/catalogue/parts';
import { DevAction } from '@/dev/controls';
import { css } from '@/styles/css';
import { frame } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, vw } from '@/styles/units';
import { AutoProgressBar, type AutoProgressBarHandle } from '@/ui/progress/AutoProgressBar';
import { randomColor } from '@/utils/color/shades';
import { nextID } from '@/utils/secrets/tokens';

/**
 * Derived from the component, so a prop that is renamed there fails to compile in the
 * configurations below.
 */
type Configuration = ComponentProps<typeof AutoProgressBar>;
/**
 * The button sets 'waiting'; 'running', 'cancelled/paused' and 'finished' come from the bar's
 * callbacks.
 */
type Status = 'initial' | 'running' | 'waiting' | 'cancelled/paused' | 'finished';

/**
 * A function and not a constant, so that a reset draws new colours. In the fifth entry the
 * darkness steps alternate: step 0 gives 0, step 1 gives 0.75, and so on for 20 steps.
 */
const configurations = (): Configuration[] => [
  { color: randomColor('dark'), duration: 750 },
  { color: randomColor('light'), duration: '3s', darkness: 0.5 },
  { color: randomColor('dark'), duration: '10s' },
  { duration: '10s', decrease: true },
  {
    color: randomColor('light'),
    duration: '10s',
    interpolateDarkness: Array.from({ length: 20 }, (_, step) => (step % 2) * 0.75),
    direction: 'left',
    decrease: true,
  },
  {
    color: randomColor('dark'),
    duration: '10s',
    delay: '3s',
    height: 26,
    backgroundColor: randomColor('light'),
    borderColor: palette.red,
    containerStyle: { width: vw(50), borderRadius: 13 },
    barStyle: { marginVertical: 2, height: 20 },
    borderRadius: 0,
  },
  { duration: '20s', autorun: false, delay: '5s' },
  { duration: '20s', autorun: false, direction: 'left', decrease: true },
];

function ProgressBarProbe({ configuration }: { configuration: Configuration }) {
  // Null until the bar has mounted, hence the optional calls below.
  const bar = useRef<AutoProgressBarHandle>(null);
  // Shown until the first onProgress, which rebuilds the text from the entries it receives,
  // rounded to whole numbers.
  const [reading, setReading] = useState('value: 0, elapsed: 0, remaining: 0');
  const [status, setStatus] = useState<Status>('initial');

  // Stopping leaves the status alone and relies on a callback to change it. In the other statuses
  // the press asks the bar to run.
  function runOrStop() {
    if (status === 'running') return bar.current?.stop();
    // Must come before run(): if the bar calls onStart at once, 'running' is then queued last and
    // wins over 'waiting'.
    setStatus('waiting');
    bar.current?.run();
  }

  return (
    <View style={[frame(palette.light), { padding: em(0.5) }]}>
      <Row>
        <View style={css.flex1}>
          <OstrelTextTranslated p5 pad0 left>
            {JSON.stringify(configuration)}
          </OstrelTextTranslated>
          <OstrelTextTranslated p5 pad0 left>{`${reading}, status: ${status}`}</OstrelTextTranslated>
        </View>
        {status === 'cancelled/paused' && (
          <DevAction title="C" variant="white" halfPad onPress={() => openAlert('Should continue')} />
        )}
        <DevAction title="R" variant="white" halfPad onPress={runOrStop} />
      </Row>
      <AutoProgressBar
        {...configuration}
        ref={bar}
        onProgress={(progress) =>
          setReading(
            Object.entries(progress)
              .map(([name, value]) => `${name}: ${Math.round(value)}`)
              .join(', '),
          )
        }
        onStart={() => setStatus('running')}
        onCancel={() => setStatus('cancelled/paused')}
        onFinish={() => setStatus('finished')}
      />
    </View>
  );
}

/** New keys mount every bar anew. */
const freshBars = () => configurations().map((configuration) => ({ key: nextID(), configuration }));

export function ProgressBarsDemo() {
  // Passed uncalled, so React uses it for the first render alone; calling it here would make ids
  // and colours on every render, only to discard them.
  const [bars, setBars] = useState(freshBars);
  return (
    <Column>
      {bars.map(({ key, configuration }) => (
        <ProgressBarProbe key={key} configuration={configuration} />
      ))}
      <DevAction title="Reset all" onPress={() => setBars(freshBars())} />
    </Column>
  );
}
