import type { ComponentType, ReactNode } from 'react';
import { DEBUG } from '@/utils/log/debug';

type Props<Data, Built> = {
  Component?: ComponentType<Built>;
  /** How each prop of the component is read from the data. */
  props?: { [Name in keyof Built]: (data: Data) => Built[Name] };
  data: Data;
  debugLabel?: string;
  /** Takes the place of the children. */
  renderLoading?: ReactNode;
  children?: ReactNode;
};

export function ComponentRenderer<Data, Built extends object>({
  Component,
  props,
  data,
  debugLabel,
  renderLoading,
  children,
}: Props<Data, Built>) {
  if (!Component) return null;
  const built: Record<string, unknown> = { children: renderLoading ?? children };
  for (const name in props) built[name] = props[name](data);
  if (DEBUG && debugLabel && built.title) built.title = `${built.title} [${debugLabel}]`;
  return <Component {...(built as Built)} />;
}
