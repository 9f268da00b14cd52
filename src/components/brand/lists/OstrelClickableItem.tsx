/*
 * Draws one row: an optional icon and a title at the left, an arrow, check mark or custom element
 * at the right, and optional further texts. The row is built once as `content` and then wrapped in
 * a plain view or, when there is a press handler, in a touchable that carries the accessibility
 * state. The two icon helpers read the whole props object themselves, so the long destructuring
 * below also serves to keep the row's properties away from the title's text component.
 */
import { type ComponentType, isValidElement, memo, type ReactElement } from 'react';
import { type AccessibilityProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableNice, type TouchableNiceProps } from '@/components/brand/buttons/TouchableNice';
import { Icon, type IconProps } from '@/components/brand/icon/Icon';
import type { TextStep } from '@/components/brand/text/getMyProps';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import type { IconSource } from '@/ui/icon/IconNode';
import type { TextContent } from '@/ui/text/Text';

/**
 * These reach only the touchable, so they have no effect on a row without `onPress`.
 */
type RowAccess = Pick<
  AccessibilityProps,
  'role' | 'aria-label' | 'aria-expanded' | 'aria-checked' | 'aria-selected'
>;

type RowProps = RowAccess & {
  title?: TextContent;
  titleProps?: OstrelTextProps;
  fontSizeLevel?: TextStep;
  /** Without it the row is a plain view. */
  onPress?: () => unknown;
  touchComponent?: ComponentType<TouchableNiceProps>;
  disabled?: boolean;
  /** A text names a glyph of the app's icon font, not a key of the registry. */
  icon?: string | IconSource | null;
  iconProps?: IconProps;
  leftChecked?: boolean;
  arrowDir?: 'left' | 'right' | 'up' | 'down' | 'none';
  /** Null leaves the right side empty. */
  arrowIcon?: string | ReactElement | null;
  arrowProps?: IconProps;
  rightChecked?: boolean;
  subtitle?: TextContent;
  subtitleProps?: OstrelTextProps;
  /** Puts the subtitle in the title's line, and the right text after or before the arrow. */
  subtitlePosition?: 'trailing' | 'leading';
  subtitleRight?: TextContent;
  subtitleRightProps?: OstrelTextProps;
  noPad?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Properties that the row does not know go to its title. */
export type OstrelClickableItemProps = RowProps & Omit<OstrelTextProps, keyof RowProps | 'children'>;

const look = css.clickable;
/**
 * The arrow comes first in the markup, so a plain row puts the text after it and a reversed row
 * puts the text before it.
 */
const RIGHT_ROWS = {
  trailing: { flexDirection: 'row', alignItems: 'center' },
  leading: { flexDirection: 'row-reverse', alignItems: 'center' },
} as const;

/**
 * A ready element is returned as it is, without the row's colour or size. A given icon wins over
 * `leftChecked`.
 */
function leftIcon({ icon, iconProps, leftChecked }: RowProps, color: string) {
  if (isValidElement(icon)) return icon;
  if (!icon && !leftChecked) return null;
  const spec = typeof icon === 'string' ? { name: icon } : icon;
  // The check mark stands in when `icon` is null or undefined; the return above has already dealt
  // with rows that have neither icon nor check.
  const shown = spec || { icon: 'checked' };
  return (
    <Icon color={color} containerStyle={look.icon_wrapper} size={look.icon.size} {...shown} {...iconProps} />
  );
}

/**
 * Null and undefined differ here: null clears the side, while undefined falls through to the
 * default glyph, `arrow-small-right`. An element or null beats `rightChecked`, which beats a glyph
 * named by `arrowIcon`. An `arrowDir` of 'none' hides such a named glyph too.
 */
function rightIcon({ arrowIcon, arrowDir = 'right', arrowProps, rightChecked }: RowProps, color: string) {
  if (arrowIcon === null || isValidElement(arrowIcon)) return arrowIcon;
  if (rightChecked) return <Icon icon="checked" color={color} size={look.icon.size} />;
  if (arrowDir === 'none') return null;
  const name = typeof arrowIcon === 'string' ? arrowIcon : `arrow-small-${arrowDir}`;
  return <Icon name={name} color={color} size={look.arrow.size} {...arrowProps} />;
}

function Label({ style, ...props }: OstrelTextProps) {
  return <OstrelText {...props} style={[look.label, style]} />;
}

/** The row of menus, settings and accordions. */
export const OstrelClickableItem = memo(function OstrelClickableItem(props: OstrelClickableItemProps) {
  const {
    title,
    titleProps,
    bold,
    fontSizeLevel = 1,
    color = palette.dark,
    onPress,
    touchComponent: Touchable = TouchableNice,
    disabled,
    icon,
    iconProps,
    leftChecked,
    arrowDir,
    arrowIcon,
    arrowProps,
    rightChecked,
    subtitle,
    subtitleProps,
    subtitlePosition,
    subtitleRight,
    subtitleRightProps,
    noPad,
    style,
    testID,
    role = 'button',
    'aria-label': label,
    'aria-expanded': expanded,
    'aria-checked': checked,
    'aria-selected': selected,
    ...textProps
  } = props;
  // The text component takes its size as a flag: bold at level 2 gives { h2: true }, and a row
  // with no settings gives { p1: true }.
  const variant = { [`${bold ? 'h' : 'p'}${fontSizeLevel}`]: true };
  const rowStyle = [look.wrapper, noPad && look.no_pad, style];
  // Made once and placed at one of two spots: within the title's line when a position is given,
  // after that line otherwise.
  const second = subtitle ? <Label {...subtitleProps}>{subtitle}</Label> : null;

  const content = (
    <>
      <View style={look.left_wrapper}>
        <View style={look.left}>
          {leftIcon(props, color)}
          <Label dark left color={color} {...variant} {...textProps} {...titleProps}>
            {title}
          </Label>
          {subtitlePosition && second && (
            <View style={{ marginLeft: em(0.7), marginRight: em(5) }}>{second}</View>
          )}
        </View>
        {!subtitlePosition && second}
      </View>
      <View style={[look.right_wrapper, subtitlePosition && RIGHT_ROWS[subtitlePosition]]}>
        {rightIcon(props, color)}
        {subtitleRight ? <Label {...subtitleRightProps}>{subtitleRight}</Label> : null}
      </View>
    </>
  );

  if (!onPress)
    return (
      <View style={rowStyle} testID={testID}>
        {content}
      </View>
    );
  return (
    <Touchable
      {...css.touchable_nice}
      role={role}
      aria-label={label}
      aria-expanded={expanded}
      aria-checked={checked}
      aria-selected={selected}
      testID={testID}
      onPress={onPress}
      disabled={disabled}
      style={rowStyle}
    >
      {content}
    </Touchable>
  );
});
