/*
 * Wraps the size and colour sheet with a further list in which several lotteries can be marked.
 * This component holds the lottery choice, while the inner sheet holds size and colour; the two
 * are joined when the button is pressed.
 */
import { xorBy } from 'es-toolkit';
import { useState } from 'react';
import type { SelectorOption } from '@/components/modals/options/types';
import type { JoinSClubLotterySelectorProps } from '@/components/modals/productSelectorTypes';
import { SizeAndColorSelector } from './SizeAndColorSelector';

const CAPITALISED = { upper: false, titleProps: { style: { textTransform: 'capitalize' } } };

/** Size, colour and the lotteries to join. A lottery's sizes are not in stock yet, so all can be chosen. */
export function JoinSClubLotterySelector(props: JoinSClubLotterySelectorProps) {
  const { lotteries = [], lotteryLabel = '', buttonLabel, prod, onPress, ...sheet } = props;
  const [lottery, setLottery] = useState<SelectorOption[]>([]);

  function toggle({ id }: SelectorOption) {
    // Adds the lottery if it is absent and removes it if present: with A marked, pressing B gives
    // A and B, and pressing A then leaves B. An unknown id changes nothing.
    const pressed = lotteries.filter((option) => option.id === id);
    setLottery((chosen) => xorBy(chosen, pressed, (option) => option.id));
  }

  // The cart request that the inner sheet builds is dropped, and only the variant is passed on.
  return (
    <SizeAndColorSelector
      sortSizes={false}
      {...sheet}
      prod={{ ...prod, sizes: prod.sizes?.map((size) => ({ ...size, stock: size.stock || 1 })) }}
      optionProps={CAPITALISED}
      extraValues={[
        { label: lotteryLabel, translated: true, values: lotteries, value: lottery, onChange: toggle },
      ]}
      buttonProps={{ title: buttonLabel, translated: true, disabled: lottery.length === 0 }}
      onPress={(_request, variant) => onPress({ ...variant, lottery })}
    />
  );
}
