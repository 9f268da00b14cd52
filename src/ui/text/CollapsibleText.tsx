/*
 * Shows a text folded to a limit, with a control that expands and folds it. With `maxLines`, the
 * layout gives a width, the measurer turns it into lines, and `limitFromLines` makes of them the
 * limit that replaces the given one. `cutContent` applies whichever limit holds, and its result
 * also decides whether there is a control at all.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { _ } from '@/i18n/translate';
import { TextMeasurer } from '@/platform/textLines/TextMeasurer';
import { css } from '@/styles/css';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { IconBase } from '@/ui/icon/IconBase';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { withHairSpace } from './hairSpace';
import { type LineLimit, limitFromLines } from './lineLimit';
import { cutContent, TextRuns, type TextRunsProps } from './TextRuns';

type Props = TextRunsProps & {
  /** The limit in characters; with `maxLines`, only until the text has been measured. */
  limit: LineLimit;
  maxLines?: number;
  expandStyle?: StyleProp<TextStyle>;
};

const control = css.txt_collapsible;

export function CollapsibleText({ content, limit, maxLines, expandStyle, ...props }: Props) {
  const [expanded, setExpanded] = useState(false);
  const [width, setWidth] = useState(0);
  const [measured, setMeasured] = useState<LineLimit>();
  const { style, allowFontScaling } = props;
  const { fontSize = css.txt.fontSize, lineHeight = fontSize } = style;
  // A measured limit counts only while `maxLines` is set; without it the given limit applies
  // again.
  const { maxLength, bottomExtraSpace } = (maxLines ? measured : undefined) ?? limit;
  // Undefined when the content fits. The text is then shown whole and the control is left out,
  // even if `expanded` is still on.
  const folded = cutContent(content, maxLength);
  // The last style wins, so a `fontSize` in `expandStyle` sizes the chevron as well as the label.
  const labelStyle = StyleSheet.flatten<TextStyle>([style, control.txt, expandStyle]);

  // The measurer waits for a width above zero and gets the full text, with links as their labels,
  // whether or not the text is expanded. Toggling therefore does not change what is measured. If
  // the limit asks for extra space, the expanded text gets one line height of padding below it.
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[
        maxLines ? { alignSelf: 'stretch' } : null,
        expanded && bottomExtraSpace && { paddingBottom: lineHeight },
      ]}
    >
      <TextRuns {...props} content={expanded ? content : (folded ?? content)} />
      {folded !== undefined && (
        <TouchableNiceBase
          aria-expanded={expanded}
          style={[control.wrapper, styles.control]}
          hitSlop={10}
          onPress={() => setExpanded(!expanded)}
        >
          <Text allowFontScaling={allowFontScaling} style={labelStyle}>
            {withHairSpace(_(expanded ? 'actions.fold' : 'actions.expand'))}
          </Text>
          <IconBase
            type="material-community"
            name={expanded ? 'chevron-up' : 'chevron-down'}
            size={labelStyle.fontSize}
            color={control.icon.color}
          />
        </TouchableNiceBase>
      )}
      {maxLines && width > 0 ? (
        <TextMeasurer
          text={typeof content === 'string' ? content : content.map((run) => run.text).join('')}
          style={style}
          width={width}
          allowFontScaling={allowFontScaling}
          onLines={(lines) => setMeasured(limitFromLines(lines, maxLines, width, fontSize))}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // Links are drawn wider than they are measured, so the last line may reach under the control.
  control: { backgroundColor: colors.bg, paddingLeft: em(0.5) },
});
