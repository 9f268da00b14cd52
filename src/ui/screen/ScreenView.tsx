import { css } from '@/styles/css';
import { ScreenFrame } from './ScreenFrame';
import { ScreenViewScroll, type ScreenViewScrollProps } from './ScreenViewScroll';
import { withErrorBoundary } from './withErrorBoundary';

/** The scrolling props apply only together with `onRefresh`. */
export type ScreenViewProps = ScreenViewScrollProps & { upsideDown?: boolean };

function Screen({ upsideDown, ...props }: ScreenViewProps) {
  const own = [upsideDown && ({ flexDirection: 'column-reverse' } as const), props.style];
  if (props.onRefresh) return <ScreenViewScroll {...props} style={own} />;

  const { full, top0, bg, onLayout, children } = props;
  return (
    <ScreenFrame
      bg={bg}
      onLayout={onLayout}
      style={[css.view, css.app_child, full && css.view_full, top0 && { paddingTop: 0 }, own]}
    >
      {children}
    </ScreenFrame>
  );
}

/** Holds a screen's content. `full` removes the padding; given with any value, it adds the reporting boundary. */
export const ScreenView = withErrorBoundary(Screen, ['full']);
