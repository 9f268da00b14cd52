import { View, type ViewProps } from 'react-native';
import { modalStyles } from '@/components/modals/modalStyles';
import { AnimatedView } from '@/ui/layout/AnimatedView';

/** The body of a card, with room at its bottom for a `ModalFooter`. */
export function ModalWrapper({ animated = true, style, ...props }: ViewProps & { animated?: boolean }) {
  const Body = animated ? AnimatedView : View;
  return <Body {...props} style={[modalStyles.modal.wrapper, style]} />;
}
