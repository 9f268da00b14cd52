import type { ReactNode } from 'react';
import { View } from 'react-native';
import { centeredRow, spreadRow } from '@/styles/fragments';
import { Item, type ItemProps } from '@/ui/layout/Item';
import { OstrelText, type OstrelTextProps } from './OstrelText';

type Props = {
  title?: string;
  desc?: string;
  titleProps?: OstrelTextProps;
  descProps?: OstrelTextProps;
  /** For the box around the two texts. */
  itemProps?: ItemProps;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  /** For the row that a side component makes. */
  flexyProps?: ItemProps;
  /** Puts the texts between the side components instead of next to the left one. */
  center?: boolean;
};

export function TitleAndDesc({
  title,
  desc,
  titleProps,
  descProps,
  itemProps,
  leftComponent,
  rightComponent,
  flexyProps,
  center,
}: Props) {
  const texts = (
    <Item {...itemProps} style={[{ flexShrink: 1 }, itemProps?.style]}>
      {title ? (
        <OstrelText p1 upper {...titleProps}>
          {title}
        </OstrelText>
      ) : null}
      <OstrelText p4 upper grey {...descProps}>
        {desc}
      </OstrelText>
    </Item>
  );
  if (!leftComponent && !rightComponent) return texts;

  const start = (
    <>
      {leftComponent}
      {texts}
    </>
  );
  return (
    <Item {...flexyProps} style={[spreadRow, { width: '100%' }, flexyProps?.style]}>
      {center ? start : <View style={[centeredRow, { flexShrink: 1 }]}>{start}</View>}
      {rightComponent}
    </Item>
  );
}
