/*
 * Draws a modal's heading over either its description or whatever `renderContent` returns.
 */
import { View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import type { ModalViewProps } from './types';

export function ModalView({
  title,
  desc,
  titleTextProps,
  titleTextStyle,
  descTextProps,
  descTextStyle,
  renderContent,
}: ModalViewProps) {
  const look = css.modal.normal;
  // The caller's text props come after the defaults and override them. Their `style` is merged by
  // hand, between the default style and the separate style prop, since the `style` after the
  // spread would otherwise replace it.
  return (
    <View style={look.wrapper}>
      <OstrelText
        role="heading"
        p1
        book
        left
        upper
        color={palette.black}
        {...titleTextProps}
        style={[look.title, titleTextProps?.style, titleTextStyle]}
      >
        {title}
      </OstrelText>
      {renderContent ? (
        renderContent()
      ) : (
        <OstrelText
          p3
          left
          bold={false}
          {...descTextProps}
          style={[{ marginHorizontal: em(0.5), marginBottom: em(2) }, descTextProps?.style, descTextStyle]}
        >
          {desc}
        </OstrelText>
      )}
    </View>
  );
}
