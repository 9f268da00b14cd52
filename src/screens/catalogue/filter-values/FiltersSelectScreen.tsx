/*
 * Shows the values of one filter in the chooser that fits it, with the submit button of the screen
 * that opened it. A chooser passes its choice to `handOver`, and `useHandOver` is given a callback
 * that calls the opener's `getResults` with the ids and the filter's key. A change of currency
 * closes the screen.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyId } from '@/store/main/selectors';
import { css } from '@/styles/css';
import { colors } from '@/styles/palette';
import { ScreenView } from '@/ui/screen/ScreenView';
import { isFunction } from '@/utils/data/typeTests';
import { DesignerChooser, ListChooser, PriceChooser } from './choosers';
import { SubmitBar } from './SubmitBar';
import { useHandOver } from './useHandOver';

type Props = ScreenProps<'filters_select'>;

/** The prices on show belong to the currency of the opening. */
function useCloseOnCurrencyChange(componentId: string) {
  const currencyId = useAppSelector(selectCurrencyId);
  // State without a setter keeps the currency of the first render, so the effect does nothing on
  // mount and pops the screen only when the currency differs from it.
  const [openedIn] = useState(currencyId);
  useEffect(() => {
    if (currencyId !== openedIn) void NavigationService.pop(componentId);
  }, [currencyId, openedIn, componentId]);
}

function FilterValues(props: Props) {
  const { paramsKey: key, selected } = props;
  const { handOver, countLoading } = useHandOver((ids) => props.getResults(ids, key));
  useCloseOnCurrencyChange(props.componentId);

  // The shape of `selected` decides first: anything but an array goes to the price chooser,
  // whatever the key. The check also narrows its type, which is why `selected` is passed again
  // after the spread. An array under the 'price' key shows no chooser, as React renders nothing
  // for false.
  function chooser() {
    const shared = { ...props, handOver };
    if (!Array.isArray(selected)) return <PriceChooser {...shared} selected={selected} />;
    if (key === 'designers') return <DesignerChooser {...shared} selected={selected} />;
    return key !== 'price' && <ListChooser {...shared} selected={selected} filterKey={key} />;
  }

  // The opener draws the button, but `flush` and the loading flag belong to the hook above, so
  // both are handed to it here.
  return (
    <ScreenView full>
      <SubmitBar
        button={props.renderSubmitButton(
          { backgroundColor: colors.bg },
          { absolute: false, funcBefore: handOver.flush, button_loading: countLoading },
        )}
      >
        <View style={css.flex1}>{chooser()}</View>
      </SubmitBar>
    </ScreenView>
  );
}

/** The values of one filter. Opened by the screen tester, it has no filters screen to work for. */
export const FiltersSelectScreen = (props: Props) =>
  isFunction(props.getResults) ? (
    <FilterValues {...props} />
  ) : (
    <WholeScreenInformator infoName="no_results" buttonTitle="actions.back" withBack />
  );
