/*
 * Joins three helpers into one button: the look becomes two styles, the touch properties become a
 * single press handler, and the loader decides whether that handler may run. A press goes through
 * the loader first, then through the guarded handler, which runs the hook and the route or
 * `onPress`.
 */
import { memo } from 'react';
import { withAppIconSet } from '@/components/brand/icon/Icon';
import { css } from '@/styles/css';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { type ButtonLook, resolveButtonLook } from './buttonStyles';
import { overrideTouchProps, type TouchProps, withoutTouchProps } from './overrideTouchProps';
import { usePressLoader } from './usePressLoader';

export type OstrelButtonProps = Omit<ButtonProps, keyof ButtonLook | keyof TouchProps> &
  ButtonLook &
  TouchProps & {
    /** Shows a spinner and ignores presses from a press until a property changes or the handler fails. */
    showLoaderOnPress?: boolean;
  };

/** The brand's call to action. */
export const OstrelButton = memo(function OstrelButton(props: OstrelButtonProps) {
  const { face, text, rest } = resolveButtonLook(withoutTouchProps(props));
  const { showLoaderOnPress, title = '...', icon, loading, containerStyle, ...buttonProps } = rest;
  // Takes the full properties, so a new `route` or `onPress` can end the waiting as well as a new
  // title.
  const loader = usePressLoader(props);
  // The guarded handler swallows what is thrown, so the loader would never hear of it; `stop` is
  // passed in for that case. A rejected promise reaches the loader by itself.
  const touch = overrideTouchProps(props, loader.stop);
  // An inert button has a handler that does nothing and cannot fail, so a spinner started by it
  // would stay until some property changed.
  const showsLoader = showLoaderOnPress && props.pressable !== false;

  return (
    <Button
      disabledStyle={[face, { opacity: css.btn_disabled_opacity }]}
      disabledTitleStyle={text}
      {...touch}
      {...buttonProps}
      title={title}
      icon={withAppIconSet(icon)}
      loading={loading || loader.waiting}
      containerStyle={[props.fullWidth && { alignSelf: 'stretch' }, containerStyle]}
      buttonStyle={face}
      buttonTextStyle={text}
      onPress={showsLoader ? () => loader.run(touch.onPress) : touch.onPress}
    />
  );
});
