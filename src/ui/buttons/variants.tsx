import { NavigationService } from '@/navigation/NavigationService';
import { reloadAppSoft } from '@/runtime/reload';
import { css } from '@/styles/css';
import { Absolute, type AbsoluteProps } from '@/ui/layout/Absolute';
import { DEBUG } from '@/utils/log/debug';
import { Button, type ButtonProps } from './Button';

export function ButtonBack({ home, ...props }: ButtonProps & { home?: boolean }) {
  return (
    <Button
      title={home ? 'actions.home' : 'actions.back'}
      onPress={() => (home ? NavigationService.home() : NavigationService.back())}
      {...props}
    />
  );
}

/** `style` and the placing props go to the box; `left` and `right` align the button. */
export type ButtonAtEndProps = ButtonProps &
  Omit<AbsoluteProps, 'left' | 'right' | 'children'> & {
    /** Stands in the flow rather than over the content. */
    relative?: boolean;
    /** When given, the only props that the button gets. */
    buttonProps?: ButtonProps;
  };

/** A button in a box at the bottom of the screen. */
export function ButtonAtEnd({
  relative,
  buttonProps,
  style,
  horizontal = true,
  bottom = true,
  top,
  vertical,
  transparent,
  bg,
  alpha,
  onLayout,
  ...own
}: ButtonAtEndProps) {
  return (
    <Absolute
      {...{ horizontal, vertical, top, bottom, transparent, bg, alpha, onLayout }}
      {...(buttonProps && { left: own.left, right: own.right })}
      style={[css.btn_at_end.absolute, relative && css.btn_at_end.relative, style]}
    >
      <Button {...(buttonProps ?? own)} />
    </Absolute>
  );
}

export function DevButton({ style, ...props }: ButtonAtEndProps) {
  if (!DEBUG) return null;
  return <ButtonAtEnd {...props} style={[css.dev.btn, props.relative && css.dev.btn_relative, style]} />;
}

export function DevRestartButton({ buttonProps, ...props }: ButtonAtEndProps) {
  return (
    <DevButton
      {...props}
      buttonProps={{ title: 'dev.restart', onPress: () => reloadAppSoft(), ...buttonProps }}
    />
  );
}
