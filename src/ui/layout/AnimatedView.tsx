import { memo, useEffect, useRef } from 'react';
import { LayoutAnimation, type LayoutAnimationConfig, View, type ViewProps } from 'react-native';
import { os } from '@/platform/os/os';

let configuredThisFrame = false;

/** Android drops a running layout animation when a second is configured, so the first of a frame wins. */
function configureNextOncePerFrame(config: LayoutAnimationConfig) {
  if (configuredThisFrame) return;
  configuredThisFrame = true;
  requestAnimationFrame(() => {
    configuredThisFrame = false;
  });
  LayoutAnimation.configureNext(config);
}

function animateNextLayout(duration: number) {
  if (os.isIOS) LayoutAnimation.configureNext({ ...LayoutAnimation.Presets.linear, duration });
  else configureNextOncePerFrame({ duration, update: { type: 'easeInEaseOut' } });
}

type Props = ViewProps & { duration?: number; enabled?: boolean };

/** Animates the layout pass that follows a change of its props: that of the whole screen, not only its own. */
export const AnimatedView = memo(function AnimatedView({
  duration = 250,
  enabled = os.isIOS,
  ...props
}: Props) {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
  }, []);
  // An effect would come too late: the toolkit needs the configuration before the commit.
  if (isShown.current && enabled && duration > 0) animateNextLayout(duration);
  return <View {...props} />;
});
