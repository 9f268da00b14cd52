import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelTextDivider } from '@/components/brand/text/OstrelTextDivider';
import { openAlert } from '@/components/modals/modalApi';
import { css } from '@/styles/css';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { jsonText } from './jsonText';

type Style = StyleProp<ViewStyle>;

export type JsonProps = {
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
  maxLines?: number;
  h3?: boolean;
  style?: Style;
  extraStyle?: Style;
  active?: boolean;
  styleActive?: Style;
  extraStyleActive?: Style;
  hasError?: boolean;
  styleError?: Style;
  extraStyleError?: Style;
  alertOnLongPress?: boolean;
};

export const givenValue = ({ val, json, text, children }: JsonProps) =>
  (typeof val === 'function' ? val() : val) ?? json ?? text ?? children;

function Divider({ label, bg = 'transparent' }: { label?: string | boolean; bg?: string }) {
  if (!label) return null;
  return label === true ? (
    <OstrelTextDivider withoutLabel />
  ) : (
    <OstrelTextDivider label={label} translated bg={bg} />
  );
}

export function JsonView(props: JsonProps) {
  const {
    title,
    div,
    divTop = div,
    divBottom = div,
    divBg,
    maxLines = 10,
    h3,
    active,
    hasError,
    alertOnLongPress,
  } = props;
  const { style = css.dev.json, styleActive = css.dev.json_active, styleError = css.dev.json_error } = props;
  const { text, failed } = jsonText(givenValue(props));
  const isEmpty = text === '{}';

  const view = (
    <>
      <Divider label={divTop} bg={divBg} />
      <View
        style={[
          style,
          props.extraStyle,
          active && [styleActive, props.extraStyleActive],
          (hasError || failed) && [styleError, props.extraStyleError],
        ]}
      >
        <OstrelTextTranslated
          left
          p1={!h3}
          h3={h3}
          inactive={isEmpty}
          collapsible={maxLines > 0}
          maxLines={maxLines || undefined}
        >
          {isEmpty ? '[empty Object]' : text}
        </OstrelTextTranslated>
        {title !== undefined && (
          <OstrelTextTranslated p1 inactive style={{ position: 'absolute', top: 0, right: 4 }}>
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
