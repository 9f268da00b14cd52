/*
 * Lets the shopper choose a price range, designers, or values from a tree. The choice starts from
 * `selected`, is kept locally while the subscreen is open, and goes out through `handOver`, which
 * waits for a pause before it sends. The clear button resets the local choice and hands over an
 * empty list.
 */
import { xor } from 'es-toolkit';
import { useState } from 'react';
import { HIGHEST_PRICE } from '@/api/answers/catalogue';
import type { ListFilterKey, PriceBounds } from '@/api/records/filterValues';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { FilterCardDesigner } from '@/components/designers/FilterCardDesigner';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyId } from '@/store/main/selectors';
import { FSLoading } from '@/ui/loading/FSLoading';
import { useLoad } from '@/ui/loading/useLoad';
import { ScreenViewStatic } from '@/ui/screen/ScreenViewScroll';
import { FilterCardContentPrice } from './FilterCardContentPrice';
import { ACCESSORY_ID } from './SubmitBar';
import { useChosenIds } from './useChosenIds';
import { useClearButton } from './useClearButton';
import type { HandOver } from './useHandOver';
import { ValueTree } from './ValueTree';

type Props<Selected> = Omit<ScreenProps<'filters_select'>, 'selected'> & {
  selected: Selected;
  handOver: HandOver;
};

const WIDE_RANGE = 5000;

/**
 * NaN and infinity become undefined like a missing bound, so that `??` can put the end of the
 * range in their place.
 */
const finite = (value?: number) => (Number.isFinite(value) ? value : undefined);

export function PriceChooser({ range, selected, handOver }: Props<PriceBounds>) {
  const currencyId = useAppSelector(selectCurrencyId);
  const min = range?.price_min ?? 0;
  const max = range?.price_max ?? HIGHEST_PRICE;
  // A query from 300 without an upper bound starts as [300, max].
  const [bounds, setBounds] = useState([finite(selected.from) ?? min, finite(selected.to) ?? max]);
  const [timesCleared, setTimesCleared] = useState(0);
  const isWhole = ([from, to]: number[]) => from === min && to === max;

  useClearButton(!isWhole(bounds), handOver, () => {
    setBounds([min, max]);
    // The new number changes the card's `key`, so the card is mounted again with the full range
    // and any state of its own is gone.
    setTimesCleared(timesCleared + 1);
  });

  function updateFilterPrice(pair: number[]) {
    // A report of the pair that is already set would otherwise schedule a hand-over without a
    // change.
    if (pair[0] === bounds[0] && pair[1] === bounds[1]) return;
    setBounds(pair);
    // The whole range goes out as an empty list, the same as after clearing. With a range of 50 to
    // 5000, [50, 5000] sends [] and [100, 5000] sends the pair.
    handOver.schedule(isWhole(pair) ? [] : pair);
  }

  return (
    <ScreenViewStatic>
      <FilterCardContentPrice
        key={timesCleared}
        min={min}
        max={max}
        valueMin={bounds[0]}
        valueMax={bounds[1]}
        currencyId={currencyId || range?.currency_id}
        step={max - min > WIDE_RANGE ? 5 : 1}
        inputAccessoryViewId={ACCESSORY_ID}
        onChange={updateFilterPrice}
      />
    </ScreenViewStatic>
  );
}

/**
 * The pressed id is made a string before `xor` adds or removes it; as a number it would never
 * match the strings held here, and a second press would not unselect it.
 */
export function DesignerChooser({ selected: given, mainCatId, handOver }: Props<string[]>) {
  const [selected, change] = useChosenIds(given);
  useClearButton(selected.length > 0, handOver, () => change(() => []));
  return (
    <FilterCardDesigner
      selected={selected.join(',')}
      mainCatId={mainCatId}
      inputAccessoryViewId={ACCESSORY_ID}
      onSelect={({ id }) =>
        handOver.schedule(
          change((current) => xor(current, [String(id)])),
          true,
        )
      }
    />
  );
}

/** Loads the values first when the filters screen does not have them yet. */
export function ListChooser({
  filterKey,
  vals,
  getTree,
  loadVals,
  ...props
}: Props<string[]> & { filterKey: ListFilterKey }) {
  // An empty `vals` counts as not loaded.
  const tree = useLoad(async () => getTree(filterKey, vals.length > 0 ? vals : await loadVals(filterKey)));
  if (tree.status === 'failed') return <WholeScreenError error="app.error" onPressRetry={tree.retry} />;
  // The tree view must not mount earlier, because it matches the given ids against the tree only
  // once.
  if (tree.status === 'loading') return <FSLoading alpha={1} />;
  return (
    <ValueTree filterKey={filterKey} root={tree.value} given={props.selected} handOver={props.handOver} />
  );
}
