import { type ComponentType, Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ModalRef } from '@/components/modals/host/types';
import type { QuickPayLoader, SelectorProduct } from '@/components/modals/productSelectorTypes';
import { createPort } from '@/utils/ports/createPort';

/** The session entry that holds the button's last verdict. */
export const CAN_USE_QUICK_PAY_STORAGE_KEY = 'can_use_quick_pay';

export type QuickPayButtonProps = QuickPayLoader & {
  prod: SelectorProduct | { prepaid_card_buy: { amount: number }[] };
  disabled?: boolean;
  /** Gets the start of the purchase, to call once the host's own checks pass. */
  beforePay?: (start: () => void) => unknown;
  style?: StyleProp<ViewStyle>;
  /** The sheet that holds the button. */
  modalRef?: ModalRef;
};

/** The button, which may be a lazy component. It draws nothing for a shopper who cannot use it. */
export const quickPayPort = createPort<ComponentType<QuickPayButtonProps>>('quickPay');

export function QuickPaySlot(props: QuickPayButtonProps) {
  const QuickPayButton = quickPayPort.peek();
  if (!QuickPayButton) return null;
  return (
    <Suspense>
      <QuickPayButton {...props} />
    </Suspense>
  );
}
