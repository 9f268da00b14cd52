/*
 * Shows why a run could not start and lets the tester start one with a chosen interval and skip.
 * Two sliders set the state, which feeds the console command, the start button and the JSON
 * preview alike, so the three agree.
 */
import { useState } from 'react';
import { OstrelRangeSlider } from '@/components/brand/range-slider/OstrelRangeSlider';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelTextDivider } from '@/components/brand/text/OstrelTextDivider';
import { DevAction } from '@/dev/controls';
import { getScreenRoutesFortests, runTestAllScreens } from '@/links/selftest/allScreens';
import { Item } from '@/ui/layout/Item';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';

export function SetUpPanel({ error }: { error: string }) {
  // The starting values 3 and 1 are repeated as `valueMax` on the sliders below. Change both
  // together, or the sliders will open at a place that differs from the state.
  const [interval, setSeconds] = useState(3);
  const [skip, setSkip] = useState(1);
  // `skip` is used as an index into this list for the preview: 1 names the second route, and -1
  // finds none and shows "(unknown)".
  const routes = getScreenRoutesFortests();

  return (
    <ScreenViewScroll>
      <OstrelTextTranslated h2 error role="heading">
        Error:
      </OstrelTextTranslated>
      <OstrelTextTranslated error>{error}</OstrelTextTranslated>
      <OstrelTextDivider withoutLabel />
      <OstrelTextTranslated h3 upper role="heading">
        usage:
      </OstrelTextTranslated>
      <OstrelTextTranslated>{`Run 'nsHelper.runTestAllScreens(${interval},${skip})' from dev console`}</OstrelTextTranslated>
      <Item marginHorizontal="25%">
        <OstrelTextDivider label="or just" translated />
      </Item>
      <DevAction title="Run tests now!" onPress={() => runTestAllScreens(interval, skip)} />
      <OstrelTextDivider label="set skip and interval" translated />
      <OstrelRangeSlider min={0} max={15} step={1} valueMax={3} onChange={({ max }) => setSeconds(max)} />
      <OstrelRangeSlider
        min={-1}
        max={routes.length - 1 || 199}
        step={1}
        valueMax={1}
        onChange={({ max }) => setSkip(max)}
      />
      <OstrelTextTranslated left>
        {JSON.stringify({ skip, interval, start_from: routes[skip] ?? '(unknown)' }, null, 2)}
      </OstrelTextTranslated>
    </ScreenViewScroll>
  );
}
