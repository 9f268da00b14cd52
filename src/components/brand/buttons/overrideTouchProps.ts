import { noop } from 'es-toolkit';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteName } from '@/navigation/routes';
import { Logger } from '@/utils/log/logger';

export type TouchProps = {
  onPress?: () => unknown;
  /** Opened by a press, in place of `onPress`. */
  route?: RouteName;
  /** Reaches the opened screen as its `params` property. */
  params?: object;
  afterLoginFuction?: () => void;
  onBeforePress?: () => void;
  /** False makes the control inert without changing its look. */
  pressable?: boolean;
};

type Overrides<Props> = Pick<Props, keyof Props & ('onPressIn' | 'onLongPress')> & {
  onPress: () => unknown;
  activeOpacity?: number;
};

/**
 * The press behaviour of every brand touchable, to be laid over its own properties.
 * A press that throws answers false, and only `onFailure` and the log hear of it.
 */
export function overrideTouchProps<Props extends TouchProps & { onPressIn?: unknown; onLongPress?: unknown }>(
  props: Props,
  onFailure?: () => void,
): Overrides<Props> {
  const { route, params, afterLoginFuction, onBeforePress, pressable, onPressIn, onLongPress } = props;

  function onPress() {
    try {
      onBeforePress?.();
      if (route) return NavigationService.navigateByName(route, { params, afterLoginFuction });
      if (props.onPress) return props.onPress();
    } catch (error) {
      Logger.error(error);
    }
    onFailure?.();
    return false;
  }

  const press = pressable === false ? { onPress: noop, activeOpacity: 1 } : { onPress };
  return { onPressIn, onLongPress, ...press } as Overrides<Props>;
}

/** The properties that remain for the control itself. */
export function withoutTouchProps<Props extends TouchProps>(props: Props) {
  const { onPress, route, params, afterLoginFuction, onBeforePress, pressable, ...rest } = props;
  return rest;
}
