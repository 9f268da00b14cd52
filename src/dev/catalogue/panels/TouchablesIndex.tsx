/*
 * Spreads one set of props over three React Native touchables and counts their presses in a single
 * state, so a press on whichever of them raises the number at the foot. The component is exported
 * only as a member of the list at the end.
 */
import { useState } from 'react';
import { Pressable, TouchableHighlight, TouchableOpacity } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { Column } from '@/dev/catalogue/parts';
import { frame } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

/** The toolkit's own touchables, to compare their feedback with the app's. */
function TouchablesIndex() {
  const [presses, setPresses] = useState(0);
  // Checked with satisfies and not annotated: Pressable also accepts a function as style, and that
  // wider type would not fit the other two touchables.
  const touch = {
    role: 'button',
    style: [frame(palette.light), { padding: em() }],
    onPress: () => setPresses(presses + 1),
  } satisfies Parameters<typeof Pressable>[0];
  return (
    <Column>
      <Pressable {...touch}>
        <OstrelTextTranslated>Pressable</OstrelTextTranslated>
      </Pressable>
      <TouchableOpacity {...touch}>
        <OstrelTextTranslated>TouchableOpacity</OstrelTextTranslated>
      </TouchableOpacity>
      <TouchableHighlight {...touch} underlayColor={palette.light}>
        <OstrelTextTranslated>TouchableHighlight</OstrelTextTranslated>
      </TouchableHighlight>
      <OstrelTextTranslated>{`Presses: ${presses}`}</OstrelTextTranslated>
    </Column>
  );
}

/** Further demos, which close the catalogue with a section each. */
export const Demos = [TouchablesIndex];
