/*
 * Turns a stack node into cards for CardStack, one per screen and in the stack's order, each
 * showing a ScreenFrame. The first screen is the root, so its card cannot be dismissed and its
 * frame is told that there is no way back.
 */
import { memo, useMemo } from 'react';
import { combineOptions } from '@/platform/navigator/combineOptions';
import { leaveScreen } from '@/platform/navigator/model/gestures';
import type { StackNode } from '@/platform/navigator/model/tree';
import type { Options } from '@/platform/navigator/options';
import type { Card } from '@/platform/navigator/types';
import { CardStack } from './CardStack';
import { type Place, ScreenFrame } from './ScreenFrame';

type Props = { stack: StackNode; inherited: Options; place: Place };

export const StackView = memo(function StackView({ stack, inherited, place }: Props) {
  // Memoised so that the frames get the same options object until one of the two sources changes.
  const options = useMemo(() => combineOptions(inherited, stack.options), [inherited, stack.options]);
  const cards = stack.screens.map(
    (screen, index): Card => ({
      key: screen.key,
      presentation: 'push',
      dismissible: index > 0,
      content: <ScreenFrame screen={screen} inherited={options} place={place} canGoBack={index > 0} />,
    }),
  );
  return <CardStack cards={cards} onDismiss={leaveScreen} />;
});
