import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { modalStyles } from '@/components/modals/modalStyles';

type Props = { double?: boolean; wrapperStyles?: StyleProp<ViewStyle>; children?: ReactNode };

/** Pinned to the bottom of a `ModalWrapper`. A double one needs the style `wrapper_double_footer` there. */
export function ModalFooter({ double, wrapperStyles, children }: Props) {
  const { global_footer, global_footer_double } = modalStyles.modal;
  return <View style={[global_footer, double && global_footer_double, wrapperStyles]}>{children}</View>;
}
