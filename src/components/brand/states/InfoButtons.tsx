/*
 * Draws the buttons of an info screen: a single one titled by `buttonText`, or a column when
 * custom buttons are given as a list or as the key of a translated list. A key that leads to no
 * list falls back to the single button, so callers can pass one on the chance that it exists.
 */
import { View } from 'react-native';
import { isButtonVariant } from '@/components/brand/buttons/buttonStyles';
import { OstrelButton, type OstrelButtonProps } from '@/components/brand/buttons/OstrelButton';
import { Localization } from '@/i18n/Localization';
import { hasTranslation } from '@/i18n/translate';
import { em, icos } from '@/styles/units';
import { isRecord, isString } from '@/utils/data/typeTests';

type Action = () => unknown;

export type CustomButton = Omit<OstrelButtonProps, 'icon'> & {
  /** A text names an SVG icon. */
  icon?: OstrelButtonProps['icon'] | string;
  /**
   * Used only when `icon` is a text; an icon object is passed on as it is.
   */
  icon_size?: number;
};

export type InfoButtonsProps = {
  buttonText?: string;
  fallbackButtonText?: string;
  /** A list gives each custom button its own action; the first serves those that have none. */
  onButtonPress?: Action | readonly Action[];
  buttonProps?: OstrelButtonProps;
  /** Buttons in place of the single one, or the key of such a list. An empty list shows none. */
  customButtons?: string | readonly CustomButton[];
};

/**
 * Entries that are not records are skipped, and an unknown variant is left out so that the one in
 * `look` holds. An `icon_size` of 0 or "big" becomes undefined, which lets the default size apply
 * later.
 */
function translatedButtons(key: string): CustomButton[] | undefined {
  const list: unknown = Localization.translate(key);
  if (!Array.isArray(list)) return undefined;
  return list.filter(isRecord).map(({ title, variant, icon, icon_size }) => ({
    title: String(title),
    ...(isButtonVariant(variant) && { variant }),
    ...(isString(icon) && { icon, icon_size: Number(icon_size) || undefined }),
  }));
}

const look = { variant: 'light', bold: true, translated: true } as const;

export function InfoButtons({
  buttonText,
  fallbackButtonText,
  onButtonPress,
  buttonProps,
  customButtons,
}: InfoButtonsProps) {
  // A lone function becomes a list of one, so `actions[0]` serves both forms.
  const actions = [onButtonPress].flat();
  const buttons = isString(customButtons) ? translatedButtons(customButtons) : customButtons;

  // An empty list is truthy and goes on to the column, which then has no buttons.
  if (!buttons) {
    const title = buttonText && hasTranslation(buttonText, fallbackButtonText ?? buttonText);
    return <OstrelButton {...look} title={title} onPress={actions[0]} {...buttonProps} />;
  }

  // Later spreads win: a button's own props beat `buttonProps`, which beat `look` and the action
  // chosen by position. Titles serve as keys, so they must differ within a list.
  return (
    <View>
      {buttons.map(({ icon, icon_size = icos.normal, ...button }, index) => (
        <OstrelButton
          key={String(button.title)}
          {...look}
          wide
          containerStyle={{ marginBottom: em(1) }}
          onPress={actions[index] ?? actions[0]}
          {...buttonProps}
          {...button}
          {...(icon && { icon: isString(icon) ? { type: 'svg', name: icon, size: icon_size } : icon })}
        />
      ))}
    </View>
  );
}
