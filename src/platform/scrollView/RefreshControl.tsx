import { type RefreshControlProps, RefreshControl as ToolkitRefreshControl } from 'react-native';

/** Pull-to-refresh, for a scroll view's or a list's `refreshControl`. */
export function RefreshControl(props: RefreshControlProps) {
  return <ToolkitRefreshControl {...props} />;
}
