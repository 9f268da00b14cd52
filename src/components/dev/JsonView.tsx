/*
 * Draws a value as text in a box, with optional dividers around it and a title in its corner.
 * givenValue picks the source, jsonText turns it into text, and a failure there brings the same
 * look as `hasError`. With `alertOnLongPress` the finished view is wrapped in a touchable that
 * opens the whole text in an alert.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type OstrelTextProps, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelTextDivider } from '@/components/brand/text/OstrelTextDivider';
import { openAlert } from '@/components/modals/modalApi';
import { css } from '@/styles/css';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { jsonText } from './jsonText';

type Style = StyleProp<ViewStyle>;

/** Props that are not named here go to the text. */
export type JsonProps = Omit<OstrelTextProps, 'style' | 'children'> & {
  /** The value, or a function that gives it. */
  val?: unknown;
  json?: unknown;
  text?: unknown;
  children?: ReactNode;
  title?: string;
  /** Dividers above, below or both; a text labels them. */
  divTop?: string | boolean;
  divBottom?: string | boolean;
  div?: string | boolean;
  divBg?: string;
  /**
   * 0 turns collapsing off and passes no limit to the text.
   */
  maxLines?: number;
  style?: Style;
  extraStyle?: Style;
  active?: boolean;
  styleActive?: Style;
  extraStyleActive?: Style;
  /**
   * Its styles come after the active ones, so where both set a property the error look wins.
   */
  hasError?: boolean;
  styleError?: Style;
  extraStyleError?: Style;
  alertOnLongPress?: boolean;
};

/**
 * `??` passes over null and undefined alone, so 0, false and '' are still shown. A function is
 * called for `val` but not for the other sources, and it runs again at each render.
 */
export const givenValue = ({ val, json, text, children }: JsonProps) =>
  (typeof val === 'function' ? val() : val) ?? json ?? text ?? children;

/**
 * `true` gives a plain line and a non-empty string a labelled one; false, undefined and '' give
 * nothing.
 */
function Divider({ label, bg = 'transparent' }: { label?: string | boolean; bg?: string }) {
  if (!label) return null;
  return label === true ? (
    <OstrelTextDivider withoutLabel />
  ) : (
    <OstrelTextDivider label={label} translated bg={bg} />
  );
}

export function JsonView({
  val,
  json,
  text: givenText,
  children,
  title,
  div,
  divTop = div,
  divBottom = div,
  divBg,
  maxLines = 10,
  style = css.dev.json,
  extraStyle,
  active,
  styleActive = css.dev.json_active,
  extraStyleActive,
  hasError,
  styleError = css.dev.json_error,
  extraStyleError,
  alertOnLongPress,
  ...textProps
}: JsonProps) {
  const { text, failed } = jsonText(givenValue({ val, json, text: givenText, children }));
  // JSON.stringify writes an object without entries as exactly '{}', even with an indent, so
  // comparing the text is enough.
  const isEmpty = text === '{}';

  const view = (
    <>
      <Divider label={divTop} bg={divBg} />
      <View
        style={[
          style,
          extraStyle,
          active && [styleActive, extraStyleActive],
          (hasError || failed) && [styleError, extraStyleError],
        ]}
      >
        <OstrelTextTranslated
          left
          p5={!textProps.h1}
          inactive={isEmpty}
          collapsible={maxLines > 0}
          maxLines={maxLines || undefined}
          {...textProps}
        >
          {isEmpty ? '[empty Object]' : text}
        </OstrelTextTranslated>
        {title !== undefined && (
          <OstrelTextTranslated p5 inactive style={{ position: 'absolute', top: 0, right: 4 }}>
            {title}
          </OstrelTextTranslated>
        )}
      </View>
      <Divider label={divBottom} bg={divBg} />
    </>
  );
  if (!alertOnLongPress) return view;
  return (
    <TouchableNiceBase
      role="link"
      activeOpacity={1}
      onLongPress={() => openAlert(`# Markdown:\n${text}`, undefined, { props: { asMarkdown: true } })}
    >
      {view}
    </TouchableNiceBase>
  );
}
