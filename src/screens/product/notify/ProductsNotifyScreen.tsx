/*
 * Shows the form only when both the product and the size have an id; otherwise it draws nothing
 * and closes the modal from an effect.
 */
import { useEffect } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { NoticeForm } from './NoticeForm';

export function ProductsNotifyScreen({ prod, size }: ScreenProps<'notify_when_available'>) {
  const known = prod?.id && size?.id ? size : undefined;
  useEffect(() => {
    if (!known) NavigationService.closeModal();
  }, [known]);
  return known ? <NoticeForm prod={prod} size={known} /> : null;
}
