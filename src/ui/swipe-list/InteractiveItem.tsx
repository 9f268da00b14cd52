/*
 * Draws a list row with its content on the left and a popup menu of its actions at the end. The
 * content is measured once and then capped, which leaves room for the menu's icon.
 */
import { type ComponentProps, type PropsWithChildren, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { IconSpec } from '@/styles/icons/types';
import { ActionPopup } from '@/ui/buttons/ActionPopup';
import type { SwipeAction } from './actions';
import { ACTION_TYPES } from './constants';
import { swipeListCss } from './styles';

type Props = PropsWithChildren<{
  /**
   * The menu needs just the texts; what a choice does is up to `onPress`.
   */
  actions: Pick<SwipeAction, 'text'>[];
  onPress: NonNullable<ComponentProps<typeof ActionPopup>['onPress']>;
  /** Off, the row draws nothing. */
  useOldAndroidVersion?: boolean;
  translated?: boolean;
  iconProps?: IconSpec;
  iconContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}>;

/** A list row with its actions in a popup menu at its end. */
export function InteractiveItem({ actions, useOldAndroidVersion = true, iconProps, ...props }: Props) {
  // The first width above zero is kept: 300 with an icon of 24 caps the content at 276. Taking
  // each new measurement would cut the icon's size off again and again, to 252 and below.
  const [width, setWidth] = useState<number>();
  // Has to follow `useState`, since hooks must run in the same order on every render.
  if (!useOldAndroidVersion) return null;

  const iconSize = iconProps?.size ?? swipeListCss.icon.size;
  return (
    <View style={[swipeListCss.item, swipeListCss.android.item, props.containerStyle]}>
      <View
        style={{ flexGrow: 1, flexShrink: 1, maxWidth: width && width - iconSize }}
        onLayout={({ nativeEvent }) => setWidth((first) => first || nativeEvent.layout.width)}
      >
        {props.children}
      </View>
      <ActionPopup
        actions={actions.map(({ text }) => text)}
        {...iconProps}
        onPress={props.onPress}
        translated={props.translated}
        style={props.iconContainerStyle}
      />
    </View>
  );
}

// Lets owners compare against the action types through the component itself.
InteractiveItem.ACTION_TYPE_CANCELED = ACTION_TYPES.CANCELED;
InteractiveItem.ACTION_TYPE_PRESSED = ACTION_TYPES.PRESSED;
