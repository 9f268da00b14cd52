/*
 * Draws the top of a card: an optional search bar above a row with the title and a close icon.
 * With neither a title nor a search bar it draws nothing, so `onDismiss` alone brings up no icon.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { modalStyles } from '@/components/modals/modalStyles';
import { _ } from '@/i18n/translate';
import { icons } from '@/styles/icons/icons';
import { icos } from '@/styles/units';

type Props = {
  /** A translation key, or an element that is shown as it is. */
  title?: ReactNode;
  translated?: boolean;
  upper?: boolean;
  onDismiss?: () => void;
  /**
   * Spread after the defaults, so it can replace the icon's size, style or label, but not
   * `onPress`, which comes last.
   */
  iconProps?: Partial<IconProps>;
  style?: StyleProp<ViewStyle>;
  searchBar?: ReactNode;
};

export function ModalHeader({
  title,
  translated,
  upper = true,
  onDismiss,
  iconProps,
  style,
  searchBar,
}: Props) {
  const { header, header_title, close_icon } = modalStyles.modal;
  if (!title && !searchBar) return null;
  // The sheet layout sets `display` to "none" for this style, so there the icon is left out of the
  // tree even when `onDismiss` is given.
  const canClose = onDismiss && close_icon.display !== 'none';

  return (
    <View>
      {searchBar}
      <View style={[header, !title && { minHeight: 0 }, style]}>
        {title && typeof title === 'string' ? (
          <OstrelText role="heading" h1 left upper={upper} translated={translated} style={header_title}>
            {title}
          </OstrelText>
        ) : (
          title || null
        )}
        {canClose && (
          <Icon
            {...icons.get('header.x')}
            size={icos.smaller}
            containerStyle={close_icon}
            aria-label={_('actions.close')}
            {...iconProps}
            onPress={onDismiss}
          />
        )}
      </View>
    </View>
  );
}
