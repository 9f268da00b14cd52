import { ScrollView as ToolkitScrollView } from 'react-native';
import type { ScrollViewProps } from './types';

export function ScrollView(props: ScrollViewProps) {
  return <ToolkitScrollView {...props} />;
}
