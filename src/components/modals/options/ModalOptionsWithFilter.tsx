import { useSearching } from '@/components/search/useSearching';
import { ModalOptions } from './ModalOptions';
import type { OptionsWrapperProps } from './types';

/** The option list under a search bar that narrows it. */
export function ModalOptionsWithFilter(props: OptionsWrapperProps) {
  const { componentId } = props;
  const { qString, searchBarProps } = useSearching({ searchKey: 'modal', hideHistory: true, componentId });
  return <ModalOptions qString={qString} searchBarProps={searchBarProps} {...props} />;
}
