/*
 * Puts an option list in a modal card and keeps the two agreed on the height. The list reports a
 * scroll, the state here changes, and the new `full` goes both to the card's style and back to the
 * list, which is drawn again.
 */
import { useState } from 'react';
import { ModalWrapper } from '@/components/modals/kit/ModalWrapper';
import { modalStyles } from '@/components/modals/modalStyles';
import { toast } from '@/runtime/toast';
import { FailureBoundary } from '@/ui/layout/FailureBoundary';
import { ModalOptions } from './ModalOptions';
import { ModalOptionsWithFilter } from './ModalOptionsWithFilter';
import type { OptionsWrapperProps } from './types';

/** A card with one option list. It grows to its full height at the first scroll. */
export function OptionsWrapper({ withFilter, optionsWrapperStyle, ...props }: OptionsWrapperProps) {
  const [hasScrolled, setHasScrolled] = useState(false);
  const { wrapper_full, global_footer_offset } = modalStyles.modal;
  // A card with a filter is full from the start. `hasScrolled` is never reset, so a grown card
  // does not shrink again.
  const full = props.full || withFilter || hasScrolled;
  // A height of 0 also falls back to the default.
  const globalFooterHeight = props.globalFooterHeight || global_footer_offset;
  const List = withFilter ? ModalOptionsWithFilter : ModalOptions;

  function onFailure() {
    toast('favs.action_failed');
    props.onDismiss?.();
  }

  return (
    <FailureBoundary onFailure={onFailure}>
      <ModalWrapper
        style={[{ paddingBottom: globalFooterHeight }, full && wrapper_full, optionsWrapperStyle]}
      >
        <List
          {...props}
          full={full}
          globalFooterHeight={globalFooterHeight}
          onScroll={() => setHasScrolled(true)}
        />
      </ModalWrapper>
    </FailureBoundary>
  );
}
