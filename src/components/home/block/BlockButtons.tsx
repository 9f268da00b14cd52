/*
 * Lays out a block's buttons in one row and reports which one was pressed. A lone button takes its
 * width from its own `full` setting, while several share the screen width equally.
 */
import { View } from 'react-native';
import type { BlockButton } from '@/api/records/page';
import { isButtonVariant } from '@/components/brand/buttons/buttonStyles';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { css } from '@/styles/css';
import { double, vem, vw } from '@/styles/units';

type Props = { buttons: BlockButton[]; belowContent: boolean; onPress: (button: BlockButton) => unknown };

export function BlockButtons({ buttons, belowContent, onPress }: Props) {
  const areSeveral = buttons.length > 1;
  // Three buttons get a third of the screen each, less `vem(2)` for the space around them. Used
  // when there are several.
  const share = { width: double(vw() / buttons.length - vem(2)) };

  return (
    <View
      style={[
        css.home.buttons,
        areSeveral && { justifyContent: 'space-between' },
        belowContent && { marginTop: css.home.wrapper.marginVertical },
      ]}
    >
      {Array.from(buttons.entries(), ([position, button]) => {
        // `buttonProps.full` wins even when it is false, since `??` passes over just null and
        // undefined. `buttonProps` may also replace the props set before it, but not `onPress`,
        // which comes last.
        const full = Boolean(button.buttonProps?.full ?? button.full);
        return (
          <OstrelButton
            key={position}
            translated
            title={button.title}
            variant={isButtonVariant(button.type) ? button.type : undefined}
            fullWidth={full || areSeveral}
            containerStyle={areSeveral ? share : full && css.flex1}
            {...button.buttonProps}
            onPress={() => onPress(button)}
          />
        );
      })}
    </View>
  );
}
