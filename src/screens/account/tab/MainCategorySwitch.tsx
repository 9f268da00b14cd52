/*
 * Offers the three shop categories and reports a new choice to the parent, together with a way to
 * take it back. Nothing is stored here: the marked category follows the store, and the parent
 * decides whether the choice takes effect.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { OstrelBackgroundSelector } from '@/components/brand/buttons/OstrelBackgroundSelector';
import { constants } from '@/config/constants';
import { useAppSelector } from '@/store/hooks';
import { selectDefaultCategory } from '@/store/main/selectors';
import { css } from '@/styles/css';
import { sameId } from '@/utils/data/ids';

/** Lets the marker arrive before the question covers it. */
const ASK_DELAY = 200;

type Props = { onChange: (id: number, cancel: () => void) => void };

export function MainCategorySwitch({ onChange }: Props) {
  const current = useAppSelector(selectDefaultCategory);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the screen drops a question that is still pending.
  useEffect(() => () => clearTimeout(timer.current), []);

  const { WOMEN, MEN, KIDS } = constants.SHOP_CATEGORY_IDS;
  const categories = [
    { id: WOMEN, title: 'actions.user_choose_women' },
    { id: MEN, title: 'actions.user_choose_men' },
    { id: KIDS, title: 'actions.user_choose_kids' },
  ];

  // A stored category outside these three gives -1, which Math.max turns into 0, so the first one
  // is marked.
  return (
    <View style={css.custom.pad_em}>
      <OstrelBackgroundSelector
        data={categories}
        index={Math.max(
          0,
          categories.findIndex(({ id }) => sameId(id, current)),
        )}
        onPress={(_index, { id }, cancel) => {
          // A second tap within the delay replaces the first, so only the last choice is asked
          // about.
          clearTimeout(timer.current);
          if (sameId(id, current)) cancel();
          else timer.current = setTimeout(() => onChange(Number(id), cancel), ASK_DELAY);
        }}
      />
    </View>
  );
}
