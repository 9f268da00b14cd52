import { type ComponentType, type Context, createContext, type ReactNode, useRef, useState } from 'react';
import { ScreenView } from '@/ui/screen/ScreenView';
import { token } from '@/utils/secrets/tokens';

export const DefaultTheme = {};
export const DarkTheme = {};

export type RenderChildren = (content: ReactNode) => ReactNode;

export const RenderChildrenContext = createContext<RenderChildren>((content) => content);

type Props<Value, ProviderProps> = {
  children: ReactNode;
  /** Accepted for the interface's sake, and ignored. */
  theme?: object;
  /** The context whose value the navigator's screens get, although they live in other trees. */
  ctx: Context<Value>;
  useCtx: () => Value;
  /** A provider to put around the navigator. */
  context?: { provider: ComponentType<ProviderProps & { children: ReactNode }>; props: ProviderProps };
};

function CtxProvider<Value>({ ctx: Ctx, useCtx, children }: Omit<Props<Value, object>, 'context'>) {
  const value = useCtx();
  const latest = useRef(value);
  latest.current = value;

  // A screen drawn after the value has changed is built afresh.
  const [renderChildren] = useState<RenderChildren>(() => (content: ReactNode) => (
    <Ctx key={token(JSON.stringify(latest.current))} value={latest.current}>
      {content}
    </Ctx>
  ));
  return <RenderChildrenContext value={renderChildren}>{children}</RenderChildrenContext>;
}

export function NavigationContainer<Value, ProviderProps extends object>({
  context,
  ...props
}: Props<Value, ProviderProps>) {
  const content = <CtxProvider {...props} />;
  return (
    <ScreenView full>
      {context ? <context.provider {...context.props}>{content}</context.provider> : content}
    </ScreenView>
  );
}
