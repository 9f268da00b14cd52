/*
 * Lists the options of one field and hands the chosen one back through onSelect. Tapping a leaf
 * marks it first and reports it after a short delay. Tapping a group opens the same screen with
 * the nested options and the same callback, so a leaf at any depth goes straight to whoever opened
 * the first selector. The designer field has its own list component but shares the marking and the
 * delay.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { ResaleChoice } from '@/api/records/resale';
import type { WireResaleOption } from '@/api/wire/resale';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { FilterCardDesigner } from '@/components/designers/FilterCardDesigner';
import { useTopBarButton } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { addRightButton } from '@/navigation/setup/topBar';
import { useDebugName } from '@/runtime/useDebugName';
import { formatName } from '@/screens/resale/shared/formatName';
import { paddings } from '@/styles/spacing';
import { em } from '@/styles/units';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { isOnChosenPath } from './chosenPath';
import { OptionRow, radioIcon } from './OptionRow';

const WHOLE_GROUP_BUTTON = 'PSR_selectWholeGroup';
/** Long enough to see the mark before the screen closes. */
const CHOICE_DELAY = 500;
const RADIOS = { iconProps: radioIcon(false), selectedIconProps: radioIcon(true) };

type Props = ScreenProps<'psr_sell_subscreen'>;

function Selector({ componentId, item, values, onSelect, multiple }: Props) {
  const [tapped, setTapped] = useState<ResaleChoice>();
  // The first tap wins: a later one returns the same state, so the timer is not restarted and a
  // second entry cannot replace the first.
  const choose = (entry: ResaleChoice) => setTapped((first) => first ?? entry);
  // Until something is tapped, the mark shows the value the form already holds. A value that is a
  // plain string marks nothing.
  const chosenId = tapped?.id ?? (typeof item.value === 'object' ? item.value.id : undefined);

  // Reads the item and onSelect of the latest render when the timer fires, so the effect can
  // depend on the tap alone and other renders do not restart the delay.
  const report = useEffectEvent((value: ResaleChoice) => onSelect({ ...item, value }));
  useEffect(() => {
    if (!tapped) return;
    const timer = setTimeout(() => report(tapped), CHOICE_DELAY);
    // Leaving the screen before the delay ends drops the choice.
    return () => clearTimeout(timer);
  }, [tapped]);

  useEffect(() => {
    if (item.parent) addRightButton({ id: WHOLE_GROUP_BUTTON, text: 'actions.select' }, componentId);
  }, [item.parent, componentId]);
  useTopBarButton(WHOLE_GROUP_BUTTON, () => {
    // On a group's screen the item carries the group's own id and name, because press spread the
    // entry into it, so the item itself serves as the value. This path has no delay.
    if (item.id !== undefined) onSelect({ ...item, value: { ...item, id: item.id } });
  });

  function press(entry: WireResaleOption) {
    if (!entry.subcats?.length) return choose(entry);
    // The entry is spread last, so its id and name replace those of the outer item.
    NavigationService.navigateFrom(
      componentId,
      'psr_sell_subscreen',
      { item: { ...item, ...entry }, values: entry.subcats, onSelect, multiple },
      { title: formatName(item.key, entry) },
    );
  }

  if (item.key === 'designer')
    return <FilterCardDesigner selected={chosenId} cellProps={RADIOS} onSelect={choose} />;
  return (
    <ScreenViewScroll full style={paddings(0, em(1))}>
      {values.map((entry) => (
        <OptionRow
          key={entry.id}
          field={item.key}
          entry={entry}
          isChosen={isOnChosenPath(entry, chosenId)}
          onPress={() => press(entry)}
        />
      ))}
    </ScreenViewScroll>
  );
}

export function PSRSellItemSelectorScreen(props: Props) {
  useDebugName('sell_selector', props);
  // The screen tester brings no form to choose for.
  if (typeof props.onSelect !== 'function') return <WholeScreenInformator infoName="no_data" withBack />;
  return <Selector {...props} />;
}
