/*
 * Lays out two rows with a left and a right side: title and subtitle on the left, icon and date on
 * the right. Without an icon the date moves up beside the title. Each part has its own colour and
 * falls back to the shared `color`, and the text properties passed for a part are spread last, so
 * they win over both.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { config } from '@/config/config';
import { getFormattedDate } from '@/i18n/dateFormats';
import { spreadRow } from '@/styles/fragments';
import { namedColor } from '@/styles/namedColor';
import { icos } from '@/styles/units';
import type { Id } from '@/utils/data/ids';
import type { DateInput } from '@/utils/time/dates';

/** Every colour is a name of the palette or a colour value. */
type Props = {
  /** Shown as "#123", in place of the title. */
  id?: Id;
  title?: string;
  titleColor?: string;
  titleProps?: OstrelTextProps;
  subtitle?: string;
  subtitleColor?: string;
  subtitleProps?: OstrelTextProps;
  icon?: string;
  iconColor?: string;
  iconSize?: number;
  date?: DateInput;
  /** The name of one of the app's date formats. */
  dateFormat?: string;
  /** Shown in place of the date. */
  subtitleRight?: string;
  dateColor?: string;
  dateProps?: OstrelTextProps;
  color?: string;
  extraContent?: ReactNode;
};

/**
 * The format is looked up by name in the app's configuration, and the locale is fixed to Polish.
 * An unknown name passes undefined as the format.
 */
function formatDate(date: DateInput, formatName: string) {
  const formats: Record<string, string> = config.app.formats;
  return getFormattedDate(date, 'pl', formats[formatName]);
}

/** The head of an order's card: number, status and date. */
export function OstrelItemHeader(props: Props) {
  const { id, title, subtitle, icon, iconSize = icos.big, date, dateFormat = 'datetime' } = props;
  // The shared `color` steps in only when a part's own colour is undefined; an empty string is
  // passed on as it is.
  const colorOf = (own = props.color) => namedColor(own);

  // A non-empty `subtitleRight` wins even when a date is given. With neither, the text is empty
  // and no date line is drawn.
  const dateText = props.subtitleRight || (date ? formatDate(date, dateFormat) : '');
  const dateLine = dateText ? (
    <OstrelText h5 book color={colorOf(props.dateColor)} {...props.dateProps}>
      {dateText}
    </OstrelText>
  ) : null;

  // An `id` of 123 reads "#123" and hides the title. When both are missing, a single space is
  // drawn so that the heading is not empty.
  return (
    <View>
      <View style={spreadRow}>
        <OstrelText h3 left color={colorOf(props.titleColor)} style={shrinking} {...props.titleProps}>
          {id ? `#${id}` : title || ' '}
        </OstrelText>
        {icon ? <Icon icon={{ name: icon, size: iconSize }} color={colorOf(props.iconColor)} /> : dateLine}
      </View>
      <View style={spreadRow}>
        <View style={shrinking}>
          {subtitle ? (
            <OstrelText h3 book left color={colorOf(props.subtitleColor)} {...props.subtitleProps}>
              {subtitle}
            </OstrelText>
          ) : null}
        </View>
        {icon ? dateLine : null}
      </View>
      {props.extraContent}
    </View>
  );
}

/**
 * Lets long text on the left give way to the icon or date. It may stand below the component
 * because it is read only at render, after the module has loaded. A `style` inside `titleProps`
 * replaces it for the title.
 */
const shrinking = { flexShrink: 1 };
