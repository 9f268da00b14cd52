import { TouchableNiceBase, type TouchableNiceBaseProps } from '@/ui/touch/TouchableNiceBase';
import { overrideTouchProps, type TouchProps, withoutTouchProps } from './overrideTouchProps';

export type TouchableNiceProps = TouchableNiceBaseProps & TouchProps;

/** The touchable of every screen. Its press runs at the next frame, and may open a route. */
export function TouchableNice(props: TouchableNiceProps) {
  return <TouchableNiceBase {...withoutTouchProps(props)} {...overrideTouchProps(props)} />;
}
