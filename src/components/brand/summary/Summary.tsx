import { createContext, type ReactNode, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { css } from '@/styles/css';

export type SummaryScope = {
  /** The start of the labels' translation keys. */
  prefix?: string;
  currency?: string | null;
};

export const SummaryContext = createContext<SummaryScope>({});

type Props = SummaryScope & { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** A table of labels and amounts, whose rows share its prefix and currency. */
export function Summary({ prefix, currency, style, children }: Props) {
  const scope = useMemo(() => ({ prefix, currency }), [prefix, currency]);
  return (
    <SummaryContext value={scope}>
      <View style={[css.summary.container, style]}>{children}</View>
    </SummaryContext>
  );
}
