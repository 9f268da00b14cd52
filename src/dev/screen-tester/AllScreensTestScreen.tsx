/*
 * Walks through a list of routes, one mounted step at a time. A step opens the route at its index
 * as a full-screen modal and hands it a TestBar, which later opens this screen again with the next
 * index.
 */
import { useEffect, useEffectEvent } from 'react';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { ScreenView } from '@/ui/screen/ScreenView';
import { SetUpPanel } from './SetUpPanel';
import { type Run, TestBar } from './TestBar';

function Step(run: Run) {
  const visit = useEffectEvent(() => {
    const route = run.routes[run.index];
    // Past the last route there is nothing to open, and the step shows "test done" instead. An
    // empty list ends at once.
    if (!route) return;
    const ExtraHeader = () => <TestBar {...run} />;
    NavigationService.navigateByName(
      route,
      { ExtraHeader },
      { modalPresentationStyle: 'fullScreen', nested: true },
    );
  });
  useEffect(() => visit(), []);

  return (
    <ScreenView>
      {run.index >= run.routes.length && (
        <OstrelTextTranslated h1 upper role="heading">
          test done
        </OstrelTextTranslated>
      )}
    </ScreenView>
  );
}

/** One step of a run through every screen. Without a run it offers to start one. */
export function AllScreensTestScreen({ routes, secs = 5, index = 0 }: ScreenProps<'test_all_screens'>) {
  if (!Array.isArray(routes)) return <SetUpPanel error="The screen was opened without a list of routes" />;
  // Numbers are forced here because the bar adds 1 to the index: the text "1" would become "11".
  return <Step routes={routes} secs={Number(secs)} index={Number(index)} />;
}
