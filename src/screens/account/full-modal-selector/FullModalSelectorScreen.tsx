/*
 * Shows an options list as a full modal, filled from the route's props. Choosing an option passes
 * it to the opener's `onPress` and then closes the modal, while dismissing only closes it. Both
 * ways close by this screen's own component id.
 */
import { OptionsWrapper } from '@/components/modals/options/OptionsWrapper';
import { useComponentId } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { ScreenView } from '@/ui/screen/ScreenView';

const FILL_SCREEN = { flex: 1, height: 'auto', maxHeight: '100%' } as const;

/** On Android a list with a filter gets a screen of its own, where the keyboard behaves as on any other. */
export function FullModalSelectorScreen(props: ScreenProps<'full_modal_selector'>) {
  // `extras.props` is spread last on the wrapper, so the opener can override what is set here,
  // even `onChange` and `onDismiss`, which do the closing.
  const { item, items, onPress, withFilter, useFlatList, extras } = props;
  const componentId = useComponentId();
  const close = () => NavigationService.closeModal(componentId);

  useDebugName('full_modal_selector', props);

  return (
    <ScreenView full>
      <OptionsWrapper
        full
        values={items}
        value={item}
        withFilter={withFilter}
        useFlatList={useFlatList}
        componentId={withFilter ? componentId : undefined}
        optionsWrapperStyle={FILL_SCREEN}
        onChange={(option) => {
          // The opener hears of the choice before closing starts; if its handler throws, the modal
          // stays open.
          onPress(option);
          close();
        }}
        onDismiss={close}
        {...extras?.props}
      />
    </ScreenView>
  );
}
