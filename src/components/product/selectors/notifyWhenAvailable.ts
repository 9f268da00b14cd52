/*
 * Closes a sheet and opens the notice screen for one of its product's sizes.
 */
import type { SizeVariant } from '@/api/records/product';
import type { SelectorProduct } from '@/components/modals/productSelectorTypes';
import { NavigationService } from '@/navigation/NavigationService';

export function leaveForNotify(sheet: { prod: SelectorProduct; onDismiss: () => void }, size: SizeVariant) {
  // Dismisses without waiting for the result of `navigate`.
  sheet.onDismiss();
  NavigationService.navigate('notify_when_available', { size, prod: sheet.prod });
}
