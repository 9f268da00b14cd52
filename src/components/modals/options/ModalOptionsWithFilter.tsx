import { useState } from 'react';
import { searchWrapperPort } from '@/components/modals/ports';
import { ModalOptions } from './ModalOptions';
import type { OptionsWrapperProps } from './types';

/** The option list under a search bar that narrows it. */
export function ModalOptionsWithFilter(props: OptionsWrapperProps) {
  const [Searching] = useState(() =>
    searchWrapperPort.get().withSearching(ModalOptions, { searchKey: 'modal', hideHistory: true, flex: 0 }),
  );
  return <Searching {...props} />;
}
