import { useEffect, useState, useSyncExternalStore } from 'react';
import { AlertView } from '@/components/modals/alert/AlertView';
import { ModalInput } from '@/components/modals/alert/ModalInput';
import { ModalView } from '@/components/modals/alert/ModalView';
import { openAlert } from '@/components/modals/modalApi';
import { OptionsWrapper } from '@/components/modals/options/OptionsWrapper';
import { SuperSimpleModal } from '@/components/modals/sheet/SuperSimpleModal';
import { useComponentId } from '@/navigation/hooks';
import { backButton } from '@/platform/backButton/backButton';
import { navigator } from '@/platform/navigator/navigator';
import { setGlobalMe } from '@/utils/log/debug';
import { ModalHost } from './ModalHost';
import { modalQueue, releaseModalRef, setModalRef } from './modalRef';
import type { ModalKit } from './types';

const modalKit: ModalKit = { AlertView, ModalInput, ModalView, OptionsWrapper };

/** The app's one modal host. Features reach it through the modal API, and never place their own. */
export function OstrelModal() {
  const [host] = useState(() => new ModalHost(modalKit));
  const { isVisible, props, showing } = useSyncExternalStore(host.subscribe, host.getDrawing);

  useEffect(() => {
    host.mount();
    setModalRef(host);
    setGlobalMe(openAlert, 'alert', false);
    setGlobalMe({ host, queue: modalQueue }, 'modal');
    return () => {
      releaseModalRef(host);
      host.unmount();
    };
  }, [host]);

  // A new root replaces the overlay. A dialog opened before this host has gone would be lost with it.
  const overlayId = useComponentId();
  useEffect(
    () =>
      navigator.on('command', (command) => {
        if (command.name === 'dismissOverlay' && command.componentId === overlayId) releaseModalRef(host);
      }),
    [host, overlayId],
  );

  // Subscribed on opening, because the newest handler is asked first.
  useEffect(() => (isVisible ? backButton.subscribe(host.onBackButtonPress) : undefined), [host, isVisible]);

  // Each showing starts afresh, so a slide-out still under way cannot carry off the next dialog.
  return <SuperSimpleModal key={showing} {...props} isVisible={isVisible} />;
}
