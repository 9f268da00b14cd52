import { type ComponentType, useEffect, useState } from 'react';

/**
 * A component whose code loads when it first mounts. Unlike `React.lazy` it shows the moment the
 * code arrives (Suspense holds a reveal back for 300 ms), and a failed load is tried again by the
 * next mount. The failure is thrown to the nearest error boundary.
 */
export function lazyComponent<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;

  return function Lazy(props: Props) {
    const [Component, setComponent] = useState(() => loaded);
    const [failure, setFailure] = useState<{ error: unknown }>();

    useEffect(() => {
      if (Component) return;
      load().then(
        (component) => {
          loaded = component;
          setComponent(() => component);
        },
        (error: unknown) => setFailure({ error }),
      );
    }, [Component]);

    if (failure) throw failure.error;
    return Component ? <Component {...props} /> : null;
  };
}
